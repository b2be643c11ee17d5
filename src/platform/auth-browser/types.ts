/** Opens the sign-in page of another service, which redirects back to the app. */
export interface AuthBrowser {
  /** The URL that the service redirects to. */
  readonly redirectUri: string;
  /**
   * Resolves with the URL of the redirect, or undefined if the person is back without one. In a browser the app's own
   * page is replaced, and reads the URL at its next start.
   */
  open(url: string): Promise<string | undefined>;
  /** The URL of the redirect that has just started the app. In a browser it's removed from the address bar. */
  takeReturn(): Promise<string | undefined>;
  /** Calls back with a redirect that comes after `open` has ended. Returns the function to unsubscribe. */
  onLateReturn(listener: (url: string) => void): () => void;
}
