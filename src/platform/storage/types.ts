/** The device's key-value storage. It isn't encrypted, so never store secrets here. */
export interface KeyValueStorage {
  /** Whether other tabs read and write the same values. */
  readonly isShared: boolean;
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
}
