/*
 * Checks plans that let an appliance start when energy is favourable, from saving them to the
 * command that the cloud sends or must not send. `planWash` leads to the page where a wash is
 * saved, and the first two journeys go on from there with a failing save and a failing withdrawal.
 * The third stores a plan directly in the cloud and then sets a holiday. Moving the cloud's clock
 * makes the planned starts come due.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { type Control, endFaults } from '../cloud/test/controlOf';
import { closeTip, enterHome, findAppliance, journey } from './journey';

const email = 'energy@kuv.example';

/** Up to the page that is to be saved. Returns the washer's MAC address. */
async function planWash(page: Page, served: Parameters<typeof enterHome>[1], control: Control) {
  const washer = await findAppliance(control, email, 'WD');
  // Playwright runs these handlers whenever such an overlay shows up before an action, so the
  // steps below needn't know when one appears. They have to be registered before home is entered.
  await page.addLocatorHandler(page.getByText('Skip', { exact: true }), (skip) => skip.click());
  await page.addLocatorHandler(page.getByTestId('tutorial'), () => closeTip(page), { noWaitAfter: true });
  // Until then a later start is chosen by the clock.
  await Promise.all([page.waitForResponse(/\/providers$/), enterHome(page, { ...served, email })]);
  await page.getByTestId(`appliance-${washer}`).click();
  await page.getByTestId('card-PROGRAMS.WM_WD.MIXED').click();
  await page.getByTestId('ScheduleBtn').click();
  await page.getByTestId('provider-Edison').click();
  await page.getByText('0.38 kWh').waitFor();
  return washer;
}

journey('an error is shown when saving a plan fails after its page was left', async ({ page, served, control }) => {
  await planWash(page, served, control);
  // Set only once the page is ready to be saved, so that the failure meets the save itself.
  await control('faults', { path: 'smartgrid/options', isChange: true, status: 500 });
  await page.getByTestId('save').click();
  await page.getByTestId('answer-start').click();
  // Leaves the page while the save is still to be answered, so the error has to appear without it.
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByText('Your energy plan wasn’t saved').waitFor();
  // Ends the fault, so that it isn't left behind for later requests.
  await endFaults(served.cloud);
});

journey(
  'a wash waits for solar energy, stays planned when the load is washed by hand or cancelling fails, and starts',
  async ({ page, served, control }) => {
    await control('speed', { answerMs: 50 });
    const washer = await planWash(page, served, control);
    await page.getByTestId('save').click();
    await page.getByTestId('answer-start').click();

    // Somebody washes the load at the machine itself.
    await page.getByTestId('withdraw-plan').waitFor();
    await page.getByText(/^(Today|Tomorrow) it starts by itself|between now and/).waitFor();
    // The machine reports a program that the app didn't start. The plan must outlive it, which the
    // next line checks by its text.
    await control(`appliances/${washer}/status`, { machMode: '2', prPhase: '2', prCode: '3', prPosition: '3' });
    await page.getByText('Your appliance will start again').waitFor();
    await control(`appliances/${washer}/status`, { machMode: '1', prPhase: '0' });

    await page.getByTestId('withdraw-plan').click();
    // Set after the plan was saved, so that it is the withdrawal that fails. The plan then has to
    // stay and offer to be withdrawn again.
    await control('faults', { path: 'smartgrid/options', isChange: true, status: 500 });
    await page.getByRole('button', { name: 'End the plan' }).click();
    await page.getByTestId('withdraw-again').waitFor();
    // The wash by hand was only reported as a status, so no command may exist before the clock
    // moves.
    expect(await control('commands')).toEqual([]);

    // 24 * 60 = 1440 minutes, a whole day, so the start is passed whether it was planned for today
    // or tomorrow.
    await control('clock', { minutes: 24 * 60 });
    expect(await control('commands')).toContainEqual(
      expect.objectContaining({
        answer: 'ACCEPTED',
        command: expect.objectContaining({ programName: 'PROGRAMS.WM_WD.MIXED' }),
      }),
    );
    await page.getByTestId('current-cycle').waitFor();
    await page.getByTestId('withdraw-again').waitFor({ state: 'detached' });
  },
);

journey('a holiday ends the energy plan that would cool the empty home', async ({ page, served, control }) => {
  const macAddress = await findAppliance(control, email, 'AC');
  // Signs in apart from the page, to get the headers with which the plan is stored without going
  // through the app.
  const { headers } = await control<{ headers: Record<string, string> }>('sessions', { email });
  // Covers every day from 00:00 to 23:59, so the plan would be due on each day of the holiday.
  const plan = {
    macAddress,
    applianceType: 'AC',
    provider: 'EDISON',
    toggleFeature: 'enable',
    programName: 'PROGRAMS.AC.IOT_COOL',
    startAfter: '00:00',
    startBefore: '23:59',
    scheduledCommand: {
      scheduledProgram: 'PROGRAMS.AC.IOT_COOL',
      frequency: 'daily',
      days: [0, 1, 2, 3, 4, 5, 6],
      timezoneOffset: new Date().getTimezoneOffset(),
    },
  };
  const kept = await fetch(`${served.cloud}/api/smartgrid/options/${macAddress}`, {
    method: 'PUT',
    headers: { ...headers, 'content-type': 'application/json' },
    body: JSON.stringify(plan),
  });
  // Without a stored plan, the absence of commands at the end would prove nothing.
  expect(kept.status).toBe(200);

  await page.addLocatorHandler(page.getByTestId('tutorial'), () => closeTip(page), { noWaitAfter: true });
  await enterHome(page, { ...served, email });
  await page.getByTestId('air-conditioners').click();
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.getByText('By your energy plan').waitFor();
  await page.getByTestId('MORE').last().click();
  await page.getByText('Holiday mode', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Save holiday' }).click();
  await page.getByTestId('answer-yes').click();
  await page.getByText('Your holiday is set.').waitFor();
  await page.getByText('By your energy plan').waitFor({ state: 'detached' });
  // 3 * 24 * 60 = 4320 minutes, in which a daily plan that was still alive would have come due
  // several times.
  await control('clock', { minutes: 3 * 24 * 60 });
  expect(await control('commands')).not.toContainEqual(expect.objectContaining({ macAddress }));
});
