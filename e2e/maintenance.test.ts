/*
 * Resets a maintenance counter, then starts a check-up that has become due and lets it finish.
 * Counters are set from outside through control, and the maintenance page has to follow them. It's
 * opened from the dashboard's "More" tab, once before the check-up and once after.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, journey } from './journey';

/**
 * Used in place of the served address, with the same password.
 */
const single = 'single@kuv.example';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openFromMore(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'More' }).click();
  // The dashboard below has a row of the same name.
  await page.getByRole('dialog').getByText(entry, { exact: true }).click();
}

journey('a counter is reset, and a check-up that is due runs on an empty drum', async ({ page, served, control }) => {
  const washer = await findAppliance(control, single, 'WD');
  await control('speed', { answerMs: 100 });
  // The page shows what is left of 40: 40 - 39 gives 1/40, and the reset brings back 40/40.
  await control(`appliances/${washer}/counters`, { drawerCleaning: 39 });
  await enterHome(page, { ...served, email: single });
  await page.getByTestId(`appliance-${washer}`).click();
  await openFromMore(page, 'Maintenance');

  const drawer = page.getByTestId('care-drawerCleaning');
  await drawer.getByText('1/40').waitFor();
  await drawer.getByRole('button', { name: 'Reset counter' }).click();
  await press(page, 'Confirm');
  await drawer.getByText('40/40').waitFor();

  await control(`appliances/${washer}/counters`, { checkUpCounter: 100 });
  await page.getByRole('button', { name: /later/i }).click();
  await page.getByText('A check-up is due').waitFor();

  await press(page, 'Start check-up');
  // Declining must send nothing. The check below expects a single command, so one sent here would
  // make it fail.
  await press(page, 'Not now');
  await press(page, 'Start check-up');
  await press(page, 'It’s empty, start');
  await page.getByTestId('phase').waitFor();
  const sent = () => control<{ command: { programName: string } }[]>('commands');
  await expect.poll(sent).toMatchObject([{ command: { programName: 'PROGRAMS.WM_WD.CHECKUP' } }]);

  // Sped up only after the start has been seen, so that the check-up is over when the page is
  // opened again.
  await control('speed', { factor: 600 });
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).first().click();
  await openFromMore(page, 'Maintenance');
  await page.getByText('Last check-up: Today').waitFor();
  await page.getByText('A check-up is due').waitFor({ state: 'detached' });
});
