/*
 * Drives a heat pump's room temperature and its eco mode, checking both the screen and the
 * requests behind it. In the first journey a room leaves its schedule, returns to it after the app
 * has lost its stored answers, and then loses the schedule altogether. The second saves a program
 * against a failing command. Both open the pump and end its tips first, since the tips come before
 * the pages they use.
 */
import { expect } from 'vitest';
import type { Page } from 'playwright';
import { closeTip, enterHome, findAppliance, forgetAnswers, inHomeWith, journey } from './journey';

inHomeWith('AW');

/**
 * In a window 4400 high, a card far down the page is on the screen without scrolling. The height
 * of a phone is restored for the steps that follow.
 */
async function openPump(page: Page, macAddress: string) {
  await page.setViewportSize({ width: 390, height: 4400 });
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.setViewportSize({ width: 390, height: 844 });
}

/**
 * Expects two tips with "Next" before the one that closeTip ends; with fewer, the click would time
 * out.
 */
async function endTips(page: Page) {
  for (const _ of [1, 2]) await page.getByTestId('tutorial').getByRole('button', { name: 'Next' }).click();
  await closeTip(page);
}

journey('a room leaves its schedule for a while, and another phone puts it back', async ({ page, served, control }) => {
  const pump = await findAppliance(control, served.email, 'AW');
  const slider = page.getByRole('slider', { name: 'Temperature' });
  const confirm = page.getByTestId('schedule-or-manual');
  // Waits for the "Got it" tip, so it works only while that tip is still due, as it is again after
  // forgetAnswers.
  const openBedroom = async () => {
    await page.getByRole('button', { name: /First floor/ }).click();
    await page.getByRole('button', { name: 'Got it' }).click();
    await page.getByRole('button', { name: /Bedroom/ }).click();
  };

  await enterHome(page, served);
  await openPump(page, pump);
  await endTips(page);
  await openBedroom();
  await page.getByTestId('schedule').getByText('Cool nights').waitFor();
  await slider.press('ArrowUp');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByTestId('set-temperature').getByText('21 °C').waitFor();
  await slider.press('ArrowUp');
  // Listens before the click, so that the request can't slip by. One press adds half a degree to
  // the 21 °C shown, hence 21.5, and toEqual allows no further parameter.
  const sent = page.waitForRequest((request) => request.url().includes('commands/send'));
  await confirm.click();
  expect((await sent).postDataJSON().parameters).toEqual({ tempSelTempCon3: '21.5' });
  await confirm.getByText('Return to').waitFor();

  // Another phone has no copy of the schedule.
  await forgetAnswers(page);
  await page.goto('/');
  await openPump(page, pump);
  await endTips(page);
  await openBedroom();
  await page.getByTestId('schedule').getByText('“Cool nights” is paused').waitFor();
  // The same button now leads back to the schedule, and disappears once the room follows it.
  await confirm.click();
  await page.getByTestId('schedule').getByText('Next').waitFor();
  await confirm.waitFor({ state: 'detached' });

  // The app's own request is kept for its address and headers, with which the test can read and
  // delete the schedule as the same person.
  const reading = page.waitForRequest((request) => /air-to-water\/schedule/.test(request.url()));
  await slider.press('ArrowUp');
  await confirm.click();
  await confirm.getByText('Return to').waitFor();
  // Another phone deletes the schedule while this one is in a pocket.
  const report = await reading;
  const [address, headers] = [report.url(), report.headers()];
  const { scheduling } = await (await page.request.get(address, { headers })).json();
  const { SK } = scheduling.find(({ name }: { name: string }) => name === 'Cool nights');
  expect((await page.request.delete(address, { headers, data: { SK } })).ok()).toBe(true);
  // The page was not really hidden, so the event is sent by hand to make the app look again.
  // Without a schedule there is nothing to return to, and the button goes.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await confirm.waitFor({ state: 'detached' });
});

journey('eco mode is saved with all values, and a failure keeps them', async ({ page, served, control }) => {
  const pump = await findAppliance(control, served.email, 'AW');
  await enterHome(page, served);
  await openPump(page, pump);
  await endTips(page);
  await page.getByRole('button', { name: 'Eco mode and holiday' }).click();
  await page.getByTestId('program-eco').click();
  await page.getByTestId('setting-ecoMode').click();

  // Only the first attempt fails. The second save follows without touching the form, so it
  // succeeds only if the values were kept.
  await control('faults', { path: 'commands/send', times: 1, status: 409 });
  await page.getByTestId('save').click();
  await page.getByRole('alert').waitFor();
  await page.getByTestId('save').click();
  await page.getByTestId('program-eco').getByText('09:00 – 16:00').waitFor();
});
