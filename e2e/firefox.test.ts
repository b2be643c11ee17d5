/*
 * Repeats the main path of a wash in Firefox by swapping the `browser` on which the other parts of
 * a journey build. The steps themselves are the same helpers and test ids as elsewhere, ending
 * with a page shown inside a frame.
 */
import { existsSync } from 'node:fs';
import type { Browser } from 'playwright';
import playwright from 'playwright-for-debian';
import { beforeEach } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey, startCard } from './journey';

inHomeWith('WD');

// Playwright's public `firefox` starts this browser with options that it doesn't know.
const { _bidiFirefox: firefox } = playwright;
const executablePath = '/usr/bin/firefox-esr';

// Where the executable is missing, the journey counts as skipped instead of failing at the launch.
beforeEach(({ skip }) => skip(!existsSync(executablePath), `Debian's Firefox isn't installed`));

/**
 * With the scope `worker` one browser serves all journeys of a worker and is closed at its end.
 */
const inFirefox = journey.extend('browser', { scope: 'worker' }, async ({}, { onCleanup }) => {
  const browser = await firefox.launch({ channel: 'moz-firefox', executablePath });
  onCleanup(() => browser.close());
  // The object comes from another package than the `Browser` type that journeys expect, so the
  // compiler needs the detour through `unknown`.
  return browser as unknown as Browser;
});

inFirefox(
  'in Firefox a wash is started and stopped, and a page of the maker opens',
  async ({ page, served, control }) => {
    const washer = await findAppliance(control, served.email, 'WD');
    await enterHome(page, served);
    await page.getByTestId(`appliance-${washer}`).click();
    await startCard(page);
    await page.getByTestId('stopProgram').click();
    await page.getByTestId('confirm-stop').click();
    await page.getByTestId('stopProgram').waitFor({ state: 'detached' });
    await page.getByTestId('back').click();
    await page.getByTestId('user-profile-button').click();
    await page.getByTestId('my-data').click();
    await page.frameLocator('iframe').getByText(served.email).waitFor();
  },
);
