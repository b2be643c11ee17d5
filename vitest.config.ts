import { storybookTest } from '@storybook/addon-vitest/vitest-plugin';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import packageJson from './package.json' with { type: 'json' };
import { chromiumOptions } from './scripts/chromium.mjs';
// First of all: the tests and the builds need the generated sources.
import './scripts/generate.mjs';

// Many tests expect "14:00", an English phone and a day that begins at midnight UTC, on whichever computer they run.
Object.assign(process.env, { TZ: 'UTC', LC_ALL: 'C.UTF-8' });

/** Outside a browser too, code runs as it does there: on react-native-web and with the web forms of the platform. */
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'];

/** These have no JavaScript that runs outside a phone or Metro. */
const notBundled =
  /^(@expo-google-fonts|@expo\/|@react-native\/|react-native$|react-native-webview|process$|world-atlas)/;

/** A machine that is busy with something else may let a wait run out. The end of the output lists what was tried twice. */
const retry = 1;

/** In these tests a browser or a phone meets a cloud of its own. They wait for each other half of the time. */
const apps = { sequence: { groupOrder: 2 }, maxWorkers: '90%' };

// The groups run one after the other: some tests wait for what has to happen within a second or two.
export default defineConfig({
  test: {
    reporters: ['default', './scripts/test/counts.mjs'],
    projects: [
      {
        resolve: {
          alias: [
            { find: /^@\//, replacement: `${import.meta.dirname}/src/` },
            { find: /^react-native$/, replacement: 'react-native-web' },
          ],
          extensions,
        },
        environments: { ssr: { resolve: { mainFields: ['module', 'main'] } } },
        define: { __DEV__: 'false' },
        test: {
          name: 'unit',
          retry,
          include: ['{src,cloud,scripts}/**/*.test.{ts,tsx}'],
          sequence: { groupOrder: 0 },
          isolate: false,
          setupFiles: ['scripts/test/patience.ts', 'scripts/test/freshModules.ts'],
          // The first test or hook that loads a feature also waits for its files to be transformed.
          testTimeout: 60_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 20_000 } },
          server: { deps: { inline: true } },
          deps: {
            optimizer: {
              // Bundled once and kept: thousands of small modules would make every test file start slowly.
              ssr: {
                enabled: true,
                include: Object.keys(packageJson.dependencies).filter((name) => !notBundled.test(name)),
                rolldownOptions: { shimMissingExports: true, resolve: { extensions } },
              },
            },
          },
        },
      },
      {
        test: {
          // Vitest takes a group's projects by name. These wait the longest, and don't need the browser's build.
          name: 'device',
          retry,
          include: ['e2e/phone/*.test.ts'],
          globalSetup: 'e2e/phone/bundles.ts',
          // On starved machines this compiler of V8 can end the process.
          execArgv: ['--no-maglev'],
          ...apps,
          testTimeout: 120_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 15_000 } },
        },
      },
      {
        test: {
          name: 'e2e',
          retry,
          // The files of a worker share a browser.
          isolate: false,
          include: ['e2e/**/*.test.ts'],
          exclude: ['e2e/phone/**'],
          globalSetup: 'scripts/test/build.ts',
          ...apps,
          // Most take five seconds; on a busy machine the first one of a file has needed more than a minute.
          testTimeout: 180_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 20_000 } },
        },
      },
      {
        plugins: [storybookTest()],
        test: {
          name: 'stories',
          retry,
          // They share a page, as in the gallery.
          isolate: false,
          testTimeout: 60_000,
          sequence: { groupOrder: 1 },
          browser: {
            enabled: true,
            headless: true,
            provider: playwright({ launchOptions: await chromiumOptions(), contextOptions: { locale: 'en-US' } }),
            instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
          },
        },
      },
    ],
  },
});
