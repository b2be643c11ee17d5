/*
 * Takes a washer-dryer through a program's phases, with commands that are obeyed, refused or left
 * unanswered. The page is driven by clicks, while the cloud's controls set the appliance's status,
 * its answers and its pace. The phase shown is the common check: an order shows its transitional
 * phase at once, then either the new phase or, after a failure, the former one.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey, startCard } from './journey';

inHomeWith('WD');

const single = 'single@kuv.example';

/**
 * Waits for the exact text, so a phase that passes too quickly would be missed and the wait would
 * time out.
 */
const phase = (page: Page, text: string) => page.getByTestId('phase').getByText(text, { exact: true }).waitFor();

async function openWasher(page: Page, macAddress: string) {
  await page.getByTestId(`appliance-${macAddress}`).click();
  await phase(page, 'Ready');
}

journey('a program is started, paused, resumed and stopped, or runs to its end', async ({ page, served, control }) => {
  const washer = await findAppliance(control, single, 'WD');
  // An answer after 300 ms leaves time to see "Starting", "Pausing" and "Stopping".
  await control('speed', { answerMs: 300 });
  await enterHome(page, { ...served, email: single });
  await openWasher(page, washer);
  await startCard(page);
  await phase(page, 'Starting');
  await phase(page, 'Weighing the load');
  await page.getByTestId('figure').getByText('1h 8m').waitFor();

  await page.getByTestId('pauseProgram').click();
  await phase(page, 'Pausing');
  await phase(page, 'Paused');
  await page.getByTestId('resumeProgram').click();
  await phase(page, 'Weighing the load');

  await page.getByTestId('stopProgram').click();
  await page.getByTestId('confirm-stop').click();
  await phase(page, 'Stopping');
  await phase(page, 'Ready');
  // Compares the whole list, so a command that was sent twice or out of order fails too.
  const received = await control<{ command: { commandName: string } }[]>('commands');
  expect(received.map(({ command }) => command.commandName)).toEqual([
    'startProgram',
    'pauseProgram',
    'resumeProgram',
    'stopProgram',
  ]);

  await startCard(page);
  await phase(page, 'Weighing the load');
  // Sped up only once the program runs, so that its first phase can be seen. At factor 60, the one
  // minute left takes a second.
  await control('speed', { factor: 60 });
  await control(`appliances/${washer}/status`, { remainingTimeMM: 1 });
  await phase(page, 'Finished');
  await control('speed', { factor: 1 });
});

journey('a refused command shows an error and restores the former state', async ({ page, served, control }) => {
  const washer = await findAppliance(control, served.email, 'WD');
  const set = (status: object) => control(`appliances/${washer}/status`, status);
  // Installed before the app loads, so that the app's timers are the ones that the test can
  // advance.
  await page.clock.install();
  await enterHome(page, served);
  await openWasher(page, washer);

  await set({ doorStatus: 1 });
  await startCard(page);
  await page.getByText('A door is open').waitFor();
  await phase(page, 'Ready');
  await set({ doorStatus: 0 });

  // The appliance gets the command but doesn't answer, so only the app's own time limit can end
  // "Starting".
  await control(`appliances/${washer}/answers`, { answers: 'silent' });
  // Only advance the clock after the response has arrived, since otherwise the request itself would time out.
  const answered = page.waitForEvent('requestfinished', (request) => !!request.postData()?.includes('startProgram'));
  await page.getByTestId('send-again').click();
  await phase(page, 'Starting');
  await answered;
  // runFor fires the timers of the first 100 ms in turn, then fastForward jumps a minute ahead,
  // past the time limit, without waiting for it.
  await page.clock.runFor(100);
  await page.clock.fastForward('01:00');
  await phase(page, 'Ready');
  await page.getByText('No answer from the appliance').waitFor();
  await control(`appliances/${washer}/answers`, { answers: 'obeys' });
  await page.getByRole('button', { name: 'Send again' }).click();
  await phase(page, 'Weighing the load');

  await set({ remoteCtrValid: 0 });
  await page.getByText('Remote control is off').waitFor();
  await page.getByTestId('pauseProgram').click();
  // The notice on the page is already there once. The refused pause adds a second one, while the
  // program goes on.
  await expect.poll(() => page.getByText('Remote control is off').count()).toBe(2);
  await phase(page, 'Weighing the load');
  // Without remote control the stop would be refused like the pause.
  await set({ remoteCtrValid: 1 });
  await page.getByTestId('stopProgram').click();
  await page.getByTestId('confirm-stop').click();
  await phase(page, 'Ready');
});
