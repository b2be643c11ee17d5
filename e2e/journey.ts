import { chromium } from 'playwright';
import { expect, test } from 'vitest';
import { chromiumOptions } from '../scripts/chromium.mjs';
import { serveApp } from '../scripts/serve.mjs';

/**
 * A test in the built app, on a page as large as a phone. Each file has a cloud of its own, whose `/control` it may use
 * as it likes. `served` holds the addresses and the ready account.
 */
export const journey = test
  .extend('served', { scope: 'file' }, async ({}, { onCleanup }) => {
    const served = await serveApp();
    onCleanup(served.close);
    return served;
  })
  .extend('browser', { scope: 'file' }, async ({}, { onCleanup }) => {
    const browser = await chromium.launch(await chromiumOptions());
    onCleanup(() => browser.close());
    return browser;
  })
  .extend('page', async ({ browser, served }, { onCleanup }) => {
    const context = await browser.newContext({ baseURL: served.app, viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    const crashes: string[] = [];
    page.on('pageerror', (error) => crashes.push(error.stack ?? error.message));
    onCleanup(async () => {
      await context.close();
      expect(crashes, 'uncaught errors on the page').toEqual([]);
    });
    return page;
  });
