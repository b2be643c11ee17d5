export interface AppState {
  /** Whether the app is in front: on the screen, or in the tab that is shown. */
  isActive(): boolean;
  /**
   * Calls back when the app comes to the front (true) or leaves it (false); also with true when the device has slept
   * with the app in front. The answer ends that.
   */
  subscribe(listener: (isActive: boolean) => void): () => void;
}
