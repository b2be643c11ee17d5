/** The other open tabs of a browser, which share its storage and so the session. A phone has none. */
export interface OtherTabs {
  /** Reloads them, so that they read the storage again. */
  restart(): void;
  /** Lets the other tabs reload this one. Before that it calls back. */
  follow(beforeReload: () => void): void;
}
