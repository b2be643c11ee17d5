import { join } from 'node:path';
import { chromium, type Browser, type BrowserContextOptions, type Locator, type Page } from 'playwright';
import { beforeEach, expect, test } from 'vitest';
import { controlOf, type Control } from '../cloud/test/controlOf';
import { chromiumOptions } from '../scripts/chromium.mjs';
import { startCloud } from '../scripts/cloud.mjs';
import { COMPILE_AHEAD } from '../scripts/joinScripts.mjs';
import { serveFolder } from '../scripts/serve.mjs';
import { awaitAnnounced } from '../scripts/test/slowWork';

await awaitAnnounced('webBuild');

declare module 'vitest' {
  interface TaskMeta {
    types?: string[];
    locale?: string;
  }
}

interface Person {
  email: string;
  password: string;
}

/** An appliance in the response of `/control`. */
interface ControlledAppliance {
  name: string;
  type: string;
  macAddress: string;
}

/** The URL of a running app, such as that of `npm start`, for running the tests without a build. */
const runningApp = process.env.KUV_APP;

/**
 * The button that skips the tour at the first opening of an appliance. A handler presses it automatically, unless a
 * test removes that.
 */
export const skipLink = (page: Page) => page.getByTestId('walkthrough-skip');

/** Closes the tip that a page shows at its first visit. */
export const closeTip = (page: Page) => page.getByTestId('tutorial').getByRole('button').last().click();

/** A new browser context as a second phone, connected to the test's local cloud. */
export async function newPhone(
  browser: Browser,
  served: { app: string; cloud: string },
  options?: BrowserContextOptions,
) {
  const context = await browser.newContext({
    baseURL: served.app,
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    ...options,
  });
  await context.addInitScript(`KUV_CLOUD_URL = ${JSON.stringify(served.cloud)}`);
  if (runningApp) {
    await context.addInitScript('KUV_LINKS_ONLY = true');
    // Blocks hot reloading, so that saving a file doesn't reload the page during a test.
    await context.routeWebSocket(
      (url) => url.host === new URL(runningApp).host,
      () => {},
    );
  }
  return context;
}

/**
 * Gives the tests of a file homes that only have appliances of these types. By default there are all types, which take
 * the app a while to load.
 */
export const inHomeWith = (...types: string[]) => beforeEach(({ task }) => void (task.meta.types = types));

/** In a test of a few seconds, optimizing functions takes more of the processor's time than it saves. */
const args = ['--js-flags=--no-maglev --no-opt'];

/**
 * As the browser's button does, wherever the page is by then. Playwright's `goBack` first reads the place in the history,
 * from which the app may just be stepping back itself. The app adds a page to the history once it's drawn, so this waits
 * until nothing is left to do. Otherwise a second step would leave the app. Runs in the page.
 */
const goBack = () =>
  new Promise<null>((resolve) => {
    const step = () => {
      window.addEventListener('popstate', () => resolve(null), { once: true });
      setTimeout(resolve, 1000, null);
      window.history.back();
    };
    requestIdleCallback(step, { timeout: 1000 });
  });

/** Whether the page was opened by a step in the history. Runs in the page. */
const hasComeBack = () =>
  performance.getEntriesByType('navigation').some((visit) => 'type' in visit && visit.type === 'back_forward');

/**
 * A test in the built app, on a page of a phone's size. Files share the app's server and the browser; each has its own
 * local cloud, so it can change everything with `/control`. `served` contains the URLs and the default account.
 */
