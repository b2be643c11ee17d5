export interface Foreground {
  /** Whether the app is in the foreground: on the screen, or in the visible tab. */
  isActive(): boolean;
  /**
   * Calls back when the app enters the foreground (true) or leaves it (false); also with true when the device has slept
   * with the app in the foreground, and then since when, in milliseconds. Returns the function to unsubscribe.
   */
  subscribe(listener: (isActive: boolean, sleptSince?: number) => void): () => void;
}
