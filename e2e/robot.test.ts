/*
 * Takes a robot through cleaning, resuming and returning, then drives it by hand. For the driving,
 * `keysSent` reads from the cloud which direction keys have arrived, and the checks poll it
 * because a command takes a while. A `0` has to come last whether the button is let go, the page
 * is left or the connection is lost.
 */
import { expect } from 'vitest';
import type { Control } from '../cloud/test/controlOf';
import { enterHome, findAppliance, inHomeWith, journey, startRobot } from './journey';

inHomeWith('RVC');

interface Received {
  command: { parameters: unknown };
}

const keysSent = async (control: Control) =>
  (await control<Received[]>('commands')).flatMap(({ command }) => {
    // Parameters that aren't a list leave `key` undefined, and the command drops out. Of a list
    // the first entry is read: one with `directionControl` and the value `3` adds `3`, in the
    // order of the cloud's record.
    const [key] = Array.isArray(command.parameters) ? command.parameters : [];
    return key?.parName === 'directionControl' ? [key.parValue as string] : [];
  });

journey(
  'a robot cleans, resumes, returns to its station, and only moves while a direction is pressed',
  async ({ page, served, control }) => {
    const robot = await findAppliance(control, served.email, 'RVC');
    const press = (name: string) => page.getByTestId(name).click();
    const says = (text: string) => expect.poll(() => page.getByTestId('phase').innerText()).toBe(text);
    await enterHome(page, served);
    await press(`appliance-${robot}`);
    await startRobot(page);
    await says('Cleaning');
    // The state is changed on the cloud's side, so the app has to offer resuming without a pause
    // pressed in it.
    await control(`appliances/${robot}/status`, { machMode: 4 });
    await press('robot-resumeProgram');
    await says('Cleaning');
    await press('robot-backToDock');
    await press('confirm-robot');
    await says('Back to the dock');

    await page.getByText('Features', { exact: true }).click();
    await press('wheel-ManualCleaning');
    // Presses and keeps hold. The caller has to let go with `mouse.up` before the next touch.
    const touch = async (key: string) => {
      await page.getByTestId(key).hover();
      await page.mouse.down();
    };
    await touch('drive-AHEAD');
    await expect.poll(() => keysSent(control)).toEqual(['1']);
    await page.mouse.up();
    await expect.poll(() => keysSent(control)).toEqual(['1', '0']);
    await touch('drive-LEFT');
    await expect.poll(() => keysSent(control)).toEqual(['1', '0', '3']);
    // The button is still held when the page is left, and is let go after the check. So the `0`
    // can't come from letting go.
    await page.goBack();
    await expect.poll(async () => (await keysSent(control)).at(-1)).toBe('0');
    await page.mouse.up();
    await says('Ready');
    await page.getByText(/^Last time: Today/).waitFor();

    // The connection is lost before leaving the page sends the stop command, so the app opens that page again.
    await page.getByText('Features', { exact: true }).click();
    await press('wheel-ManualCleaning');
    await touch('drive-RIGHT');
    await expect.poll(async () => (await keysSent(control)).at(-1)).toBe('4');
    // The page is left about half a second into a gap of 1.5 seconds. The `0` has to wait for the
    // connection to return, hence the longer time limit below.
    await control('mqtt/drop', { awayMs: 1500 });
    // Until the app has noticed.
    await page.waitForTimeout(500);
    await page.goBack();
    await page.mouse.up();
    await expect.poll(async () => (await keysSent(control)).at(-1), { timeout: 15_000 }).toBe('0');
  },
);
