/*
 * Follows one tank through two matters: a temperature change that has to end a solar scenario
 * first, and a weekly schedule that is made, used and edited. The scenario is simulated by
 * answering the page's reads itself, while changes go on to the cloud, where a fault makes the
 * first one fail. The steps build on each other: the temperature goes from 48 to 49 °C and back,
 * and the schedule edited at the end is the one put to use before.
 */
import { expect } from 'vitest';
import { enterHome, journey } from './journey';

const email = 'energy@kuv.example';

journey('a tank ends its solar scenario, and follows a new schedule', async ({ page, served, control }) => {
  const { macAddress } = await control<{ macAddress: string }>('appliances', { email, model: 'AW-tank' });
  await control('speed', { answerMs: 50 });
  // Has to stand before the home is entered, so that the first read already tells of an active
  // scenario. It also keeps saying so after the scenario was ended, which is why the end is
  // checked by its request.
  await page.route(`**/rules-engine/**/user-preset/${macAddress}`, (route) =>
    route.request().method() === 'GET' ? route.fulfill({ json: { result: { isActive: true } } }) : route.continue(),
  );
  await enterHome(page, { ...served, email });
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();

  const warmer = page.getByRole('button', { name: 'Increase: Target temperature' });
  await warmer.click();
  // Cancelling must leave the temperature at 48 °C, which the next step looks for.
  await page.getByRole('button', { name: 'Cancel' }).click();
  // The schedule's next slot may have the same temperature.
  await page.getByText('48 °C', { exact: true }).first().waitFor();
  await warmer.click();
  await control('faults', { path: 'rules-engine', isChange: true, status: 500 });
  await page.getByTestId('end-scenario').click();
  const failure = page.getByText('Not confirmed');
  await failure.waitFor();

  // It succeeds on the next page, and then this one doesn't tell the failure any more.
  await page.getByTestId('water-options').click();
  await page.getByText('Plans', { exact: true }).waitFor();
  await warmer.click();
  // The wait begins before the click, or the request could be gone before anybody listens.
  const ended = page.waitForRequest((request) => request.method() !== 'GET' && request.url().includes('rules-engine'));
  await page.getByTestId('end-scenario').click();
  expect((await ended).postDataJSON()).toMatchObject({ applianceType: 'AW', isActive: false });
  await page.goBack();
  // The tab with the options has it too.
  const confirmed = (temperature: string) =>
    page.locator('[aria-live=polite]:not([aria-busy=true])').getByText(temperature, { exact: true }).first();
  await confirmed('49 °C').waitFor();
  // `count` doesn't wait, so it comes after the confirmed temperature has appeared.
  expect(await failure.count()).toBe(0);
  // Nor when somebody sets the old temperature at the tank.
  await control(`appliances/${macAddress}/status`, { tempSelDhw: '48' });
  await confirmed('48 °C').waitFor();
  expect(await failure.count()).toBe(0);

  await page.getByTestId('water-options').click();
  await page.getByText('Plans', { exact: true }).waitFor();
  await page.getByText('Hot-water schedule').last().click();
  await page.getByTestId('add-schedule').click();
  await page.getByTestId('name').click();
  await page.getByTestId('name-field').fill('Long evenings');
  await page.getByTestId('confirm-name').click();
  await page.getByText('Add time slot').click();
  await page.getByTestId('confirm-option').click();
  await page.getByTestId('save').click();
  // A locator is looked up anew at each use, so this one still finds the schedule after the page
  // has changed.
  const week = page.getByRole('radio', { name: /Long evenings/ });
  await week.click();
  await page.getByTestId('use-schedule').click();
  await week.filter({ hasText: 'Running' }).waitFor();
  // The mark has to move: the schedule that ran before must lose it.
  await expect.poll(() => page.getByRole('radio').filter({ hasText: 'Running' }).count()).toBe(1);

  // Changing it doesn't stop it.
  await page.getByRole('link', { name: 'More information' }).last().click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByRole('button', { name: /Remove 05:00/ }).click();
  await page.getByText('Add time slot').click();
  await page.getByRole('button', { name: 'Increase: Temperature' }).click();
  await page.getByTestId('confirm-option').click();
  await page.getByTestId('save').click();
  // One step up leads to 49 °C, so the new slot was offered with 48 °C.
  await page.getByText('49 °C', { exact: true }).last().waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await week.filter({ hasText: 'Running' }).waitFor();
});
