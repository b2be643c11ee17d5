import { afterAll, vi } from 'vitest';

// The test files of a worker share its process, since starting one takes longer than most of them. Each still has
// modules of its own, and finds the clock, the environment and the globals as they were. All this is put back before
// a file: after one that couldn't be loaded or was skipped, no hook runs.
vi.useRealTimers();
vi.unstubAllEnvs();
vi.unstubAllGlobals();
vi.resetModules();

// What a file leaves waiting ends with it. It would go on in the next one, with that one's modules.
const endings: (() => void)[] = [];
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name];
  const startNoted = (run: (...values: unknown[]) => void, ms?: number, ...values: unknown[]) => {
    const timer = start(run, ms, ...values);
    endings.push(() => clearTimeout(timer));
    return timer;
  };
  vi.stubGlobal(name, Object.assign(startNoted, start));
}

afterAll(async () => {
  await vi.dynamicImportSettled();
  endings.forEach((end) => end());
});
