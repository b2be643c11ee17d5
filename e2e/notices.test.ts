/*
 * Checks what the app tells its user when something can't be done: appliances that don't load, a
 * start without a network, and a feature that the demo lacks. Each message has to appear, and what
 * follows it is checked as well: the appliances load, the command stays unsent, the message
 * doesn't return.
 */
import { expect } from 'vitest';
import { enterHome, forgetAnswers, inHomeWith, journey, startCard } from './journey';

inHomeWith('WD');

journey('a lost connection is shown, and appliances load when it is back', async ({ page, served }) => {
  const appliance = page.locator('[data-testid^="appliance-"]').first();
  await page.goto('/');
  await page.getByTestId('EMAIL_FIELD').fill(served.email);
  await page.getByTestId('PASSWORD_FIELD').fill(served.password);
  await page.keyboard.press('Enter');
  await appliance.waitFor();

  await forgetAnswers(page);
  // Only requests to the cloud are cut off. The app itself still loads and can show the error.
  await page.route(`${served.cloud}/**`, (route) => route.abort());
  await page.goto('/');
  await page.getByText('We couldn’t load your appliances').waitFor();
  await page.getByRole('alert').getByText('Something went wrong.').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('alert').waitFor({ state: 'detached' });

  // The cloud is made reachable while the browser is offline, so going online again is what has to
  // bring the appliances back, without a reload.
  await page.context().setOffline(true);
  await page.unrouteAll();
  await page.context().setOffline(false);
  await appliance.waitFor();
});

journey('a start without a network is asked about, and isn’t sent later', async ({ page, served, control }) => {
  let loadedAt = 0;
  // Has to be registered before the app loads: with loadedAt still 0, the poll below would pass at
  // once.
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script') loadedAt = Date.now();
  });
  await enterHome(page, served);
  await page.getByText('Washer-dryer', { exact: true }).click();
  await page
    .getByTestId(/^start-PROGRAMS/)
    .first()
    .waitFor();
  // The built app downloads its code in parts. The question's part has to come before it's needed.
  await expect.poll(() => Date.now() - loadedAt, { timeout: 60_000 }).toBeGreaterThan(3000);

  await page.context().setOffline(true);
  await startCard(page);
  await page.getByText('Your command wasn’t sent').waitFor();
  await page.context().setOffline(false);
  await page.getByText('No live connection').waitFor({ state: 'detached' });
  // Checked only after the live connection is back, when a command that had been kept would have
  // been sent.
  expect(await control('commands')).toEqual([]);
});

journey('the message that the demo lacks a feature is shown once, even after several taps', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Try the demo').click();
  const profile = page.getByTestId('user-profile-button');
  for (let times = 0; times < 3; times += 1) await profile.click();
  await page.getByRole('alert').getByText('This isn’t available in the demo.').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('alert').waitFor({ state: 'detached' });
  // Leaves time for a second message, in case the further taps had queued one.
  await page.waitForTimeout(300);
  expect(await page.getByRole('alert').count()).toBe(0);
});
