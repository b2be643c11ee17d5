import { expect } from 'vitest';
import { closeTip, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('AW');

journey('a heat pump cools once that is really meant, and tells its faults', async ({ page, served, control }) => {
  const pump = await findAppliance(control, served.email, 'AW');
  await control('speed', { answerMs: 50 });
  await page.clock.install();
  await enterHome(page, served);
  await page.addLocatorHandler(page.getByTestId('tutorial'), () => closeTip(page), { noWaitAfter: true });
  // The list draws only what is in sight.
  await page.setViewportSize({ width: 390, height: 4400 });
  await page.getByTestId(`appliance-${pump}`).click();
  await page.setViewportSize({ width: 390, height: 844 });
  const mode = page.getByTestId('heat-pump-mode');

  // Its water is still sterilised every week once the mode heats it again.
  await control(`appliances/${pump}/status`, { machMode: '8', dhwPriorityStatus: '1', sterilizationMode: '1' });
  await mode.getByText('Heating and hot water').waitFor();
  await mode.click();
  await page.getByText('Heats the rooms only').click();
  const changed = page.waitForRequest((request) => request.url().includes('commands/send'));
  await page.getByTestId('confirm-mode').click();
  expect((await changed).postDataJSON()).not.toHaveProperty('parameters.sterilizationMode');
  await mode.getByText('Heating', { exact: true }).waitFor();

  // It's cold outside.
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

  const fault = page.getByText('Compressor');
  const errorLog = '**/error-log/*';
  const told = page.waitForResponse(errorLog);
  await control(`appliances/${pump}/status`, { errors: '08' });
  await fault.waitFor();
  // The service still names it once the heat pump doesn't.
  const json = await (await told).json();
  await page.route(errorLog, async (route) => route.fulfill({ response: await route.fetch(), json }));
  const late = page.waitForResponse(errorLog);
  await control(`appliances/${pump}/status`, { errors: '00' });
  await late;
  await page.unroute(errorLog);
  // Just into the next minute: the clock would also end a request under way.
  await page.clock.runFor(61_000 - (Date.now() % 60_000));
  await fault.waitFor({ state: 'hidden' });

  await control(`appliances/${pump}/status`, { onOffStatus: '0' });
  await page.getByRole('button', { name: 'Switch on' }).click();
  await mode.waitFor();
});
