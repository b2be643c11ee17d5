import type { Page } from 'playwright';
import { beforeEach, expect } from 'vitest';
import type { Control } from '../cloud/test/controlOf';
import { answerStart, closeTip, enterHome, findAppliance, journey } from './journey';

interface Received {
  answer: string;
  command: { parameters: Record<string, string>; ancillaryParameters: Record<string, string> };
}

// A time can only be typed with a 24-hour clock.
beforeEach(({ task }) => void (task.meta.locale = 'en-GB'));

const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

/**
 * Stops the page's clock, so that the offered times don't change. Returns a function for the time in so many minutes.
 */
async function stopClock(page: Page) {
  // Wait if the minute is about to change, since the page may show either.
  await expect.poll(() => Math.abs(new Date().getSeconds() - 30), { timeout: 15_000 }).toBeLessThan(27);
  const now = Date.now();
  await page.clock.setFixedTime(now);
  return (minutes: number) => new Date(now + minutes * 60_000).toTimeString().slice(0, 5);
}

/** As "HH:mm", whichever clock the browser has. */
async function shownTime(page: Page, testId: string) {
  const [time] = /\d+:\d\d( [AP]M)?/.exec(await shown(page, testId).innerText()) ?? [];
  return new Date(`1 January 2026 ${time}`).toTimeString().slice(0, 5);
}

async function scheduleLastProgram(page: Page, macAddress: string) {
  await page.addLocatorHandler(page.getByTestId('tutorial'), () => closeTip(page));
  const offer = page.waitForResponse(/eco-delay-start\?.*brand=/);
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page
    .getByTestId(/^card-PROGRAMS/)
    .first()
    .click({ position: { x: 40, y: 20 } });
  await offer;
  await page.getByTestId('ScheduleBtn').click();
}

/** Confirms the shown start, and checks that the appliance has received exactly that. */
async function confirm(page: Page, control: Control, timeIn: (minutes: number) => string) {
  const start = await shownTime(page, 'run-starts');
  await shown(page, 'confirm-schedule').click();
  await answerStart(page);
  await page
    .getByText(/^Starts at /)
    .filter({ visible: true })
    .waitFor();
  const { answer, command } = (await control<Received[]>('commands')).at(-1)!;
  expect([answer, timeIn(Number(command.parameters.delayTime))]).toEqual(['ACCEPTED', start]);
  return command;
}

journey('a washer-dryer starts with a delay and ends at the chosen time', async ({ page, served, control }) => {
  const email = 'single@kuv.example';
  const timeIn = await stopClock(page);
  await enterHome(page, { ...served, email });
  await scheduleLastProgram(page, await findAppliance(control, email, 'WD'));
  await page.getByRole('radio', { name: 'Finish at' }).click();
  await page.getByLabel('Or type a time').fill(timeIn(9 * 60));

  const end = await shownTime(page, 'run-ends');
  const late = (minutesOf(end) - minutesOf(timeIn(9 * 60 - 15)) + 1440) % 1440;
  expect(late, 'within a quarter of an hour').toBeLessThanOrEqual(30);
  await confirm(page, control, timeIn);
});

journey('eco delay is set up for a dishwasher, and delays its start', async ({ page, served, control }) => {
  const email = 'home@kuv.example';
  // Before the app loads: it couldn't cancel a timer that it has started with another clock.
  await page.clock.install();
  // Only tells that it isn't set up when it has already been pressed.
  const isSetUp = (url: URL) => url.pathname.endsWith('eco-delay-start') && !url.searchParams.has('brand');
  await page.route(isSetUp, (route) => void setTimeout(() => void route.fallback(), 2000));
  await enterHome(page, { ...served, email });
  await scheduleLastProgram(page, await findAppliance(control, email, 'DW'));
  await page.getByRole('button', { name: /^Eco delay start/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'One price at all hours' }).click();

  await control('faults', { path: 'eco-delay-start', isChange: true, status: 500 });
  await page.getByTestId('save').click();
  await page.getByText('Your hours weren’t saved').waitFor();
  await page.getByTestId('save').click();
  await page.getByTestId('eco-saved').waitFor();
  const timeIn = await stopClock(page);
  await page.getByTestId('eco-saved').click();

  await page.getByText('Suggested start').waitFor();
  const { parameters, ancillaryParameters } = await confirm(page, control, timeIn);
  expect(timeIn(Number(parameters.delayTime))).toMatch(/^(23|0[0-5]):/);
  expect(ancillaryParameters.ecoDelayStart).toBe('1');
});
