/*
 * Runs washers, dryers, a laundry centre and a dishwasher through starts, pauses, stops and
 * changes of state. Most journeys open an appliance's page, press its buttons, and read the result
 * from the phase on the page or from the commands that were recorded. Appliance states are set
 * through control, which stands for what happens at the machine itself, such as a door that opens
 * or a tank that fills. The order matters throughout: open expects an idle appliance, so a special
 * state is set only after it.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey, startCard } from './journey';

inHomeWith('LC', 'TD', 'WM');

/**
 * The recorded commands cover all appliances of the test, so those of others are dropped before
 * anything is counted.
 */
const sentTo = (appliance: string, all: { macAddress: string }[]) =>
  all.filter(({ macAddress }) => macAddress === appliance);

const phase = (page: Page, text: string) => page.getByTestId('phase').getByText(text, { exact: true }).waitFor();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * Picks the appliance in a very tall viewport and returns to phone height once its page is there.
 * It waits for "Ready", so it would time out on an appliance that is already running or waiting.
 */
async function open(page: Page, macAddress: string) {
  await page.setViewportSize({ width: 390, height: 4400 });
  await page.getByTestId(`appliance-${macAddress}`).click();
  await phase(page, 'Ready');
  await page.setViewportSize({ width: 390, height: 844 });
}

journey('each unit of a laundry centre obeys its own buttons', async ({ page, served, control }) => {
  const centre = await findAppliance(control, served.email, 'LC');
  await enterHome(page, served);
  await open(page, centre);
  const show = (unit: string) => page.getByRole('radio', { name: unit, exact: true }).click();
  await startCard(page);
  await phase(page, 'Weighing the load');
  // The washer has just been started. The dryer must still be ready, and has to start and pause by
  // itself.
  await show('Dryer');
  await phase(page, 'Ready');
  await startCard(page);
  await page.getByTestId('pauseProgram').click();
  await phase(page, 'Paused');

  await show('Washer');
  // Pausing the dryer must not have touched the washer, which is still weighing.
  await phase(page, 'Weighing the load');
  await page.getByTestId('pauseProgram').click();
  await phase(page, 'Paused');
  // This only opens the question. It's left unanswered while the notice below arrives.
  await page.getByTestId('stopProgram').click();
  // This turns the page to the other unit, which the answer would stop.
  await control('notices', { sample: 'dried', macAddress: centre, unit: 'TD' });
  await button(page, 'View appliance').click();
  await page.getByRole('radio', { name: 'Dryer', checked: true }).waitFor();
  // The stop is asked for again on the washer, and this time confirmed. Only the washer may go
  // back to "Ready"; the dryer has to be found paused as it was left.
  await show('Washer');
  await page.getByTestId('stopProgram').click();
  await page.getByTestId('confirm-stop').click();
  await phase(page, 'Ready');
  await show('Dryer');
  await phase(page, 'Paused');

  // It can be stopped although it hasn't confirmed the last command.
  const before = (await control<unknown[]>('commands')).length;
  await control(`appliances/${centre}/answers`, { answers: 'silent' });
  await page.getByTestId('resumeProgram').click();
  // One more command on record means that the resume was sent. Only then may the answers be
  // switched back, or the command could still be confirmed and the case wouldn't arise.
  await expect.poll(() => control('commands')).toHaveLength(before + 1);
  await control(`appliances/${centre}/answers`, { answers: 'obeys' });
  // The click waits until the button can be pressed, for which it gets up to ten seconds.
  await page.getByTestId('stopProgram').click({ timeout: 10_000 });
  await page.getByTestId('confirm-stop').click();
  await phase(page, 'Ready');
});

journey('a dishwasher tells of its salt, starts once and pauses by its door', async ({ page, served, control }) => {
  const { macAddress } = await control<{ macAddress: string }>('appliances', {
    email: served.email,
    model: 'DW-noSaltSensor',
  });
  await enterHome(page, served);
  await open(page, macAddress);
  // Asked at each frame: the question is answered so soon that a locator, which looks less often, may miss it.
  const isToldOfSalt = page.waitForFunction(() => document.body.textContent.includes('time to check the salt'));
  // The watch has to be running when the program starts, so both are begun together and awaited as
  // a pair.
  await Promise.all([isToldOfSalt, startCard(page)]);
  await phase(page, 'Prewash');

  await control(`appliances/${macAddress}/status`, { doorStatus: 1 });
  await button(page, 'Got it').click();
  await phase(page, 'Door open');
  await control(`appliances/${macAddress}/status`, { doorStatus: 0 });
  await phase(page, 'Prewash');
  // The door alone paused and resumed the program. A second command here would mean that the app
  // had started it again.
  expect(sentTo(macAddress, await control('commands'))).toHaveLength(1);
});

