import { inTurn } from './inTurn';

/**
 * Values are encrypted with a non-extractable key in IndexedDB. Where that isn't available (a private window may forbid
 * it), values last until the page is closed.
 */
const DATABASE = 'kuv-secure';
const STORE = 'values';
const KEY_NAME = 'key';
/** A timeout, since some browsers occasionally never respond. The app has to start all the same. */
const OPEN_MS = 5000;

const memory = new Map<string, string>();

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opened: Promise<IDBDatabase> | undefined;

function open() {
  opened ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    settled(request).then(resolve, reject);
    setTimeout(() => reject(new Error('The browser opens no database')), OPEN_MS);
  });
  return opened;
}

async function inStore<T>(mode: IDBTransactionMode, ask: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  const database = await open();
  return settled(ask(database.transaction(STORE, mode).objectStore(STORE)));
}

async function encryptionKey(): Promise<CryptoKey> {
  const kept = await inStore<CryptoKey | undefined>('readonly', (store) => store.get(KEY_NAME));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  // Another tab may have stored a key in the meantime: then that one is used.
  await inStore('readwrite', (store) => store.add(made, KEY_NAME)).catch(() => undefined);
  return inStore<CryptoKey>('readonly', (store) => store.get(KEY_NAME));
}

export const secureStorage = inTurn({
  async getItem(key) {
    if (memory.has(key)) return memory.get(key) ?? null;
    try {
      const kept = await inStore<{ iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer } | undefined>('readonly', (store) =>
        store.get(`v:${key}`),
      );
      if (!kept) return null;
      const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: kept.iv }, await encryptionKey(), kept.data);
      return new TextDecoder().decode(plain);
    } catch {
      return null;
    }
  },
  async setItem(key, value) {
    try {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt(
        { name: 'AES-GCM', iv },
        await encryptionKey(),
        new TextEncoder().encode(value),
      );
      await inStore('readwrite', (store) => store.put({ iv, data }, `v:${key}`));
      memory.delete(key);
    } catch {
      memory.set(key, value);
    }
  },
  async removeItem(key) {
    memory.delete(key);
    await inStore('readwrite', (store) => store.delete(`v:${key}`)).catch(() => undefined);
  },
});
