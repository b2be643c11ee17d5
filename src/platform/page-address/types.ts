/** The URL in a browser's address bar, from the first slash on. A phone has none. */
export interface PageAddress {
  read(): string;
  /** Changes the shown URL, which a reload then opens. It loads nothing, and adds no entry to the history. */
  show(address: string): void;
}
