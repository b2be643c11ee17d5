/*
 * Operates a kettle and a toaster and compares what is sent with what was set. The kettle is
 * refused, cut off from the network, started, stopped and started again from its program list,
 * with `control` deciding how it answers. `parametersSent` catches the request that a press
 * causes. The toaster's journey reads the cloud's record of commands instead, because there the
 * point is that nothing has been sent yet.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('KT', 'TO');

journey(
  'a kettle heats to its target, shows an error, and reminds of steeping tea',
  async ({ page, served, control }) => {
    const kettle = await findAppliance(control, served.email, 'KT');
    const parametersSent = async (press: () => Promise<void>) => {
      // The wait begins before the press and takes the next command sent, whichever appliance it
      // is for.
      const sent = page.waitForRequest((request) => request.url().includes('commands/send'));
      await press();
      return (await sent).postDataJSON().parameters;
    };
    const playStop = page.getByTestId('play-stop');
    await enterHome(page, served);
    await page.getByTestId(`appliance-${kettle}`).click();

    await page.getByTestId('goal').click();
    const wheel = page.getByRole('slider', { name: 'Temperature' });
    // Four steps down have to arrive at 80, the value expected in the command below. The number of
    // steps depends on where the wheel starts and how far one step goes.
    for (let step = 0; step < 4; step++) await wheel.press('ArrowDown');
    await page.getByRole('button', { name: 'Set goal' }).click();
    // Stays in force until `obeys` is set below. The command is still sent, so its parameters can
    // be checked although the kettle doesn't start.
    await control(`appliances/${kettle}/answers`, { answers: 'refuses' });
    expect(await parametersSent(() => playStop.click())).toMatchObject({ tempSel: 80 });
    await page.getByText('It didn’t start').waitFor();
    await page.getByRole('button', { name: 'Got it' }).click();
    // The whole browser context loses the network. The same press now has to blame the connection
    // and not the kettle.
    await page.context().setOffline(true);
    await playStop.click();
    await page.getByRole('dialog').getByText('Check your internet connection').waitFor();
    await page.getByRole('button', { name: 'Got it' }).click();
    await page.context().setOffline(false);

    await control(`appliances/${kettle}/answers`, { answers: 'obeys' });
    await playStop.click();
    await page.getByText('Your kettle is heating').waitFor();
    await page.getByRole('button', { name: 'Done' }).click();
    await playStop.click();
    // This choice has an effect further down: the second stop sends its command at once, without
    // the question.
    await page.getByText('Don’t show this again').click();
    // `toEqual` allows no further field, so a stop must not carry along the temperature or another
    // setting.
    expect(await parametersSent(() => page.getByRole('button', { name: 'Yes, stop' }).click())).toEqual({
      onOffStatus: '0',
    });
    await page.getByTestId('phase').getByText('Ready').waitFor();

    await page.getByTestId('KsdaProgramList').click();
    // A swipe presses this button behind the row. It only opens the program.
    const greenTea = page.locator('div', { has: page.getByRole('button', { name: 'Start' }), hasText: 'Green tea' });
    // The locator also fits the elements around the row, as they contain the same text and button.
    // Outer elements come first in the document, so `last` is the innermost. The key reaches the
    // button without a click on the row in front of it.
    await greenTea.last().getByRole('button', { name: 'Start' }).press('Enter');
    await page.getByTestId('setting-keepWarmTime').waitFor();
    await page.getByTestId('Start').click();
    await page.getByText('Your kettle is heating').waitFor();
    await page.getByRole('button', { name: 'Done' }).click();
    expect(await parametersSent(() => playStop.click())).toEqual({ onOffStatus: '0' });

    await page.getByTestId('Recipes').click();
    await page.getByText('Ginger and lemon tea').first().click();
    await page.getByRole('button', { name: 'Start timer' }).click();
    const reminder = page.getByTestId('infusion-reminder');
    // One stands below the recipe, the other above the dashboard's bar.
    await reminder.nth(1).waitFor();
    await page.goBack();
    // With the second one gone, the locator fits a single reminder again. The click below needs
    // that, as Playwright refuses an ambiguous one.
    await reminder.nth(1).waitFor({ state: 'detached' });
    await reminder.click();
    await page.getByTestId('cancel-timer').click();
    await page.getByText('Ginger and lemon tea').first().waitFor();
    await reminder.waitFor({ state: 'detached' });
  },
);

journey('a toaster’s earlier program asks for the food before it heats again', async ({ page, served, control }) => {
  const toaster = await findAppliance(control, served.email, 'TO');
  await enterHome(page, served);
  await page.getByTestId(`appliance-${toaster}`).click();
  await page.getByTestId('history').click();
  await page.getByText('Bagel').filter({ visible: true }).click();
  await page.getByTestId('Start').click();
  await page.getByText('Put the food in and close the appliance').waitFor();
  // Read once the request for the food is shown, so the first “Start” has had its effect. The
  // filter leaves out commands to other appliances.
  const sent = await control<{ macAddress: string }[]>('commands');
  expect(sent.filter(({ macAddress }) => macAddress === toaster)).toEqual([]);
  // The last “Start” in the document is the one that really heats; the first merely led to this
  // question.
  await page.getByRole('button', { name: 'Start' }).last().click();
  await page.getByTestId('phase').getByText('Heating').waitFor();
});
