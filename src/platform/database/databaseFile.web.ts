import { startWorker } from './databaseWorker';
import { FOLDER, mayHaveDatabase, privateFiles } from './mayHaveDatabase.web';
import type { DatabaseFile } from './types';

const LOCK = 'kuv-database';
/** How long to wait after a reload: the old page may still hold the lock. */
const RELOAD_MS = 1000;
/** After a sign-out the other tabs reload, and release the lock then. */
const RESTART_MS = 10_000;
const ATTEMPTS = 10;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Only one tab can use the files, guarded by a lock. Resolves with the function that releases it. */
const hold = (patienceMs: number) =>
  new Promise<() => void>((resolve, reject) => {
    const untilReleased = () => new Promise<void>((release) => resolve(release));
    navigator.locks
      .request(LOCK, { signal: AbortSignal.timeout(patienceMs) }, untilReleased)
      .catch(() => reject(new Error('Another tab holds the database')));
  });

/** Retries, since the former holder's files are closed a moment after its lock is released. */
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
    if (!(await mayHaveDatabase())) return;
    const files = await privateFiles();
    const release = await hold(RESTART_MS);
    await patiently(async () => files?.removeEntry(FOLDER, { recursive: true })).finally(release);
  },
};
