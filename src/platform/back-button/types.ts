export interface BackButton {
  /**
   * Call it after every change of the screens, with the number of times that one can go back, and how. The device's back
   * button then goes back instead of leaving the app.
   */
  follow(count: number, goBack: () => void): void;
  /**
   * Something lies over the screens: the back button calls `close` instead, until the returned function is called. On
   * phones its window hears of the button itself.
   */
  cover(close: () => void): () => void;
  /** So many steps within a screen can be gone back before the screen itself, until the returned function is called. */
  addSteps(count: number): () => void;
}