journey('the dryer proposes a program for what was just washed', async ({ page, served, control }) => {
  const dryer = await findAppliance(control, served.email, 'TD');
  // The home's other washer is at work.
  const { macAddress } = await control<{ macAddress: string }>('appliances', { email: served.email, model: 'WM' });
  await enterHome(page, served);
  const navParams = { applianceId: dryer, syncCycle: true };
  // The notice comes from the washer, but its action leads to the dryer, with syncCycle telling
  // that page to propose a matching program.
  const notice = {
    macAddress,
    sample: 'washed',
    type: 'END_CYCLE_SYNC_WMTD',
    confirmAction: { type: 'IN_APP_SCREEN', screen: 'ApplianceDashboardWithTab', navParams },
  };
  // Sends the notice again at each poll, as one that comes before the app listens has no effect,
  // and gives the app 700 ms to show the question.
  const isHeard = () =>
    control('notices', notice)
      .then(() => page.waitForTimeout(700))
      .then(() => button(page, 'Open the dryer').count());
  await expect.poll(isHeard, { timeout: 20_000 }).toBe(1);
  await button(page, 'Open the dryer').click();
  const proposal = page.getByText('For the load you have just washed');
  await proposal.waitFor();
  // The proposal depends on the washer's state, not the dryer's, so a change there has to take it
  // away.
  await control(`appliances/${macAddress}/status`, { machMode: 2 });
  await proposal.waitFor({ state: 'detached' });
});

journey(
  'a full water tank is told once, and a waiting program can start at once',
  async ({ page, served, control }) => {
    const dryer = await findAppliance(control, served.email, 'TD');
    const set = (status: object) => control(`appliances/${dryer}/status`, status);
    await enterHome(page, served);
    await open(page, dryer);
    // Set only after open, which needs an idle dryer. The delay makes the program wait, so that
    // the start button leads to the question about starting now.
    await set({ machMode: 5, delayTime: 120, prCode: 2, prPosition: 2, dryLevel: 1 });
    await page.getByTestId('figure').getByText('Starts at').waitFor();
    await page.getByTestId('startProgram').click();
    await page.getByTestId('confirm-start-now').click();
    await page.getByTestId('pauseProgram').waitFor();
    // toMatchObject also compares the length of an array, so exactly one command may have been
    // sent. The delay of 120 has to become "0", while dryLevel 1 is carried over as "1".
    await expect
      .poll(async () => sentTo(dryer, await control('commands')))
      .toMatchObject([
        { command: { programName: 'PROGRAMS.TD.COTTON', parameters: { delayTime: '0', dryLevel: '1' } } },
      ]);

    await set({ waterTankStatus: 1 });
    await button(page, 'Done').click();
    await phase(page, 'Empty the water tank');
    // The phase still asks for the tank to be emptied, but the message that was closed with "Done"
    // must not come back.
    await expect.poll(() => page.getByText(/water tank is full/i).count()).toBe(0);
    await set({ waterTankStatus: 0 });
    await page.getByTestId('resumeProgram').click();
    await page.getByTestId('pauseProgram').waitFor();
  },
);

journey(
  'a dryer tells of its full tank on any of its pages, and ends once it’s opened',
  async ({ page, served, control }) => {
    const { macAddress: dryer } = await control<{ macAddress: string }>('appliances', {
      email: served.email,
      model: 'TD',
    });
    const set = (status: object) => control(`appliances/${dryer}/status`, status);
    await enterHome(page, served);
    await open(page, dryer);
    // Leaves the dashboard for the page with the serial number, to see that the message about the
    // tank comes up there too.
    await page.getByTestId('about').click();
    await page.getByText('Serial number').waitFor();
    await connected(control);
    await set({ waterTankStatus: 1 });
    await button(page, 'Do it later').click();
    await button(page, 'Back').last().click();

    // The tank is emptied in the same step, so what the page asks for next concerns the door
    // alone.
    await set({ waterTankStatus: 0, machMode: 7 });
    await page.getByText('Open the door first').waitFor();
    await set({ doorStatus: 1 });
    await phase(page, 'Ready');
  },
);
