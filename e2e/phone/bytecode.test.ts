/*
 * Feeds each platform's bundle to the Hermes compiler, which finds syntax that the engine can't
 * take before a phone does. The bundles have to be complete first, hence the wait before the tests
 * are declared.
 */
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { expect, test } from 'vitest';
import { awaitAnnounced } from '../../scripts/test/slowWork';
import { bundleOf, platforms } from './bundles';

await awaitAnnounced('phoneBundles');

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};
const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform] ?? 'linux64-bin/hermesc'}`;

test.concurrent.each(platforms)('Hermes’ own compiler takes the bundle for %s', async (platform) => {
  const bundle = bundleOf(platform);
  const { stderr } = await promisify(execFile)(compiler, [
    '-w',
    '-O0',
    '-emit-binary',
    '-out',
    `${bundle}.hbc`,
    bundle,
  ]);
  // A failing exit code already rejects the promise. This also catches messages from a run that
  // counts as successful.
  expect(stderr).toBe('');
});
