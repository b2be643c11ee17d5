import { afterAll, vi } from 'vitest';

// The test files of a worker share its process, since starting one takes longer than most of them. Each still has
// modules of its own, and finds the clock, the environment and the globals as they were. All this is put back before
// a file: after one that couldn't be loaded or was skipped, no hook runs.
vi.useRealTimers();
vi.unstubAllEnvs();
vi.unstubAllGlobals();
vi.resetModules();

afterAll(() => vi.dynamicImportSettled());
