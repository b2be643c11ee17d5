/*
 * Follows the drink timer from its questions to its end. The first journey starts it from a
 * widget, loads the app again and lets the time run out, which depends on the end date being kept
 * in local storage. The second starts it from a refrigerator, is interrupted by a washer's notice
 * halfway, and checks that the timer is still stored for the refrigerator.
 */
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey, visitWasher } from './journey';

inHomeWith('REF');

journey('a drink timer from the widget still notifies after a restart', async ({ page, served }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  // The button's test id carries the name of the question, so this fails if the app is at another
  // question than expected.
  async function answer(field: string, name: RegExp) {
    await page.getByRole('radio', { name }).click();
    await page.getByTestId(`next-${field}`).click();
  }
  await enterHome(page, served);
  await page.getByText('See all').first().click();
  await page.getByTestId('other-widget-HUBS.WIDGET.SMART_DRINK').click();
  await press('Activate');
  await press('Open widget');

  await answer('technology', /^Total no frost/);
  await answer('type', /^Beer/);
  await answer('container', /^Can/);
  await answer('capacity', /^330/);
  await answer('temperature', /^7/);
  await page.getByTestId('drink-timer').getByText('28', { exact: true }).waitFor();
  await press('Start timer');
  await page.getByText('Your drinks').waitFor();
  await page.getByText('Keep the app open, so that we can tell you when your drink is cold.').waitFor();
  // Loading the page again drops whatever is only in memory, so the timer has to be in storage
  // first.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('timerEndDate');

  await page.goto('/');
  await page.getByText('See all').first().click();
  await page.getByTestId('other-widget-HUBS.WIDGET.SMART_DRINK').click();
  // Reached without activating the widget or answering again, so both have been restored.
  await page.getByText('Your drinks').waitFor();
  // A can that freezes may burst, so its timer isn't removed by one tap.
  await page
    .getByRole('button', { name: /^Remove/ })
    .first()
    .click();
  // Cancelling has to keep the timer, or the notice awaited below could not come.
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  // Half an hour later on a phone that has slept: the clock has advanced, but no timer has fired.
  await page.evaluate(() => {
    // The real function is taken out first, so the replacement doesn't call itself. Thirty minutes
    // lie beyond the 28 that the timer was set to.
    const { now } = Date;
    Date.now = () => now() + 30 * 60_000;
  });
  await page.getByRole('dialog').getByText('Beer, 330 ml').waitFor();
  await press('Got it');
  await page.getByText('Nothing is chilling').waitFor();
});

journey("a refrigerator's drink timer stays its own after a notice", async ({ page, served, control }) => {
  const own = await findAppliance(control, served.email, 'REF');
  const washer = await control<{ macAddress: string }>('appliances', { email: served.email, model: 'WD-kormelPro' });
  await enterHome(page, served);
  await connected(control);
  await page.getByTestId(`appliance-${own}`).click();
  await page.getByText('Features', { exact: true }).click();
  await page.getByTestId('wheel-smart_drink').click();
  await page.getByRole('radio', { name: /^Beer/ }).click();
  await page.getByTestId('next-type').click();
  await page.getByRole('radio', { name: /^Can/ }).click();

  // Comes between choosing the can and going on, so the flow has to keep both its refrigerator and
  // an answer that isn't confirmed yet.
  await visitWasher(page, control, washer.macAddress);

  await page.getByTestId('next-container').click();
  await page.getByRole('radio', { name: /^330/ }).click();
  await page.getByTestId('next-capacity').click();
  await page.getByRole('radio', { name: /^7/ }).click();
  await page.getByTestId('next-temperature').click();
  await page.getByRole('button', { name: 'Start timer' }).click();
  // The state is stored as JSON inside JSON, so escaped quotes may stand between key and value, as
  // in activeApplianceId\":\"02-4b. \W+ spans them, however many there are.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(localStorage)))
    .toMatch(new RegExp(`activeApplianceId\\W+${own}`));
});
