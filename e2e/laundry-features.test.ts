/*
 * Walks through the laundry extras of an appliance: guided washing and drying, a garment entered
 * by its care symbols, and the tank pass. Most steps find their target by its visible text through
 * shown, and openFeature goes from the Features tab to one entry of the wheel. The control calls
 * play the other side: they make requests fail, let tokens expire, send notices and set tank
 * levels, after which the page or the list of recorded commands is checked.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { endFaults } from '../cloud/test/controlOf';
import { answerStart, connected, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD', 'WM', 'TD');

/**
 * Hidden matches are dropped and the last visible one is taken, because Playwright refuses to
 * click a locator that matches several elements.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();

async function openFeature(page: Page, route: string) {
  await shown(page, 'Features').click();
  await page.getByTestId(`wheel-${route}`).click();
}

journey('a few answers lead to a program, which starts as it was shown', async ({ page, served, control }) => {
  await enterHome(page, served);
  await shown(page, 'Washer-dryer').click();
  await openFeature(page, 'GuidedWashing');
  // Set before the first answer, so that the request for a program fails after the last one and
  // the way on leads through "Try again".
  await control('faults', { path: 'guided-washing/cycle', status: 500 });
  for (const answer of ['Cotton', 'White', 'Very', 'Just wash it']) {
    await shown(page, answer).click();
    await page.getByTestId('next').click();
  }
  await shown(page, 'Try again').click();
  await page
    .getByTestId('suggested-program')
    .getByText(/60\s°C/)
    .waitFor();
  await page.getByTestId('next').click();
  await answerStart(page);
  await page.getByTestId('pauseProgram').waitFor();

  // Commands are searched as JSON text, so quotes count: the 60 °C suggested above has to be sent
  // as the string "60", not as a number.
  for (const value of ['RESISTANT_COTTON', '"temp":"60"', '"dirtyLevel":"3"', '"dryLevel":"0"'])
    await expect.poll(async () => JSON.stringify(await control('commands'))).toContain(value);
});

journey("a dryer's program is still suggested after a washer's notice", async ({ page, served, control }) => {
  const macAddress = await findAppliance(control, served.email, 'WM');
  await enterHome(page, served);
  await connected(control);
  await shown(page, 'Dryer').click();
  await openFeature(page, 'GuidedWashing');
  for (const answer of ['Cotton', 'Iron dry']) {
    await shown(page, answer).click();
    await page.getByTestId('next').click();
  }
  await page.getByTestId('suggested-program').click();
  await page.getByTestId('StartBtn').waitFor();
  // The notice belongs to the washer while the dryer's program is open. Following it puts a second
  // guide on top of the first.
  await control('notices', { sample: 'washed', macAddress });
  await shown(page, 'View appliance').click();
  await openFeature(page, 'GuidedWashing');
  await shown(page, 'Wool').waitFor();

  await page.goBack();
  await shown(page, 'Features').waitFor();
  // The wait has to exist before the step back that causes the request. Its pattern fits washing
  // and drying alike, so a request for the wrong one fails the next check at once instead of
  // running into a timeout.
  const asked = page.waitForRequest(/guided-\w+\/cycle/);
  await page.goBack();
  expect((await asked).url()).toContain('guided-drying');
  await page.getByTestId('suggested-program').getByText('Iron dry').waitFor();
});

journey('a garment outlives a failed save, gets its program and is removed', async ({ page, served, control }) => {
  await enterHome(page, served);
  await shown(page, 'Washer-dryer').click();
  await openFeature(page, 'GarmentLabelScan');
  await shown(page, 'Enter the symbols by hand').click();
  await page.getByTestId('garment-name').fill('Red jumper');
  await page.getByTestId('symbol-WASHING').click();
  await shown(page, 'Hand wash').click();
  await page.getByTestId('confirm-option').click();

  await control('faults', { path: 'label-inventory/label/', status: 500 });
  await page.getByTestId('save').click();
  await shown(page, 'That didn’t work').waitFor();

  // Nor does a brief fault of the sign-in service cost what was typed.
  await control('faults', { path: 'session/refresh', status: 503, times: 1000 });
  // With its tokens expired, the next save depends on a renewal, and the fault above is repeated
  // often enough to last until endFaults.
  await control('tokens/expire', {});
  // Waiting for the 503 itself shows that the save failed at the renewal, and not at the earlier
  // fault of the label request.
  const refused = page.waitForResponse((answer) => answer.url().endsWith('session/refresh') && answer.status() === 503);
  await page.getByTestId('save').click();
  await refused;
  await shown(page, 'That didn’t work').waitFor();
  expect(await page.getByTestId('garment-name').inputValue()).toBe('Red jumper');
  await endFaults(served.cloud);
  // For three seconds nobody asks for a renewal again.
  await page.waitForTimeout(3000);
  await page.getByTestId('save').click();
  await page.getByTestId('remove-garment').waitFor();
  await shown(page, 'Wool and hand wash').waitFor();

  await page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();
  await openFeature(page, 'Wardrobe');
  await shown(page, 'Red jumper').click();
  await page.getByTestId('remove-garment').click();
  await page.getByTestId('confirm-removal').click();
  await shown(page, 'Scan a care label').waitFor();
  // count() doesn't wait. It's meaningful only because the line before has waited for the
  // wardrobe's empty state.
  expect(await page.getByText('Red jumper').count()).toBe(0);
});

journey('the notice of an empty tank opens the tank pass, which is ended', async ({ page, served, control }) => {
  const { macAddress } = await control<{ macAddress: string }>('appliances', {
    email: served.email,
    model: 'WM-tankPass',
  });
  // Only tank A is emptied. B keeps its own level, which the page has to show as 38 %.
  await control(`appliances/${macAddress}/tank-pass`, { A: 0 });
  await enterHome(page, served);
  // A notice that is sent before the app has subscribed is lost.
  const notify = async () => {
    await control('notices', { macAddress, sample: 'passTank' });
    await page.waitForTimeout(1000);
    return shown(page, 'See the tanks').count();
  };
  // Each round sends one more notice, until the app hears it. The count can't exceed 1 however
  // many arrive, since shown picks a single element.
  await expect.poll(notify, { timeout: 20_000 }).toBe(1);
  await shown(page, 'See the tanks').click();
  await page.getByTestId('tank-A').getByText('Empty').waitFor();
  await page.getByTestId('tank-B').getByText('38 %').waitFor();

  await page.getByTestId('leave-tank-pass').click();
  await page.getByTestId('confirm-leaving').click();
  await shown(page, 'Leaving the tank pass').waitFor();
  await shown(page, 'You have left the tank pass').waitFor({ timeout: 20_000 });
});
