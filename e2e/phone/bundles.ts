import type { TestProject } from 'vitest/node';
import { buildIfNeeded } from '../../scripts/expo.mjs';
import { announce } from '../../scripts/test/slowWork';

export type Platform = 'android' | 'ios';

const all: readonly Platform[] = ['android', 'ios'];

/** The platforms to test. `KUV_PHONE=ios` selects one. */
export const platforms = all.filter((platform) => platform === (process.env.KUV_PHONE ?? platform));

/** Plain JavaScript: the text from which the phone's bytecode is compiled. */
export const bundleOf = (platform: Platform) => `dist/phone/${platform}.js`;

const bundle = (platform: Platform) =>
  buildIfNeeded({
    title: `tests on ${platform}`,
    target: bundleOf(platform),
    sources: ['{src,e2e/phone/bundled}/**'],
    args: (file: string) => [
      'export:embed',
      // There's time, and each worker first has to load and warm up a compiler.
      ...`--platform ${platform} --dev false --minify false --reset-cache false --max-workers 3`.split(' '),
      '--entry-file',
      'e2e/phone/bundled/entry.ts',
      '--bundle-output',
      file,
    ],
    env: () => ({ NODE_ENV: 'production' }),
  });

/** Vitest's global setup for the phone tests. */
export const setup = (project: TestProject) =>
  announce('phoneBundles', () => Promise.all(platforms.map(bundle)), project);
