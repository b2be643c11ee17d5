import { execFile } from 'node:child_process';
import { globSync, mkdirSync, renameSync, statSync, utimesSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { dirname } from 'node:path';
import { promisify } from 'node:util';
import type { TestProject } from 'vitest/node';
import { announce } from '../../scripts/test/slowWork';

export type Platform = 'android' | 'ios';

const all: readonly Platform[] = ['android', 'ios'];

/** The platforms to test. `KUV_PHONE=ios` selects one. */
export const platforms = all.filter((platform) => platform === (process.env.KUV_PHONE ?? platform));

/** Plain JavaScript: the text from which the phone's bytecode is compiled. */
export const bundleOf = (platform: Platform) => `dist/phone/${platform}.js`;

const sources = ['{src,e2e/phone/bundled}/**', 'package-lock.json', 'app.json', '{metro,babel}.config.cjs'];
const changedAt = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

async function bundleIfNeeded(platform: Platform) {
  const target = bundleOf(platform);
  const builtAt = changedAt(target);
  if (!globSync(sources).some((file) => changedAt(file) > builtAt)) return;
  console.error(`Bundling for ${platform}. This takes up to a minute.`);
  const begun = new Date();
  mkdirSync(dirname(target), { recursive: true });
  const command = `export:embed --platform ${platform} --dev false --minify false --reset-cache false`;
  // Another run may be reading the former bundle, which Expo would delete at once.
  const unfinished = `${target}-${process.pid}`;
  const files = ['--entry-file', 'e2e/phone/bundled/entry.ts', '--bundle-output', unfinished];
  const bundling = promisify(execFile)('expo', [...command.split(' '), ...files], {
    env: { ...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    shell: process.platform === 'win32',
  });
  process.once('exit', () => bundling.child.kill());
  // The browser's build comes first: more tests wait for it.
  if (bundling.child.pid) setPriority(bundling.child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
  await bundling;
  // Use the time at which the build started, since later changes may not be in the bundle.
  utimesSync(unfinished, begun, begun);
  renameSync(unfinished, target);
}

/** Vitest's global setup for the phone tests. */
export const setup = (project: TestProject) =>
  announce('phoneBundles', () => Promise.all(platforms.map(bundleIfNeeded)), project);
