/*
 * Checks with a fake worker that a failure to load settles calls made before and after it.
 */
import { expect, test, vi } from 'vitest';
import { startWorker } from './databaseWorker';

test('a worker whose file could not be loaded refuses every call, and can be ended', async () => {
  const terminate = vi.fn<() => void>();
  // It never responds, so only onerror can settle the first call.
  const worker = { postMessage() {}, terminate } as Partial<Worker> as Worker;
  const { open, end } = startWorker(() => {}, worker);
  const opening = open('kuv.db');
  worker.onerror?.({} as ErrorEvent);
  await expect(opening).rejects.toThrow('worker failed');
  await expect(open('kuv.db')).rejects.toThrow('worker failed');
  // Resolves although closing and shutdown are refused too.
  await end();
  expect(terminate).toHaveBeenCalledOnce();
});
