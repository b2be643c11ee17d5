import { isExpendable } from './expendable';
import type { KeyValueStorage } from './types';

/**
 * The browser's local storage. Where that is forbidden or full, values are only held in memory and are lost at the next
 * start.
 */
const memory = new Map<string, string>();

const orElse = <T>(act: (local: Storage) => T, otherwise: T): T => {
  try {
    return act(window.localStorage);
  } catch {
    return otherwise;
  }
};

/** Returns whether the value was stored. If the storage is full, cached data is deleted first. */
function put(key: string, value: string): boolean {
  const store = (local: Storage) => {
    local.setItem(key, value);
    return true;
  };
  const makeRoom = (local: Storage) => {
    for (const other of Object.keys(local).filter(isExpendable)) local.removeItem(other);
    return store(local);
  };
  return orElse(store, false) || orElse(makeRoom, false);
}

export const storage: KeyValueStorage = {
  isShared: true,
  getItem: async (key) => memory.get(key) ?? orElse((local) => local.getItem(key), null),
  setItem: async (key, value) => {
    if (put(key, value)) memory.delete(key);
    else memory.set(key, value);
  },
  removeItem: async (key) => {
    memory.delete(key);
    orElse((local) => local.removeItem(key), undefined);
  },
  getAllKeys: async () => [...new Set([...memory.keys(), ...orElse((local) => Object.keys(local), [])])],
};
