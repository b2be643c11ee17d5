/*
 * Runs a real child process to check how its clouds start and end.
 */
import { expect, test } from 'vitest';
import { startCloud } from './cloud.mjs';

test('clouds of one process are told apart, and one that is still starting fails when the process ends', async () => {
  const { cloud, startAnother, close } = await startCloud();
  const others = await Promise.all([startAnother(), startAnother()]);
  expect(new Set([cloud, ...others.map((other) => other.cloud)]).size).toBe(3);

  // Not awaited, so that close() disconnects while the answer is still pending.
  const late = startAnother();
  await close();
  await expect(late).rejects.toThrow('The local cloud has ended.');
});
