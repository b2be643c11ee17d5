/*
 * Takes a group of air conditioners through its whole life in one browser page: made from two
 * units, started, adjusted, scheduled, disturbed by an error, reduced and deleted. The steps build
 * on each other, so they can't be reordered freely; the commands recorded at the first start, for
 * example, later supply the address of a member. `control` changes what lies outside the page,
 * such as a status, the clock or the next reply, and the page has to follow.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { closeTip, enterHome, inHomeWith, journey } from './journey';

inHomeWith('AC', 'WD');

const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();

journey(
  'a group is controlled together, starts on schedule, loses a unit and is deleted',
  async ({ page, served, control }) => {
    // One entry for each request, which in turn holds a command for each unit.
    const sent: { macAddress: string; parameters: Record<string, string> }[][] = [];
    // Attached before the home is opened, so that no request is missed.
    page.on('request', (request) => {
      if (request.method() === 'POST' && request.url().endsWith('/send-commands'))
        sent.push(request.postDataJSON().commands);
    });
    const confirm = () => page.getByTestId('confirm-option').last().click();
    await enterHome(page, served);
    await page.setViewportSize({ width: 390, height: 4400 });
    await page.getByTestId('air-conditioners').click();
    await page.setViewportSize({ width: 390, height: 844 });
    await shown(page, 'GROUPS').click();
    await closeTip(page);

    await page.getByTestId('new-group').click();
    await page.getByRole('checkbox', { name: /Living room/ }).click();
    await page.getByRole('checkbox', { name: /Schlafzimmer/ }).click();
    await page.getByTestId('save').click();
    await shown(page, 'Group 2').waitFor();
    await shown(page, '2 groups').waitFor();
    await shown(page, 'Group 2').click();
    await closeTip(page);

    await shown(page, 'Programs').click();
    await closeTip(page);
    await page.getByTestId('program-PROGRAMS.AC.IOT_HEAT').click();
    await closeTip(page);
    await page.getByTestId('start').click();
    await shown(page, '2 units working in the group').waitFor();
    await page.getByRole('button', { name: 'Plus' }).click({ clickCount: 2 });
    await page.getByTestId('program-card').getByText('23 °C').waitFor();
    // The first request is the start, which slice drops. Two quick presses must then have made a
    // single request, with the final 23 for both units.
    expect(sent.slice(1).map((commands) => commands.map(({ parameters }) => parameters))).toEqual([
      [{ tempSel: '23' }, { tempSel: '23' }],
    ]);
    await page.getByTestId('ACTION_BUTTON').click();
    // The units are off before the schedule is made, so the later "Cooling" comes from the
    // schedule and not from the start above, which was for heating.
    await shown(page, '2 units off').waitFor();

    await page.getByTestId('Schedule').click();
    await closeTip(page);
    await page.getByTestId('add-schedule').click();
    await page.getByTestId('Program').click();
    await page.getByRole('radio', { name: /^Cool/ }).click();
    await confirm();
    await page.getByTestId('Repeat').click();
    await page.getByRole('radio', { name: 'Daily' }).click();
    await confirm();
    await page.getByTestId('Time').click();
    // Accepts the time that is offered, which has to lie within the hour that the clock is moved
    // on below.
    await confirm();
    await page.getByTestId('save').click();
    await page.getByTestId('schedule').waitFor();
    await shown(page, 'Appliance').click();
    await page.getByTestId('phase').getByText('Scheduled').waitFor();
    await control('clock', { minutes: 60 });
    await page.getByTestId('phase').getByText('Cooling').waitFor();

    // The first unit that the group's start was sent to.
    const member = `appliances/${sent[0]?.[0]?.macAddress}/status`;
    // An error in one member is enough for the group's subtitle to lead to troubleshooting.
    await control(member, { errors: '01' });
    await page.getByRole('button', { name: 'Close' }).last().click();
    await page.getByRole('link').getByTestId('group-subtitle').click();
    await shown(page, 'Troubleshooting').waitFor();
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();
    await page.getByRole('heading', { name: 'Group 2' }).waitFor();
    // Cleared again, so that the rest runs with a group in order.
    await control(member, { errors: '00' });

    await shown(page, 'More').click();
    await shown(page, 'Edit group').click();
    // Makes a change to a group fail with 500, which the first round of the loop runs into.
    await control('faults', { path: 'appliance-group/', isChange: true, status: 500 });
    // Both rounds press the same buttons: the first has to end in an alert, the second in success.
    // The second also needs the unit to be still listed after the failure.
    for (const outcome of [page.getByRole('alert'), shown(page, 'The unit has left the group.')]) {
      // In the second round this shows that the failed removal wasn't announced as done.
      expect(await page.getByText('The unit has left the group.').count()).toBe(0);
      await page.getByRole('button', { name: 'Take out Schlafzimmer' }).click();
      await shown(page, 'Remove').click();
      await outcome.first().waitFor();
    }
    await page.getByTestId('delete-group').click();
    await shown(page, 'Yes, delete').click();
    await shown(page, 'Group 2 was deleted.').waitFor();
    await page.getByRole('heading', { name: 'Whole flat' }).waitFor();
  },
);
