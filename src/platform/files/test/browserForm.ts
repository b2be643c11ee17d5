/*
 * Runs the web modules in Chromium and lets a test call them as if they were local. A Vite server
 * hands the modules to an empty-handed page, and proxies turn each method call into a script that
 * imports the module there and calls the method. Arguments cross as JSON, and progress comes back
 * through a function exposed on the page. The caller has to close the form, which ends both
 * browser and server.
 */
import { join } from 'node:path';
import { chromium, type LaunchOptions, type Page } from 'playwright';
import { createServer } from 'vite';
import type { Files, OnProgress, Outside, Transfers } from '../types';

const folder = join(import.meta.dirname, '..');

/** Calls an operation in the browser. A function among its arguments runs in the test process. */
const remote = (page: Page, module: string) =>
  new Proxy({} as Record<string, unknown>, {
    // Reading any property gives a function, even `then`, so a proxy must not be awaited or
    // returned bare from an async function.
    get:
      (_, name) =>
      async (...args: { onProgress?: OnProgress }[]) => {
        const { onProgress } = args[0] ?? {};
        // A page refuses to expose the same name twice, so each call has its own.
        const report = `report${crypto.randomUUID().replaceAll('-', '')}`;
        if (onProgress) await page.exposeFunction(report, onProgress);
        // Passed as a string, since Vitest would transform the import in a function.
        await page.evaluate(`import('/${module}.web.ts').then(({ ${module} }) => void (globalThis.form = ${module}))`);
        return page.evaluate(
          ([operation, given, callback]) => {
            const { form, [callback]: told } = globalThis as any;
            if (told) given[0].onProgress = told;
            return form[operation](...given);
          },
          [String(name), JSON.parse(JSON.stringify(args)), onProgress ? report : ''] as [string, any, string],
        );
      },
  });

/** Runs the web version in a real browser. */
export async function startBrowserForm(options: LaunchOptions) {
  const server = await createServer({
    configFile: false,
    root: folder,
    resolve: { extensions: ['.web.ts', '.ts'] },
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    appType: 'custom',
    logLevel: 'error',
    cacheDir: join(folder, '../../../node_modules/.cache/vite-files'),
  });
  await server.listen();
  const browser = await chromium.launch(options);
  const page = await browser.newPage();
  // Any address of this server would do: the page needs its origin for the imports from "/".
  await page.goto(`${server.resolvedUrls!.local[0]}isPage.ts`);
  return {
    page,
    files: remote(page, 'files') as unknown as Files,
    transfers: remote(page, 'transfers') as unknown as Transfers,
    outside: remote(page, 'outside') as unknown as Outside,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
