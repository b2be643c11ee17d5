import type { Locator } from 'playwright';
import { expect } from 'vitest';
import { closeTip, enterHome, findAppliance, inHomeWith, journey, startCard } from './journey';

inHomeWith('AC', 'WD');

/** Taps the same spot several times, even if the control there has been replaced. */
async function tap(control: Locator, times: number) {
  await control.click({ trial: true });
  const { x, y, width, height } = (await control.boundingBox())!;
  for (let count = 0; count < times; count++) {
    await control.page().mouse.click(x + width / 2, y + height / 2);
    await control.page().waitForTimeout(100);
  }
}

journey('the second tap of a double tap hits nothing else', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WD')}`).click();
  await startCard(page);

  // A second tap would close the dialog that the first one has opened.
  await tap(page.getByTestId('stopProgram'), 2);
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
  expect(await page.getByTestId('sign-out').isVisible()).toBe(true);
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
  await expect.poll(value).toBe(before + 3);
});
