/*
 * Plays a person with an oven or a microwave in a browser page and checks what reaches the cloud.
 * Each journey gets a page, the served app with its account, and `control`, which makes the cloud
 * misbehave, adds appliances and returns the commands received so far. The page shows what the
 * person is told, and the list of commands shows what the appliance was really asked to do. The
 * waits between steps matter, because they pin down which state the app was in when a button was
 * pressed.
 */
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey, startCard } from './journey';

inHomeWith('OV');

// The silent answers have to be in force before the change is sent, and lifted before the stop, or
// the stop wouldn't meet an unconfirmed change.
journey(
  'an oven repeats its last program, is watched as it heats, and is stopped',
  async ({ page, served, control }) => {
    const oven = await findAppliance(control, served.email, 'OV');
    await enterHome(page, served);
    await page.getByTestId(`appliance-${oven}`).click();
    await startCard(page);

    await page.getByText('Heating to 170 °C').waitFor();
    // The parts stand in separate elements, so `\s` accepts line breaks as well as ordinary and
    // non-breaking spaces.
    expect(await page.getByTestId('running-program').innerText()).toMatch(/Fan\s+170\s°C\s+40m/);

    // It can be stopped although it hasn't confirmed the last change.
    await control(`appliances/${oven}/answers`, { answers: 'silent' });
    await page.getByTestId('change-program').click();
    await page.getByTestId('Start').click();
    // The start is the first command and the change the second. Without this wait the oven could
    // obey again before the change arrives, and would then answer it.
    await expect.poll(() => control('commands')).toHaveLength(2);
    await control(`appliances/${oven}/answers`, { answers: 'obeys' });
    await page.getByTestId('stopProgram').filter({ visible: true }).click({ timeout: 10_000 });
    await page.getByTestId('confirm-stop').click();
    await page.getByTestId('start-PROGRAMS.OV.FAN').waitFor();
    const received = await control<{ command: { commandName: string } }[]>('commands');
    // `toMatchObject` wants arrays of equal length, so the first three are cut off and later ones
    // are judged separately.
    expect(received.slice(0, 3)).toMatchObject([
      { answer: 'ACCEPTED', command: { parameters: { prCode: '2', tempSel: '170', prTime: '40', delayTime: '0' } } },
      { answer: 'ACCEPTED', command: { commandName: 'setParameters' } },
      { answer: 'ACCEPTED', command: { commandName: 'stopProgram' } },
    ]);
    // A stop that overtakes the change may be sent once more, once both are answered.
    expect(received.slice(3).filter(({ command }) => command.commandName !== 'stopProgram')).toEqual([]);
  },
);

journey("a change isn't sent to what another phone has started meanwhile", async ({ page, served, control }) => {
  const oven = await findAppliance(control, served.email, 'OV');
  await enterHome(page, served);
  await connected(control);
  await page.getByTestId(`appliance-${oven}`).click();
  await startCard(page);
  await page.getByText('Heating to 170 °C').waitFor();
  await page.getByTestId('change-program').click();
  await page.getByTestId('setting-tempSel').click();
  await page.getByRole('slider', { name: 'Temperature' }).press('ArrowUp');
  await page.getByTestId('confirm-option').click();

  // The headers of a session of the same account let the test send commands as a second phone
  // would.
  const { headers } = await control<{ headers: Record<string, string> }>('sessions', { email: served.email });
  const received = async () =>
    (await control<{ command: { macAddress: string; commandName: string; parameters: object } }[]>('commands'))
      .map(({ command }) => command)
      .filter(({ macAddress }) => macAddress === oven);
  const [command] = await received();
  // The other phone's program keeps the first command's parameters except for 90 °C and 240
  // minutes, which makes it distinguishable from the one that the page was changing.
  const roast = { ...command?.parameters, tempSel: '90', prTime: '240' };
  // The stop goes first and is awaited, so the new start isn't sent to an oven that is still
  // running. The second entry has no `commandName` and inherits `startProgram` from the copied
  // command. Each gets its own `transactionId`.
  for (const other of [{ commandName: 'stopProgram', parameters: { onOffStatus: '0' } }, { parameters: roast }])
    await fetch(`${served.cloud}/api/commands/send`, {
      method: 'POST',
      headers: { ...headers, 'content-type': 'application/json' },
      body: JSON.stringify({ ...command, ...other, transactionId: `${oven}_${Math.random()}` }),
    });
  // 240 minutes read as 4h, or as 3h 59m once a minute has begun to pass. Pressing Start before
  // this shows would test a page that hasn't heard of the new program yet.
  await page
    .getByText(/^(4h|3h 59m)$/)
    .last()
    .waitFor();
  await page.getByTestId('Start').click();
  await page.getByText('The program has ended, so there’s nothing to change.').first().waitFor();
  // A change would appear here as a fourth command, `setParameters`.
  expect((await received()).map(({ commandName }) => commandName)).toEqual([
    'startProgram',
    'stopProgram',
    'startProgram',
  ]);
});

journey(
  'an earlier program that is pressed before the programs have come doesn’t overheat the probe that is plugged in',
  async ({ page, served, control }) => {
    const model = { email: served.email, model: 'OV-qemProbe' };
    const { macAddress } = await control<{ macAddress: string }>('appliances', model);
    // The delay of three seconds, for up to 40 requests, keeps the programs away long enough for
    // the press below to come first.
    await control('faults', { path: 'retrieve-appliance-model-dictionary', delayMs: 3000, times: 40 });
    await enterHome(page, served);
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.getByTestId('start-PROGRAMS.OV.PIZZA').click();
    await page.getByText('too hot for the probe').first().waitFor();
    const received = await control<{ macAddress: string }[]>('commands');
    // The message above shows that the app has decided, so an empty list means refused and not
    // merely late. The filter leaves out commands to the account's other appliances.
    expect(received.filter((command) => command.macAddress === macAddress)).toEqual([]);
  },
);

journey('a microwave without favourites leads to its recipes', async ({ page, served, control }) => {
  const model = { email: served.email, model: 'MW' };
  const { macAddress } = await control<{ macAddress: string }>('appliances', model);
  await enterHome(page, served);
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();
  await page.getByText('Favourites', { exact: true }).click();
  await page.getByRole('button', { name: 'Go to recipes' }).click();
  await page.getByRole('heading', { name: 'Recipes', exact: true }).waitFor();
});
