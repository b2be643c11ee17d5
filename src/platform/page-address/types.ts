/** What a browser shows in its address bar, from the first slash on. A phone has none. */
export interface PageAddress {
  read(): string;
  /** Changes what is shown, and what a reload asks for. Nothing is loaded, and the history stays as it is. */
  show(address: string): void;
}
