/** Further tabs of a browser share its storage, and with it the session. A phone has none. */
export interface OtherTabs {
  /** Makes them start afresh, from what the storage now holds. */
  restart(): void;
  /** Lets this tab be restarted by the others. */
  follow(): void;
}
