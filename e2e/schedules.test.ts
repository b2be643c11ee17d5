/*
 * Plans daily programs for a water heater, moves the cloud's clock on by a day and checks that the
 * program ran. `choose` works through one drawer of the form, and `planEveryDay` joins three of
 * them and saves. There are two clocks: the page's is fixed, and the cloud's is moved through
 * `control`.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, journey } from './journey';

/**
 * This account takes the place of `served.email` in the journey, both for finding the heater and
 * for signing in.
 */
const email = 'home@kuv.example';

async function choose(page: Page, step: string, choice?: string) {
  await page.getByTestId(step).click();
  // Without a `choice` the drawer is confirmed as it opened, which accepts the value it proposes.
  // The time is taken that way.
  if (choice) await page.getByRole('radio', { name: choice }).click();
  await page.getByTestId('confirm-option').click();
  await page.getByTestId('confirm-option').waitFor({ state: 'detached' });
}

async function planEveryDay(page: Page, program: string) {
  await page.getByTestId('add-schedule').click();
  await choose(page, 'Program', program);
  await choose(page, 'Repeat', 'Every day');
  await choose(page, 'Time');
  await page.getByTestId('save').click();
}

journey('a water heater gets a schedule, which the cloud runs', async ({ page, served, control }) => {
  const heater = await findAppliance(control, email, 'WH');
  await control('speed', { answerMs: 50 });
  // Both forms propose the present minute.
  await page.clock.setFixedTime(Date.now() - 120_000);
  // The handler presses “Skip” when it turns up before an action, so its moment needn't be known.
  await page.addLocatorHandler(page.getByText('Skip', { exact: true }), (skip) => skip.click());
  await enterHome(page, { ...served, email });
  await page.getByTestId(`appliance-${heater}`).click();
  await page.getByRole('tab', { name: 'Schedules' }).click();

  await control('faults', { path: 'schedule/program', isChange: true, status: 500 });
  await planEveryDay(page, 'Hygiene');
  await page.getByText('That didn’t work').waitFor();
  // Saving again without filling anything in works only if the form has kept its entries after the
  // error.
  await page.getByTestId('save').click();
  const planned = page.getByTestId('schedule').filter({ hasText: 'Hygiene' });
  await planned.waitFor();
  await page.getByText('Schedule saved: Hygiene').waitFor();

  // The page's time is fixed, so this form proposes the same minute as the first one, and the two
  // clash.
  await planEveryDay(page, 'Eco');
  await page.getByText('Two schedules at the same time').waitFor();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByText('Two schedules at the same time').waitFor({ state: 'detached' });
  // While the page's clock stands still, the toast about the first one stays, with a button of the same name.
  await page.getByRole('button', { name: 'Close' }).first().click();
  await page.getByRole('button', { name: 'Yes, leave' }).click();

  // 24 * 60 is 1440 minutes, a full day, in which a daily schedule comes due once.
  await control('clock', { minutes: 24 * 60 });
  const commands = await control<{ macAddress: string }[]>('commands');
  // For a list, `toMatchObject` also compares the length. One command means that Hygiene ran once
  // and that Eco, whose form was left, didn't run.
  expect(commands.filter(({ macAddress }) => macAddress === heater)).toMatchObject([
    { answer: 'ACCEPTED', command: { programName: 'PROGRAMS.WH.BPS' } },
  ]);

  await planned.click();
  await page.getByRole('button', { name: 'Delete schedule' }).click();
  await page.getByTestId('confirm-delete').click();
  await page.getByTestId('add-schedule').waitFor();
  expect(await planned.count()).toBe(0);
});
