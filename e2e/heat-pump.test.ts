import { expect } from 'vitest';
import { closeTip, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('AW');

journey('a heat pump cools once that is really meant, and tells its faults', async ({ page, served, control }) => {
  const pump = await findAppliance(control, served.email, 'AW');
  await control('speed', { answerMs: 50 });
  await enterHome(page, served);
  await page.addLocatorHandler(page.getByTestId('tutorial'), () => closeTip(page), { noWaitAfter: true });
  // The list draws only what is in sight.
  await page.setViewportSize({ width: 390, height: 4400 });
  await page.getByTestId(`appliance-${pump}`).click();
  await page.setViewportSize({ width: 390, height: 844 });
  const mode = page.getByTestId('heat-pump-mode');

  // It heats, and it's cold outside.
  await control(`appliances/${pump}/status`, { machMode: '2' });
  await mode.getByText('Heating').waitFor();
  await mode.click();
  await page.getByText('Cools the rooms only').click();
  await page.getByRole('button', { name: 'Cool anyway' }).click();
  // The rooms' schedule for the winter would now be the aim of cooling.
  await page.getByRole('dialog').getByText('Cool nights: 18–20 °C').waitFor();
  const sent = page.waitForRequest((request) => request.url().includes('commands/send'));
  await page.getByTestId('confirm-mode').click();
  expect((await sent).postDataJSON()).toMatchObject({
    commandName: 'startProgram',
    parameters: { machMode: '1', onOffStatus: '1' },
  });
  await mode.getByText('Cooling').waitFor();

  await control(`appliances/${pump}/status`, { errors: '08' });
  await page.getByText('Compressor').waitFor();
  await control(`appliances/${pump}/status`, { errors: '00', onOffStatus: '0' });
  await page.getByRole('button', { name: 'Switch on' }).click();
  await mode.waitFor();
});
