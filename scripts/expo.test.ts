/*
 * Runs buildIfNeeded with a shell script in a temporary folder, as one sequence in which each
 * build depends on what the former ones left behind.
 */
import {
  chmodSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { buildIfNeeded } from './expo.mjs';

test('builds again after a change of a source or a setting, and keeps the last build if one fails', async ({
  onTestFinished,
  skip,
}) => {
  skip(process.platform === 'win32', `Expo's stand-in is a shell script`);
  const folder = mkdtempSync(join(tmpdir(), 'kuv-expo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const source = join(folder, 'source');
  writeFileSync(source, '');
  // Time 0 makes the source older than the note of the first build, so it causes no further one
  // until its time is changed.
  utimesSync(source, 0, 0);
  // In place of Expo: writes its last argument to the path before it, or fails.
  mkdirSync(join(folder, 'bin'));
  const expo = join(folder, 'bin/expo');
  writeFileSync(expo, '#!/bin/sh\necho "$2" > "$1"\ntest "$2" != broken\n');
  chmodSync(expo, 0o755);
  vi.stubEnv('PATH', `${join(folder, 'bin')}${delimiter}${process.env.PATH}`);

  const target = join(folder, 'dist/app');
  async function build(text: string) {
    await buildIfNeeded({ title: 'a test', target, sources: [source], args: (file: string) => [file, text] });
    return readFileSync(target, 'utf8').trim();
  }
  expect(await build('first')).toBe('first');
  // The arguments aren't compared, so a new text alone starts no build and the first result stays.
  expect(await build('second')).toBe('first');
  vi.stubEnv('EXPO_PUBLIC_CLOUD_URL', 'https://cloud.example');
  expect(await build('third')).toBe('third');
  // One second ahead puts the source after the start of the third build, which is the time that
  // its note carries.
  utimesSync(source, new Date(), new Date(Date.now() + 1000));
  await expect(build('broken')).rejects.toThrow('Expo failed');
  expect(readFileSync(target, 'utf8').trim()).toBe('third');
  expect(await build('fourth')).toBe('fourth');
  // The failing script writes its output too, yet nothing remains under the name with the process
  // id.
  expect(readdirSync(join(folder, 'dist'))).toEqual(['app', 'app.settings']);
});
