import { existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { inject } from 'vitest';
import type { TestProject } from 'vitest/node';

// Vitest starts no test before all global setups are done. Builds take minutes, and most tests don't need them, so a
// setup only starts its build, and the test files that need it wait for it.

declare module 'vitest' {
  interface ProvidedContext {
    /** Files that exist as soon as a build has ended. If it has failed, they say why. */
    webBuild: string;
    phoneBundles: string;
  }
}

/** For a global setup. Returns its teardown. */
export function announce(name: 'webBuild' | 'phoneBundles', work: () => Promise<unknown>, project: TestProject) {
  const result = join(tmpdir(), `kuv-${name}-${process.pid}`);
  const remove = () => rmSync(result, { force: true });
  async function begin() {
    remove();
    const problem = await work().then(
      () => '',
      (error: Error) => error.message,
    );
    // Nobody finds half of it.
    writeFileSync(`${result}-new`, problem);
    renameSync(`${result}-new`, result);
  }
  void begin();
  // In watch mode the sources may have changed since the last run.
  project.onTestsRerun((files) => {
    if (files.some((file) => file.project === project)) void begin();
  });
  project.provide(name, result);
  return remove;
}

/** For a test file. */
export async function awaitAnnounced(name: 'webBuild' | 'phoneBundles') {
  const result = inject(name);
  while (!existsSync(result)) await pause(500);
  const problem = readFileSync(result, 'utf8');
  if (problem) throw new Error(problem);
}
