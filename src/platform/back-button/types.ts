export interface BackButton {
  /**
   * To be called whenever the screens have changed: whether there is one to return to, and how. The device's back
   * button then leads there instead of out of the app.
   */
  follow(canGoBack: boolean, goBack: () => void): void;
}
