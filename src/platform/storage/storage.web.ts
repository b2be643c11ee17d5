import type { KeyValueStorage } from './types';

/**
 * The browser's local storage. Where that is forbidden or full, values live as long as the page: the app goes on,
 * and only forgets them at the next start.
 */
const memory = new Map<string, string>();

const orElse = <T>(act: (local: Storage) => T, otherwise: T): T => {
  try {
    return act(window.localStorage);
  } catch {
    return otherwise;
  }
};

export const storage: KeyValueStorage = {
  getItem: async (key) => memory.get(key) ?? orElse((local) => local.getItem(key), null),
  setItem: async (key, value) => {
    const stored = orElse((local) => {
      local.setItem(key, value);
      return true;
    }, false);
    if (stored) memory.delete(key);
    else memory.set(key, value);
  },
  removeItem: async (key) => {
    memory.delete(key);
    orElse((local) => local.removeItem(key), undefined);
  },
  getAllKeys: async () => [...new Set([...memory.keys(), ...orElse((local) => Object.keys(local), [])])],
};
