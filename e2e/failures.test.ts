import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, forgetAnswers, journey, startCard } from './journey';

const cards = (page: Page) => page.locator('[data-testid^="appliance-"]');
const washerDryer = (page: Page) => page.getByText('Washer-dryer', { exact: true });

journey('an answer that is none is told, and the next one counts', async ({ page, served, control }) => {
  await enterHome(page, served);
  for (const answer of ['html', 'cut']) {
    await forgetAnswers(page);
    await control('faults', { times: 1000, answer });
    await page.goto('/');
    await page.getByText("We couldn't load your appliances").waitFor();
    await fetch(`${served.cloud}/control/faults`, { method: 'DELETE' });
    await cards(page).first().waitFor();
  }
});

journey('requests that are refused at the same time renew the session once', async ({ page, served, control }) => {
  await enterHome(page, served);
  let renewals = 0;
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/session/refresh')) renewals += 1;
  });
  await forgetAnswers(page);
  await control('tokens/expire', {});
  await page.goto('/');
  await cards(page).first().waitFor();
  await expect.poll(() => control<object>('mqtt')).toEqual({ connections: 1 });
  expect(renewals).toBe(1);
});

journey('without the broker the app works, and comes back to life by itself', async ({ page, served, control }) => {
  await enterHome(page, served);
  const washer = await findAppliance(control, served.email, 'WD');
  const card = page.getByTestId(`appliance-${washer}`);
  await expect.poll(() => control<object>('mqtt')).toEqual({ connections: 1 });

  await control('mqtt/drop', { awayMs: 8000 });
  await page.getByText('No live connection').waitFor();
  await card.click();
  await startCard(page);
  await page.getByTestId('phase').getByText('Weighing the load').waitFor();
  await expect.poll(() => page.getByTestId('pauseProgram').isEnabled()).toBe(true);
  expect(await control<object>('mqtt')).toEqual({ connections: 0 });
  await page.getByTestId('back').click();
  await page.getByText('No live connection').waitFor({ state: 'detached' });

  await control('mqtt/publish', { topic: `tresk/things/${washer}/event/appliancestatus/update`, message: '{oops' });
  await control(`appliances/${washer}/status`, { machMode: 3 });
  await card.getByText('Paused').waitFor({ timeout: 1000 });
});

journey('whatever has become of the stored state, the app starts', async ({ page, served }) => {
  await enterHome(page, served);
  for (const damage of ['{"version":1,"sli', '{"version":0,"slices":{"demo":{"isDemo":true}}}', 'null']) {
    await page.goto('/metadata.json');
    await page.evaluate((text) => {
      for (const key of Object.keys(localStorage)) localStorage.setItem(key, text);
    }, damage);
    await page.goto('/');
    await cards(page).first().waitFor();
    expect(await page.getByText("You're trying the demo").isVisible()).toBe(false);
  }
});

journey('a browser that lets nothing be stored is good for one visit', async ({ page, served }) => {
  await page.addInitScript(() => {
    const forbid = () => {
      throw new DOMException('Forbidden', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB'])
      Object.defineProperty(window, name, { get: forbid });
    navigator.storage.getDirectory = async () => forbid();
  });
  await enterHome(page, { ...served, email: 'single@kuv.example' });
  await washerDryer(page).click();
  await page.getByTestId('program-PROGRAMS.WM_WD.MIXED').waitFor();
});

journey('a screen that fails offers to try again, and the others go on', async ({ page, served }) => {
  // Where the screen looks up this text, it breaks.
  const text = '"APPLIANCE_DASHBOARD.PROGRAMS")';
  await page.route('**/*.js', async (route) => {
    const answer = await route.fetch();
    const script = await answer.text();
    const broken = `(globalThis.isMended || undefined.isBroken) && ${text}`;
    await route.fulfill({ response: answer, body: script.replaceAll(text, () => broken) });
  });
  await enterHome(page, { ...served, email: 'single@kuv.example' });
  await washerDryer(page).click();
  await page.getByText('Something went wrong.').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await cards(page).first().waitFor();

  await washerDryer(page).click();
  await page.getByText('Something went wrong.').waitFor();
  await page.evaluate(() => Object.assign(globalThis, { isMended: true }));
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByTestId('program-PROGRAMS.WM_WD.MIXED').waitFor();
});
