/*
 * Takes one oven program through its whole life in the browser: found by search, delayed, set,
 * started and changed while it runs. The helpers open a setting's drawer, act in it and wait until
 * it has closed. What was chosen on the way is checked at the end, in the two commands that the
 * cloud received.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('OV');

/**
 * The same text can stand in several places, so hidden matches are dropped and the last visible
 * one is taken.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();

/**
 * Waiting for the button to hide keeps the next press from landing in a drawer that is still
 * closing.
 */
async function inDrawer(page: Page, parameter: string, act: () => Promise<void>) {
  await page.getByTestId(`setting-${parameter}`).last().click();
  await act();
  await page.getByTestId('confirm-option').click();
  await page.getByTestId('confirm-option').waitFor({ state: 'hidden' });
}

/**
 * Returns a function, so the key is pressed when `inDrawer` calls it, after the drawer was opened.
 */
const turnUp = (page: Page, wheel: string) => () => page.getByRole('slider', { name: wheel }).press('ArrowUp');

journey('an oven program is found, set and started, and changed while it cooks', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'OV')}`).click();
  await shown(page, 'See all').click();
  await page.getByTestId('inputBar').fill('sears');
  // A swipe presses this button behind the row. It alone heats nothing.
  await page.getByRole('button', { name: 'Start', exact: true }).last().press('Enter');
  await page.getByText('Start Roast meat?').waitFor();
  await shown(page, 'Cancel').click();
  await shown(page, 'Roast meat').click();

  await page.getByTestId('Schedule').click();
  const hours = page.getByRole('slider', { name: 'Hour' });
  const warning = page.getByText('Raw meat, fish, eggs and milk go bad while they wait.');
  await hours.waitFor();
  expect(await warning.count()).toBe(0);
  // The wheel begins at the next half hour. An hour that is over counts for tomorrow.
  const key = new Date(Date.now() + 30 * 60_000).getHours() < 12 ? 'ArrowUp' : 'ArrowDown';
  // Both directions lead to a start hours away without passing midnight. At 9:00 the wheel goes
  // from 9 up to 12. At 20:00 it goes from 20 down to 17, which is over and so means tomorrow.
  for (let hour = 0; hour < 3; hour++) await hours.press(key);
  await warning.waitFor();
  await page.goBack();

  await inDrawer(page, 'prTime', turnUp(page, 'Hours'));
  await inDrawer(page, 'tempSelEmployedProbe1', () => shown(page, 'With probe').click());
  await shown(page, 'On, 74 °C').waitFor();
  await page.getByTestId('Schedule').click();
  await shown(page, 'Yes, I have').click();
  await hours.waitFor();
  // The wheel was awaited first, so a count of zero can't come from a page that hasn't opened yet.
  expect(await page.getByText(/^(Ready: |End at$|Duration: \d)/).count(), 'The core ends it').toBe(0);
  await page.goBack();
  await page.getByTestId('setting-preheatStatus').click();
  await page.getByTestId('Start').click();
  await shown(page, 'Yes, I have').click();

  await shown(page, 'Running').waitFor();
  await page.getByTestId('change-program').click();
  await inDrawer(page, 'tempSel', turnUp(page, 'Temperature'));
  await page.getByTestId('Start').click();

  const probe = { tempSelEmployedProbe1: '74', idEmployedProbe1: '7' };
  // The array must match in length too, so the cancelled quick start and the two visits to
  // Schedule sent nothing. One step of the temperature wheel is 5 °C, from 190 to 195.
  await expect
    .poll(() => control('commands'), { timeout: 15_000 })
    .toMatchObject([
      { answer: 'ACCEPTED', command: { parameters: { tempSel: '190', prTime: '189', preheatStatus: '0', ...probe } } },
      { answer: 'ACCEPTED', command: { commandName: 'setParameters', parameters: { tempSel: '195' } } },
    ]);
});
