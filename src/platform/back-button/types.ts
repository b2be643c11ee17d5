export interface BackButton {
  /**
   * Call it after every change of the screens, with whether there is one to return to, and how. The device's back
   * button then goes back instead of leaving the app.
   */
  follow(canGoBack: boolean, goBack: () => void): void;
  /**
   * Something lies over the screens: the back button calls `close` instead, until the returned function is called. On
   * phones its window hears of the button itself.
   */
  cover(close: () => void): () => void;
}
