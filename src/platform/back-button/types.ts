export interface BackButton {
  /**
   * Call it after every change of the screens, with whether there is one to return to, and how. The device's back
   * button then goes back instead of leaving the app.
   */
  follow(canGoBack: boolean, goBack: () => void): void;
}
