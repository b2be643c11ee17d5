import { startWorker } from './databaseWorker';
import type { DatabaseFile } from './types';

const LOCK = 'kuv-database';
/** Where the library keeps its files, in the browser's private file system. */
const FOLDER = 'expo-sqlite';
/** A page that has just been reloaded may still be on its way out. */
const RELOAD_MS = 1000;
/** After a sign-out the other tabs start afresh, and let go on the way. */
const RESTART_MS = 10_000;
const ATTEMPTS = 10;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Only one tab can have the files. Resolves with what gives them back. */
const hold = (patienceMs: number) =>
  new Promise<() => void>((resolve, reject) => {
    const untilReleased = () => new Promise<void>((release) => resolve(release));
    navigator.locks
      .request(LOCK, { signal: AbortSignal.timeout(patienceMs) }, untilReleased)
      .catch(() => reject(new Error('Another tab holds the database')));
  });

/** The former holder's files close a moment after its lock. */
async function patiently<T>(work: () => Promise<T>): Promise<T> {
  for (let attempt = 1; attempt < ATTEMPTS; attempt += 1) {
    try {
      return await work();
    } catch {
      await wait(RELOAD_MS / ATTEMPTS);
    }
  }
  return work();
}

const privateFiles = () => globalThis.navigator?.storage?.getDirectory?.();

export const databaseFile: DatabaseFile = {
  async open(name, onChange) {
    if (!(await privateFiles())) throw new Error('There is no place for a database here');
    const release = await hold(RELOAD_MS);
    let close = async () => release();
    try {
      const { open, end, ...connection } = startWorker(onChange);
      close = () => end().finally(release);
      await patiently(() => open(name));
      return { ...connection, close };
    } catch (error) {
      await close();
      throw error;
    }
  },
  async remove() {
    const files = await privateFiles();
    const folder = await files?.getDirectoryHandle(FOLDER).catch(() => undefined);
    if (!files || !folder) return;
    const release = await hold(RESTART_MS);
    await patiently(() => files.removeEntry(FOLDER, { recursive: true })).finally(release);
  },
};
