/*
 * Presses buttons on a dashboard whose programs are held back for seconds, then reads from the
 * cloud which commands the appliance accepted. Each round opens the dashboard afresh, so nothing
 * loaded earlier can help. The rounds build on each other: the list of accepted commands grows by
 * one per round, and the later ones are compared with the earlier.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { answerStart, closeTip, enterHome, findAppliance, forgetAnswers, journey, startCard } from './journey';

const LATE_MS = 4000;

interface Received {
  macAddress: string;
  answer: string;
  command: { commandName: string; programName?: string; parameters: Record<string, string> };
}

/**
 * Clicks near the upper left corner of the card; without a position Playwright would click its
 * centre.
 */
const openCard = (page: Page) =>
  page
    .getByTestId(/^card-PROGRAMS/)
    .first()
    .click({ position: { x: 40, y: 20 } });

/** How each type is scheduled from the page of a program. */
const schedule = {
  async WD(page: Page) {
    await page.getByTestId('ScheduleBtn').click();
    await page.getByTestId('confirm-schedule').filter({ visible: true }).click();
    await answerStart(page);
  },
  async OV(page: Page) {
    await page.getByTestId('Schedule').click();
    await page.getByTestId('Save').click();
  },
};

journey.for(['WD', 'OV'] as const)(
  'what is pressed on the dashboard of a %s before its programs have come is done',
  async (type, { page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, type);
    // Returns the accepted commands since the start of the journey, not those of the current
    // round, for this appliance alone. So the expected lengths below run 1, 2, 3, 4.
    const accepted = async () =>
      (await control<Received[]>('commands'))
        .filter((received) => received.macAddress === macAddress && received.answer === 'ACCEPTED')
        .map(({ command }) => command);
    /** Opens the dashboard as after a sign-in: the programs come seconds later. */
    async function open() {
      await forgetAnswers(page);
      await control('faults', { path: 'retrieve-appliance-model-dictionary', delayMs: LATE_MS, times: 40 });
      await page.goto('/');
      await page.getByTestId(`appliance-${macAddress}`).click();
    }
    // The tip can cover the page at any step, so it's closed whenever it gets in the way of an
    // action.
    await page.addLocatorHandler(page.getByTestId('tutorial'), () => closeTip(page));
    await enterHome(page, served);

    await open();
    await startCard(page);
    await expect.poll(accepted, { timeout: 15_000 }).toHaveLength(1);

    await open();
    await page.getByTestId('stopProgram').click();
    await page.getByTestId('confirm-stop').click();
    // The limit of 3000 ms is shorter than the delay of 4000 ms, so this passes only if stopping
    // doesn't wait for the programs. The other rounds allow 15 seconds, as their commands may have
    // to.
    await expect.poll(accepted, { timeout: LATE_MS - 1000 }).toHaveLength(2);
    // Lets the late programs arrive before the next round opens the dashboard anew.
    await page
      .getByTestId(/^start-PROGRAMS/)
      .first()
      .waitFor();

    await open();
    await openCard(page);
    await schedule[type](page);
    await expect.poll(accepted, { timeout: 15_000 }).toHaveLength(3);

    const [started, stopped, scheduled] = await accepted();
    expect(started).toMatchObject({ commandName: 'startProgram', parameters: { delayTime: '0' } });
    // A start pressed early must still carry the full settings of the program, not just the delay.
    expect(Object.keys(started!.parameters).length).toBeGreaterThan(5);
    expect(stopped).toMatchObject({ commandName: 'stopProgram', parameters: { onOffStatus: '0' } });
    expect(scheduled).toMatchObject({ programName: started!.programName });
    expect(Number(scheduled!.parameters.delayTime)).toBeGreaterThan(0);
    // The last round needs a scheduled program that can be started at once from the dashboard,
    // which is tried for the washer-dryer only.
    if (type === 'OV') return;

    await open();
    await page.getByTestId('startProgram').click();
    await page.getByTestId('confirm-start-now').click();
    await expect.poll(accepted, { timeout: 15_000 }).toHaveLength(4);
    // Starting now must keep all that was scheduled and change nothing but the delay.
    expect((await accepted()).at(-1)?.parameters).toEqual({ ...scheduled!.parameters, delayTime: '0' });
  },
);
