/** The operating system's settings screens. */
export interface SystemSettings {
  /** Whether the app can open them. */
  readonly canOpen: boolean;
  /** Resolves when the screen has been opened; rejects where there is none. */
  open(screen: 'app' | 'location' | 'wifi' | 'bluetooth'): Promise<void>;
}
