/*
 * Breaks one thing at a time for the running app (responses, token, broker connection, stored
 * state, storage access, a script) and checks what the person then sees. Faults of the cloud are
 * set through `control`, faults of the browser through Playwright's hooks on the page. Hooks set
 * with `addInitScript` or `route` affect only what loads later, so those journeys set them before
 * `enterHome`; the others enter a working home first and damage it afterwards.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { endFaults } from '../cloud/test/controlOf';
import { connected, enterHome, findAppliance, forgetAnswers, inHomeWith, journey, startCard } from './journey';

inHomeWith('WD');

const cards = (page: Page) => page.locator('[data-testid^="appliance-"]');
const washerDryer = (page: Page) => page.getByText('Washer-dryer', { exact: true });

journey('an invalid response shows an error, and the next valid one is used', async ({ page, served, control }) => {
  await enterHome(page, served);
  for (const answer of ['html', 'cut']) {
    await forgetAnswers(page);
    // The high count keeps the fault alive through any repeated requests of the page, so it
    // doesn't run out by itself: `endFaults` has to end it before the cards can come.
    await control('faults', { times: 1000, answer });
    await page.goto('/');
    await page.getByText('We couldn’t load your appliances').waitFor();
    await endFaults(served.cloud);
    await cards(page).first().waitFor();
  }
});

journey('several requests with an expired token refresh the session once', async ({ page, served, control }) => {
  await enterHome(page, served);
  let renewals = 0;
  // Counting starts after `enterHome`, so a renewal during the sign-in isn't included.
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/session/refresh')) renewals += 1;
  });
  await forgetAnswers(page);
  await control('tokens/expire', {});
  await page.goto('/');
  await cards(page).first().waitFor();
  // The count is read only after the cards and the live connection are there, so a second renewal
  // caused by either would show. Zero would mean that the expired token went unnoticed, two that
  // parallel requests each renewed it.
  await connected(control);
  expect(renewals).toBe(1);
});

journey('the app works without the broker, and reconnects by itself', async ({ page, served, control }) => {
  await enterHome(page, served);
  const washer = await findAppliance(control, served.email, 'WD');
  const card = page.getByTestId(`appliance-${washer}`);
  await connected(control);

  // Ten minutes outlast the steps up to the second drop, so starting a program and following its
  // phase have to work without a live connection.
  await control('mqtt/drop', { awayMs: 600_000 });
  await page.getByText('No live connection').waitFor();
  await card.click();
  await startCard(page);
  await page.getByTestId('phase').getByText('Weighing the load').waitFor();
  await expect.poll(() => page.getByTestId('pauseProgram').isEnabled()).toBe(true);
  // Proves that no connection came back unnoticed while the phase and the enabled button were
  // awaited.
  expect(await control<object>('mqtt')).toEqual({ connections: 0 });
  await page.getByTestId('back').click();
  // Without `awayMs` the long absence ends, and the notice has to vanish without a reload of the
  // page.
  await control('mqtt/drop', {});
  await page.getByText('No live connection').waitFor({ state: 'detached' });

  // This message is cut-off JSON and goes out ahead of a real change of status. That the card
  // still turns to “Paused” shows that the bad message didn't stop the handling of later news.
  await control('mqtt/publish', { topic: `tresk/things/${washer}/event/appliancestatus/update`, message: '{oops' });
  await control(`appliances/${washer}/status`, { machMode: 3 });
  await card.getByText('Paused').waitFor({ timeout: 5000 });
});

journey('the app starts with damaged stored state', async ({ page, served }) => {
  await enterHome(page, served);
  // Three kinds of damage: JSON that breaks off, well-formed JSON with version 0 whose content
  // would turn on the demo, and JSON that is valid but no object.
  for (const damage of ['{"version":1,"sli', '{"version":0,"slices":{"demo":{"isDemo":true}}}', 'null']) {
    // Storage belongs to the origin, so this plain file gives access to it without running the
    // app, which could otherwise write over the damage.
    await page.goto('/metadata.json');
    await page.evaluate((text) => {
      for (const key of Object.keys(localStorage)) localStorage.setItem(key, text);
    }, damage);
    await page.goto('/');
    await cards(page).first().waitFor();
    // Guards the second text above all: if its content were taken over, the demo's notice would
    // appear.
    expect(await page.getByText('You’re trying the demo').isVisible()).toBe(false);
  }
});

journey('the app works in a browser that blocks storage, until it is closed', async ({ page, served }) => {
  await page.addInitScript(() => {
    const forbid = () => {
      throw new DOMException('Forbidden', 'SecurityError');
    };
    // The getters throw at the mere mention of the name, so even a check such as `if
    // (window.localStorage)` fails, not just reading or writing an entry.
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB'])
      Object.defineProperty(window, name, { get: forbid });
    // Being `async`, this returns a rejected promise instead of throwing at the call, as callers
    // of a promise-based function expect.
    navigator.storage.getDirectory = async () => forbid();
  });
  await enterHome(page, { ...served, email: 'single@kuv.example' });
  await washerDryer(page).click();
  await page.getByTestId('program-PROGRAMS.WM_WD.MIXED').waitFor();
});

journey('a dashboard that throws an error offers a retry, and the others still work', async ({ page, served }) => {
  // Replacing this text makes the washer-dryer's own dashboard throw an error.
  const text = /(["'`])APPLIANCE_DASHBOARD\.PROGRAMS\1\)/g;
  await page.route('**/*.js', async (route) => {
    const answer = await route.fetch();
    const script = await answer.text();
    // A call `t("APPLIANCE_DASHBOARD.PROGRAMS")` becomes `t((globalThis.isMended ||
    // undefined.isBroken) && "APPLIANCE_DASHBOARD.PROGRAMS")`. While `isMended` is unset, reading
    // a property of `undefined` throws; once it is true, the expression yields the old text again.
    // The closing parenthesis is part of the match, so the brackets stay balanced.
    const body = script.replaceAll(text, (found) => `(globalThis.isMended || undefined.isBroken) && ${found}`);
    await route.fulfill({ response: answer, body });
  });
  await enterHome(page, { ...served, email: 'single@kuv.example' });
  await washerDryer(page).click();
  await page.getByText('This didn’t load').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await cards(page).first().waitFor();

  await washerDryer(page).click();
  await page.getByText('This didn’t load').waitFor();
  // Set in the running page, because a reload would lose the global. So “Try again” has to recover
  // without one.
  await page.evaluate(() => Object.assign(globalThis, { isMended: true }));
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByTestId('program-PROGRAMS.WM_WD.MIXED').waitFor();
});
