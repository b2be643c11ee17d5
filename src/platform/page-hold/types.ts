/** Keeps a browser's page, when something on it would be lost with it. A phone has nothing to ask. */
export interface PageHold {
  /** The browser asks before the page is reloaded, left or closed, until the returned function is called. */
  begin(): () => void;
  /** Lets the page go without a question, when the app itself reloads it. */
  release(): void;
  /** Loads the whole app anew, as its files may have been replaced on the host. Does nothing while that is out of reach. */
  reload(): void;
}
