/*
 * Drives two journeys through one household's account: heater settings first, solar energy second.
 * Both look up the appliances through `control`, slow the answers down to 50 ms, enter the home
 * and then work on the page alone. What the app sent is read back from the recorded commands, and
 * what the inverter measures is fed in as a status. The order matters within a journey, as the
 * expected lists of commands grow with the steps before them.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, journey } from './journey';

const email = 'energy@kuv.example';

interface Received {
  macAddress: string;
  command: { parameters: object };
}

journey(
  'a water heater’s mode and temperature, and what the sun does for the other one',
  async ({ page, served, control }) => {
    const heater = await findAppliance(control, email, 'WH');
    const heatPump = await findAppliance(control, email, 'HW');
    const inverter = await findAppliance(control, email, 'IN');
    // The three appliances are looked up before this model joins the account, so `heatPump` can't
    // be the new one.
    await control('appliances', { email, model: 'HW-r4' });
    await control('speed', { answerMs: 50 });
    // Playwright calls the handler whenever its element is in the way of a step. A tip may thus
    // turn up at any point, or not at all, without the journey waiting for it.
    await page.addLocatorHandler(page.getByText('Skip', { exact: true }), (skip) => skip.click());
    // Whether the week’s hygiene mode is due depends on the household’s past.
    await page.addLocatorHandler(page.getByTestId('answer-keep'), (keep) => keep.click());
    await enterHome(page, { ...served, email });

    await page.getByTestId(`appliance-${heater}`).click();
    await page.getByText('Available hot water').waitFor();
    await page.getByTestId('heater-mode').click();
    await page.getByRole('radio', { name: 'Eco' }).click();
    await page.getByRole('button', { name: 'Decrease: Temperature' }).click();
    await page.getByTestId('confirm-mode').click();
    await page.getByTestId('heater-mode').filter({ hasText: 'Eco' }).waitFor();
    // The browser's language is American English, which doesn't tell the unit.
    await page.getByText('49 °C', { exact: true }).waitFor();
    // An array in `toMatchObject` has to match in length too, so the new mode and the lower
    // temperature must have gone out as one single command. The numbers travel as strings: 49 °C
    // is `'49'`.
    await expect
      .poll(() => control('commands'))
      .toMatchObject([
        {
          macAddress: heater,
          command: { programName: 'PROGRAMS.WH.ECO', parameters: { machMode: '1', tempSel: '49' } },
        },
      ]);

    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByTestId(`appliance-${heatPump}`).click();
    await page.getByTestId('energy-sources').filter({ hasText: 'Heat pump' }).waitFor();
    await page.getByTestId('smart-energy').filter({ hasText: 'Waiting for the sun' }).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByTestId(`appliance-${inverter}`).click();
    await page.getByTestId('Smart energy').click();
    await page.getByTestId('add-scenario').click();
    await page.getByRole('radio', { name: 'Heat-pump water heater' }).click();
    await page.getByTestId('confirm-option').click();
    await page.getByText('Switch it on to heat your water with energy from your own roof.').waitFor();
    await page.getByTestId('scenario-switch').click();
    // The switch has to show its new state, as a click alone doesn't prove that the scenario was
    // switched on.
    await page.getByRole('switch', { checked: true }).waitFor();
  },
);

journey('a heat pump heats at its own times, and the panels’ energy is followed', async ({ page, served, control }) => {
  const heater = await findAppliance(control, email, 'HW');
  const inverter = await findAppliance(control, email, 'IN');
  await control('speed', { answerMs: 50 });
  await page.addLocatorHandler(page.getByText('Skip', { exact: true }), (skip) => skip.click());
  await enterHome(page, { ...served, email });

  await page.getByTestId(`appliance-${heater}`).click();
  await page.getByTestId('heater-mode').click();
  await page.getByTestId('selected-mode').click();
  await page.getByRole('radio', { name: 'Eco' }).click();
  await page.getByTestId('confirm-option').click();
  await page.getByText('Add time slot').click();
  await page.getByTestId('confirm-option').click();
  await page.getByText('16:00 – 20:00').waitFor();
  await page.getByTestId('save').click();
  await page.getByTestId('heater-mode').filter({ hasText: 'Eco' }).waitFor();
  // The added slot is expected in the second pair of Eco times.
  const parameters = { opp1EcoStartTime2: '16:00', opp1EcoEndTime2: '20:00' };
  // Leaves out commands to other appliances and those without Eco times, so that the lists below
  // count just the saved schedules.
  const received = async () =>
    (await control<Received[]>('commands')).filter(
      ({ macAddress, command }) => macAddress === heater && 'opp1EcoStartTime2' in command.parameters,
    );
  const eco = { command: { programName: 'PROGRAMS.HW.ECO', parameters } };
  // Exactly one command so far. It stays the first entry of the list when the second one is
  // awaited.
  await expect.poll(received).toMatchObject([eco]);

  // The heater would keep times that it isn't sent, and heat with energy from the grid.
  await page.getByTestId('heater-mode').click();
  await page.getByRole('radio', { name: 'With solar energy' }).click();
  await page.getByText('16:00 – 20:00').waitFor();
  await page.getByTestId('save').click();
  // Saving the solar mode has to send the same times again, although nobody touched them. The
  // longer timeout leaves up to 15 seconds for the second command.
  await expect.poll(received, { timeout: 15_000 }).toMatchObject([eco, { command: { parameters } }]);

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId(`appliance-${inverter}`).click();
  // The three phases add up to −900. A negative sum is expected as a flow out to the grid, and the
  // page shows it without the sign, as 900 W, while the panels' 2400 count as a flow in.
  const noon = { pvInput1Power: '2400', gridPhase1Power: '-900', gridPhase2Power: '0', gridPhase3Power: '0' };
  await control(`appliances/${inverter}/status`, noon);
  await page.getByTestId('flow-SOLAR_ENERGY-in').waitFor();
  await page.getByTestId('flow-GRID-out').waitFor();
  await page.getByTestId('node-GRID').click();
  await page.getByText('Sent to the grid').first().waitFor();
  await page.getByText('900 W', { exact: true }).first().waitFor();
});
