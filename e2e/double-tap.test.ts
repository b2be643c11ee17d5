/*
 * Checks which presses the app accepts when they come quickly or land on something that has just
 * appeared. The helpers press coordinates instead of elements, as a real finger does, so a press
 * can hit whatever has taken the place of the first target. The journeys cover double taps, which
 * must act once, slower or repeated presses, which must all count, and touches on a page or popup
 * that is only just arriving.
 */
import type { Locator, Page } from 'playwright';
import { expect } from 'vitest';
import { closeTip, enterHome, findAppliance, inHomeWith, journey, startCard } from './journey';

inHomeWith('AC', 'WD');

async function placeOf(control: Locator) {
  // Gives the centre within the viewport: a box at x 10 with a width of 40 gives 30. An element
  // that isn't visible has no box, and the destructuring then throws.
  const { x, y, width, height } = (await control.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** Taps the same spot several times, even if the control there has been replaced. */
async function tap(control: Locator, times: number) {
  // Presses nothing, but scrolls the control into view and waits until it can be pressed. The
  // place has to be read after that, as scrolling would change it.
  await control.click({ trial: true });
  const { x, y } = await placeOf(control);
  for (let count = 0; count < times; count++) {
    // A click of the mouse goes to the spot without looking for the control again. A click on the
    // locator would wait for the control, and so never hit what has replaced it.
    await control.page().mouse.click(x, y);
    await control.page().waitForTimeout(100);
  }
}

/** Taps with a finger. The browser sends its click a moment after the release, to whatever lies there by then. */
async function touch(page: Page, { x, y }: { x: number; y: number }) {
  // Touches are sent through the browser's own protocol, which only Chromium browsers offer.
  const session = await page.context().newCDPSession(page);
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Touches an element that is only just being drawn: the finger comes down while the page can't answer yet. */
async function touchOnArrival(page: Page, selector: string) {
  // Starts to listen before the observer exists, so the message can't be missed. The prefix relies
  // on x being the first key that is written below.
  const arrival = page.waitForEvent('console', (message) => message.text().startsWith('{"x":'));
  await page.evaluate((awaited) => {
    // Reacts to changes only, so call this before the action that draws the element.
    new MutationObserver((_, observer) => {
      const element = document.querySelector(awaited);
      if (!element) return;
      observer.disconnect();
      const { x, y, width, height } = element.getBoundingClientRect();
      console.log(JSON.stringify({ x: x + width / 2, y: y + height / 2 }));
      // Keeps the page busy for half a second after the message, so that the touch is sent before
      // the page can handle it.
      for (const end = performance.now() + 500; performance.now() < end;);
    }).observe(document.body, { childList: true, subtree: true });
  }, selector);
  return arrival.then((message) => touch(page, JSON.parse(message.text())));
}

journey('the second tap of a double tap hits nothing else', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WD')}`).click();
  await startCard(page);

  // A second tap would close the dialog that the first one has opened.
  await tap(page.getByTestId('stopProgram'), 2);
  // Leaves time for a dialog that was wrongly dismissed to disappear before the check.
  await page.waitForTimeout(500);
  expect(await page.getByTestId('confirm-stop').isVisible()).toBe(true);
  await tap(page.getByTestId('confirm-stop'), 2);
  await page.getByTestId('phase').getByText('Ready', { exact: true }).waitFor();
});

journey('a double tap on the way back goes back once', async ({ page, served }) => {
  await enterHome(page, served);
  await page.getByTestId('user-profile-button').click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('heading', { name: 'Settings', exact: true }).waitFor();
  await tap(page.getByRole('button', { name: 'Back' }), 2);
  // The sign-out button is on the page between home and the settings, so seeing it means that only
  // one step was taken back.
  expect(await page.getByTestId('sign-out').isVisible()).toBe(true);
});

journey('whoever presses twice a second goes back twice', async ({ page, served }) => {
  await page.clock.install();
  await enterHome(page, served);
  await page.getByTestId('user-profile-button').click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('heading', { name: 'Settings', exact: true }).waitFor();
  const back = page.getByRole('button', { name: 'Back' });
  await back.click({ trial: true });
  const { x, y } = await placeOf(back);
  // The faked clock can only be moved forward, so it stops 50 ms ahead of the page's present time.
  // From here on time passes only in the loop below.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 50));
  await page.mouse.click(x, y);
  // In steps, as the app also draws in between.
  for (let past = 0; past < 400; past += 20) await page.clock.runFor(20);
  await page.mouse.click(x, y);
  await page.clock.resume();
  await page.getByTestId('sign-out').waitFor({ state: 'hidden' });
});

journey('every quick tap on a stepper counts', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.setViewportSize({ width: 390, height: 4400 });
  await page.getByTestId('air-conditioners').click();
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'AC')}`).click();
  await closeTip(page);
  const increase = page.getByRole('button', { name: 'Plus' });
  const value = async () => Number.parseFloat(await page.getByTestId('selectedTemp').innerText());
  const before = await value();
  await tap(increase, 3);
  // Three taps must add three degrees, so 24 has to become 27. A guard that swallows quick repeats
  // would leave less.
  await expect.poll(value).toBe(before + 3);
});

journey('a press counts only if what is pressed was there to be seen', async ({ page, served, control }) => {
  const [unit, washer] = await Promise.all(['AC', 'WD'].map((type) => findAppliance(control, served.email, type)));
  const card = page.getByTestId(`appliance-${unit}`);
  const power = page.getByTestId('ACTION_BUTTON');
  const dialog = page.getByRole('dialog');
  await enterHome(page, served);
  await page.getByTestId('air-conditioners').click();
  // A first visit, to get the tip out of the way. The page is then left, so that it can arrive
  // anew under the finger.
  await card.click();
  await closeTip(page);
  await page.getByTestId('back').click();

  // A page, and then a popup, appear under a finger that is already on its way.
  const touchedPage = touchOnArrival(page, '[data-testid=ACTION_BUTTON]');
  await card.click();
  await touchedPage;
  const touchedPopup = touchOnArrival(page, '[role=dialog] button');
  await control('notices', { macAddress: washer, sample: 'filter' });
  await touchedPopup;
  // Fails if the early touch has already closed the popup, and presses nothing itself.
  await dialog.getByRole('button').first().click({ trial: true });

  // The switch lies beside the popup, and below the button of the drawer.
  await touch(page, await placeOf(power));
  await dialog.waitFor({ state: 'hidden' });
  await page.getByTestId('end-time').click();
  const confirm = page.getByTestId('confirm-option');
  await confirm.click({ trial: true });
  // Read once, as both touches have to land on the same spot even if the drawer has gone by the
  // second.
  const place = await placeOf(confirm);
  await touch(page, place);
  await page.waitForTimeout(800);
  await touch(page, place);
  await page.getByTestId('remove-end-time').click({ trial: true });
  const commands = await control<{ macAddress: string }[]>('commands');
  // None of the touches may have reached the switch, so the unit must have received no command at
  // all.
  expect(commands.filter(({ macAddress }) => macAddress === unit)).toEqual([]);
});
