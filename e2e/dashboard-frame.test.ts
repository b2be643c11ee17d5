/*
 * Walks through the frame around a dashboard: its tabs, the More menu, the change to another
 * appliance, and the power button in the bar. The washer-dryer serves for the tabs and the menu,
 * the water heater for the power, whose commands are read back through `control`.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD', 'WH');

journey('a dashboard has tabs, a menu, a switch, and a way to others', async ({ page, served, control }) => {
  const selected = () => page.getByTestId('tab-bar').getByRole('tab', { selected: true }).textContent();
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WD')}`).click();

  // A tab keeps its state while another is open.
  const favourite = page.getByTestId('card-PROGRAMS.WM_WD.IOT_WASH_GYM_FIT');
  await page.getByText('Favourites', { exact: true }).click();
  await favourite.waitFor();
  await page.getByTestId('Discover').click();
  await favourite.waitFor({ state: 'hidden' });
  await page.getByTestId('GoToApplianceBtn').click();
  // The favourites are open again without having been chosen a second time.
  await favourite.waitFor();

  await page.getByTestId('Discover').click();
  await page.getByTestId('MORE').click();
  await page.getByTestId('more-Support').click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect.poll(selected).toBe('Discover');

  await page.getByTestId('change-appliance').click();
  await page.getByRole('radio', { name: 'Water heater Tresk', exact: true }).click();
  const power = page.getByTestId('ACTION_BUTTON');
  await power.getByText('ON').waitFor();
  // Discover was open before the change, but another appliance starts on its own first tab.
  expect(await selected()).toBe('Appliance');
  await power.click();
  // Before a command has arrived, `at(-1)` gives undefined, which doesn't match, so the polling
  // goes on.
  await expect
    .poll(async () => (await control<{ command: { parameters: object } }[]>('commands')).at(-1)?.command.parameters)
    .toEqual({ onOffStatus: '0' });
  await power.getByText('OFF').waitFor();

  // A refused command is reported on every tab with the switch.
  await control(`appliances/${await findAppliance(control, served.email, 'WH')}/answers`, { answers: 'refuses' });
  await page.getByTestId('Help').click();
  // The button may still be busy with the last command, and a press could then be lost.
  await expect.poll(() => power.getAttribute('aria-busy')).not.toBe('true');
  await power.click();
  await page.getByRole('alert').getByText('This can’t be done now').waitFor();
  // After the refusal, the switch has to show the state that the heater is really in.
  await power.getByText('OFF').waitFor();

  await page.getByTestId('back').click();
  await page.getByTestId('tab-bar').waitFor({ state: 'detached' });
});
