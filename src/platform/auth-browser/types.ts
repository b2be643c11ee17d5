/** Shows the sign-in page of another service, which sends the person back. */
export interface AuthBrowser {
  /** Where to. */
  readonly redirectUri: string;
  /**
   * Gives the address that the person came back by, or nothing if they gave up. In a browser the app itself makes way
   * for the page, and finds the address at its next start.
   */
  open(url: string): Promise<string | undefined>;
  /** The address by which the person has just come back. It's told once, and no longer shown. */
  takeReturn(): string | undefined;
}
