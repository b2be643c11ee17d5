import { afterAll, vi } from 'vitest';

// The test files of a worker share its process, since starting one takes longer than most of them. Each still has
// modules of its own, and finds the clock and the globals as they were.
afterAll(async () => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  await vi.dynamicImportSettled();
  vi.resetModules();
});
