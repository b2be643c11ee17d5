import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright';
import { expect, test } from 'vitest';
import { chromiumOptions } from '../scripts/chromium.mjs';
import { startCloud } from '../scripts/cloud.mjs';
import { serveApp } from '../scripts/serve.mjs';

interface Person {
  email: string;
  password: string;
}

/** What `/control` tells of an appliance. */
interface ControlledAppliance {
  name: string;
  type: string;
  macAddress: string;
}

/** Asks the cloud's `/control`, or tells it something when there is a body. */
export type Control = <Answer>(path: string, body?: object) => Promise<Answer>;

/** The address of an app that is running, such as that of `npm start`, for journeys without a build. */
const runningApp = process.env.KUV_APP;

const serve = async (): ReturnType<typeof serveApp> =>
  runningApp ? { ...(await startCloud()), app: runningApp } : serveApp();

/** Of an appliance's first opening. Journeys press it wherever it shows, unless they remove its handler. */
export const skipLink = (page: Page) => page.getByTestId('walkthrough-skip');

/** The tip that a page shows the first time. */
export const closeTip = (page: Page) => page.getByTestId('tutorial').getByRole('button').last().click();

/** A phone of somebody's own, which speaks to the journey's cloud. */
export async function newPhone(
  browser: Browser,
  served: { app: string; cloud: string },
  options?: BrowserContextOptions,
) {
  const context = await browser.newContext({ baseURL: served.app, viewport: { width: 390, height: 844 }, ...options });
  if (runningApp) {
    await context.addInitScript(`KUV_CLOUD_URL = ${JSON.stringify(served.cloud)}; KUV_LINKS_ONLY = true`);
    // A file that is saved meanwhile must not reload the page.
    await context.routeWebSocket(
      (url) => url.host === new URL(runningApp).host,
      () => {},
    );
  }
  return context;
}

/**
 * A test in the built app, on a page as large as a phone. Each file has a cloud of its own, whose `/control` it may use
 * as it likes. `served` holds the addresses and the ready account.
 */
export const journey = test
  .extend('servedForFile', { scope: 'file' }, async ({}, { onCleanup }) => {
    const served = await serve();
    onCleanup(served.close);
    return served;
  })
  .extend('served', async ({ servedForFile, task }, { onCleanup }) => {
    if (!task.result?.retryCount) return servedForFile;
    // A second try would stumble over what the first has left half done.
    const served = await serve();
    onCleanup(served.close);
    return served;
  })
  .extend('control', ({ served }): Control => async (path, body) => {
    const answer = await fetch(
      `${served.cloud}/control/${path}`,
      body && { method: 'POST', body: JSON.stringify(body) },
    );
    expect(answer.ok, path).toBe(true);
    return answer.json() as Promise<never>;
  })
  .extend('browser', { scope: 'file' }, async ({}, { onCleanup }) => {
    const browser = await chromium.launch(await chromiumOptions());
    onCleanup(() => browser.close());
    return browser;
  })
  .extend('page', async ({ browser, served }, { onCleanup }) => {
    const context = await newPhone(browser, served);
    const page = await context.newPage();
    await page.addLocatorHandler(skipLink(page), (skip) => skip.click());
    const crashes: string[] = [];
    page.on('pageerror', (error) => crashes.push(error.stack ?? error.message));
    onCleanup(async () => {
      await context.close();
      expect(crashes, 'uncaught errors on the page').toEqual([]);
    });
    return page;
  });

/** Opens the app and signs in, up to the first appliance. */
export async function enterHome(page: Page, { email, password }: Person) {
  await page.goto('/');
  await page.getByTestId('EMAIL_FIELD').fill(email);
  await page.getByTestId('PASSWORD_FIELD').fill(password);
  await page.keyboard.press('Enter');
  await page.locator('[data-testid^="appliance-"]').first().waitFor();
}

/**
 * Leaves the app and what it has stored but the session: whatever it shows when it's opened again comes from the cloud.
 * An app that runs on would store its next answers.
 */
export async function forgetAnswers(page: Page) {
  await page.goto('/metadata.json');
  await page.evaluate(() => localStorage.clear());
}

/** The address of the first appliance of a type in somebody's home. */
export async function findAppliance(control: Control, email: string, type: string) {
  const appliances = await control<ControlledAppliance[]>(`appliances?email=${email}`);
  return appliances.find((appliance) => appliance.type === type)!.macAddress;
}

/** From the home, whatever language it speaks. */
export async function signOut(page: Page) {
  await page.getByTestId('user-profile-button').click();
  await page.getByTestId('sign-out').getByRole('button').click();
}

/** Goes through the questions before a start, some of which come only at night, and leaves the program as it is. */
export async function answerStart(page: Page) {
  const question = page.getByRole('dialog');
  const goOn = question.getByTestId(/^answer-(goOn|start)$/).or(question.getByRole('button', { name: 'Yes, confirm' }));
  for (let isLast = false; !isLast;) {
    const button = await goOn.elementHandle();
    isLast = (await button?.getAttribute('data-testid')) === 'answer-start';
    await button?.click();
    await button?.waitForElementState('hidden');
  }
}

/** Starts the first of the last programs on the open dashboard of a washer, dryer or dishwasher. */
export async function startCard(page: Page) {
  await page.locator('[data-testid^="start-PROGRAMS."]').first().click();
  await answerStart(page);
}
