/** Opens the sign-in page of another service, which redirects back to the app. */
export interface AuthBrowser {
  /** The URL that the service redirects to. */
  readonly redirectUri: string;
  /**
   * Resolves with the URL of the redirect, or undefined if the person has cancelled. In a browser the app's own page is
   * replaced, and reads the URL at its next start.
   */
  open(url: string): Promise<string | undefined>;
  /**
   * The URL of the redirect that has just started the page. It can be read once, and is removed from the address bar.
   */
  takeReturn(): string | undefined;
}
