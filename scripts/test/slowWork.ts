import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { inject } from 'vitest';
import type { TestProject } from 'vitest/node';

// Vitest starts no test before all global setups are done. Builds take minutes, and most tests don't need them, so a
// setup only starts its build, and the test files that need it wait for it.

declare module 'vitest' {
  interface ProvidedContext {
    /** URLs that tell the state of a build. */
    webBuild: string;
    phoneBundles: string;
  }
}

const PENDING = 202;

/** For a global setup. Returns its teardown. */
export async function announce(name: 'webBuild' | 'phoneBundles', work: () => Promise<unknown>, project: TestProject) {
  let answer: { status: number; text: string };
  function begin() {
    answer = { status: PENDING, text: '' };
    void work().then(
      () => (answer = { status: 200, text: '' }),
      (error: Error) => (answer = { status: 500, text: error.message }),
    );
  }
  begin();
  // In watch mode the sources may have changed since the last run.
  project.onTestsRerun((files) => {
    if (files.some((file) => file.project === project)) begin();
  });
  const server = createServer((_, response) => response.writeHead(answer.status).end(answer.text));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  project.provide(name, `http://127.0.0.1:${(server.address() as AddressInfo).port}`);
  return () => void server.close();
}

/** For a test file. */
export async function awaitAnnounced(name: 'webBuild' | 'phoneBundles') {
  const answer = await fetch(inject(name));
  if (answer.status === PENDING) {
    await pause(500);
    await awaitAnnounced(name);
  } else if (!answer.ok) throw new Error(await answer.text());
}