export const journey = test
  .extend('app', { scope: 'worker' }, async ({}, { onCleanup }) => {
    if (runningApp) return runningApp;
    const { url, close } = await serveFolder(join(import.meta.dirname, '../dist/web'), {
      isCompressed: false,
      // Most functions are never called in a test.
      change: (_, bytes) => bytes.subarray(bytes.indexOf(COMPILE_AHEAD) === 0 ? COMPILE_AHEAD.length : 0),
    });
    onCleanup(() => void close());
    return url;
  })
  .extend('newCloud', { scope: 'worker' }, async ({}, { onCleanup }) => {
    const { startAnother, close } = await startCloud();
    onCleanup(close);
    return startAnother;
  })
  .extend('cloudOfFile', { scope: 'file' }, async ({ newCloud }, { onCleanup }) => {
    const cloud = await newCloud();
    onCleanup(cloud.close);
    return cloud;
  })
  .extend('served', async ({ app, cloudOfFile, newCloud, task }, { onCleanup }) => {
    let cloud = cloudOfFile;
    // A retry gets a new cloud, since the failed attempt has changed the data of the old one.
    if (task.result?.retryCount) {
      cloud = await newCloud();
      onCleanup(cloud.close);
    }
    const { types } = task.meta;
    return { app, ...cloud, ...(types && (await controlOf({ url: cloud.cloud })<Person>('accounts', { types }))) };
  })
  .extend('control', ({ served }) => controlOf({ url: served.cloud }))
  .extend('browser', { scope: 'worker' }, async ({}, { onCleanup }) => {
    const browser = await chromium.launch({ ...(await chromiumOptions()), args });
    onCleanup(() => browser.close());
    return browser;
  })
  .extend('page', async ({ browser, served, control, task }, { onCleanup }) => {
    const context = await newPhone(browser, served, { locale: task.meta.locale ?? 'en-US' });
    const page = await context.newPage();
    await page.addLocatorHandler(skipLink(page), (skip) => skip.click());
    page.goBack = () => page.evaluate(goBack).catch(() => null);
    const visit = page.goto.bind(page);
    // A browser gives up a visit, or goes back from it, if the app was just stepping back in the history, as after saving.
    page.goto = async (...place) => {
      try {
        const answer = await visit(...place);
        if (!(await page.evaluate(hasComeBack))) return answer;
      } catch (error) {
        if (!String(error).includes('ERR_ABORTED')) throw error;
      }
      return visit(...place);
    };
    const crashes: string[] = [];
    page.on('pageerror', (error) => crashes.push(error.stack ?? error.message));
    onCleanup(async () => {
      await context.close();
      expect(crashes, 'uncaught errors on the page').toEqual([]);
      const { refused } = await control<{ refused: string[] }>('dialect');
      expect(refused, 'requests that nobody has stated').toEqual([]);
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
 * Closes the app and deletes its stored data except the session, so that everything shown afterwards comes from the
 * cloud. The app has to be closed first, since it would cache further responses.
 */
export async function forgetAnswers(page: Page) {
  // The server of `npm start` would answer with the app.
  await page.route('/closed', (route) => route.fulfill({ body: '' }));
  await page.goto('/closed');
  await page.evaluate(() => localStorage.clear());
}

/** The MAC address of the first appliance of a type in a person's home. */
export async function findAppliance(control: Control, email: string, type: string) {
  const appliances = await control<ControlledAppliance[]>(`appliances?email=${email}`);
  return appliances.find((appliance) => appliance.type === type)!.macAddress;
}

/** Waits until notices and the appliances' messages reach the app. Earlier ones are lost. */
export const connected = (control: Control) =>
  expect.poll(() => control<object>('mqtt')).toMatchObject({ connections: 1 });

/** Opens a washer's page from a notice, above the present one, and goes back. */
export async function visitWasher(page: Page, control: Control, macAddress: string) {
  await control('notices', {
    macAddress,
    type: 'MAINTENANCE_DUE',
    title: 'Time to clean the drum',
    confirmLabel: 'See what to do',
    confirmAction: { type: 'IN_APP_SCREEN', screen: 'Maintenance' },
  });
  await page.getByRole('button', { name: 'See what to do' }).last().click();
  await page.getByText('Maintenance', { exact: true }).last().waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
}

/** Signs out from the home screen, in any language. */
export async function signOut(page: Page) {
  await page.getByTestId('user-profile-button').click();
  await page.getByTestId('sign-out').getByRole('button').click();
}

/**
 * Presses what goes away with its page or question, and waits until it has. The next one may look like it: on a busy
 * machine, a second "Back" would be pressed on the same page.
 */
export async function pressAway(button: Locator, press: () => Promise<unknown> = () => button.click()) {
  const pressed = (await button.elementHandle())!;
  await press();
  await pressed.waitForElementState('hidden');
}

/** Answers the questions before a start, some of which only appear at night, without changing the program. */
export async function answerStart(page: Page) {
  const question = page.getByRole('dialog');
  const goOn = question
    .getByTestId(/^answer-(goOn|start)$/)
    .or(question.getByRole('button', { name: /^(Continue|Start now)$/ }));
  for (let isLast = false; !isLast;) {
    isLast = (await goOn.getAttribute('data-testid')) === 'answer-start';
    await pressAway(goOn);
  }
}

/** Starts the first of the last programs on the open dashboard of a washer, dryer or dishwasher. */
export async function startCard(page: Page) {
  await page.locator('[data-testid^="start-PROGRAMS."]').first().click();
  await answerStart(page);
}

/** Starts the first program on the open dashboard of a robot. */
export const startRobot = (page: Page) => page.getByTestId('robot-startProgram').click();
