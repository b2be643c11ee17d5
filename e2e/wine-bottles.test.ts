/*
 * Takes one bottle through its life in a wine cellar: entered by hand, saved after an error,
 * counted up, edited and removed. Faults and a delayed request are put in the way, to see that
 * neither the form nor the number of bottles suffers. Each part needs the one before, as they all
 * find the wine by the name and country given in the form.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey, visitWasher } from './journey';

inHomeWith('WC', 'WD');

/**
 * Waits until the button is gone, or the next choice could meet the dialog of this one.
 */
async function choose(page: Page, field: string, choice: string) {
  await page.getByTestId(field).click();
  await page.getByRole('radio', { name: choice }).click();
  await page.getByTestId('confirm-option').click();
  await page.getByTestId('confirm-option').waitFor({ state: 'detached' });
}

journey('a bottle is added despite a notice, sets its zone, is removed', async ({ page, served, control }) => {
  await enterHome(page, served);
  const cellar = await findAppliance(control, served.email, 'WC');
  await page.getByTestId(`appliance-${cellar}`).click();
  await page.getByText('Features').click();
  await page.getByText('Add a bottle').filter({ visible: true }).last().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await page.getByText('Enter by hand').click();
  // From the form the way back leads to the camera.
  await page.getByTestId('bottle-name').waitFor();
  await page.goBack();
  await page.getByText('Enter by hand').filter({ visible: true }).click();

  await page.getByTestId('bottle-name').fill('Wachauer Rosé');
  // Typed with a comma, and expected as 12.50€ once it is saved.
  await page.getByTestId('bottle-price').fill('12,50');
  await choose(page, 'bottle-type', 'Rosé');
  await choose(page, 'bottle-country', 'Austria');
  await page.getByRole('radio', { name: /^Upper zone/ }).click();

  // The form is still about the cellar after a look at another appliance.
  await connected(control);
  await visitWasher(page, control, await findAppliance(control, served.email, 'WD'));

  // The entered text is kept after an error.
  await control('faults', { path: 'bottles', isChange: true, status: 500 });
  // This save meets the fault, so the question about the zone comes twice: the first answer leaves
  // the zone alone, the second adjusts it.
  await page.getByTestId('save').click();
  await page.getByTestId('leave-zone').click();
  await page.getByText('That didn’t work').waitFor();
  await page.getByTestId('save').click();
  await page.getByTestId('adjust-zone').click();

  await page.getByRole('button', { name: 'Wachauer Rosé, Austria', exact: true }).click();
  await page.getByText('12.50€').filter({ visible: true }).waitFor();
  const commands = async () => JSON.stringify(await control('commands'));
  // Awaited first, because the check below would also pass while no command has arrived yet. The
  // upper zone gets its 6 degrees, and the field `tempSelZ2` must not be sent along.
  await expect.poll(commands).toContain('"tempSel":"6"');
  expect(await commands()).not.toContain('tempSelZ2');

  // If an added bottle is only confirmed while the wine is being edited, saving the form must not remove it again.
  await page.route('**/bottles/*/add', (route) => void setTimeout(() => void route.continue(), 1500));
  // The added bottle is on its way for at least 1.5 sebconds, during which the form is opened and
  // the price changed.
  await page.getByRole('button', { name: 'Increase: Bottles' }).filter({ visible: true }).last().click();
  await page.getByTestId('edit-wine').click();
  await page.getByTestId('bottle-price').fill('13');
  // Saving waits for this confirmation, so that the form was opened with the old number and is
  // saved after the new one came.
  await page.getByText('2 bottles').waitFor();
  await page.getByTestId('save').click();
  await page.getByRole('button', { name: 'Wachauer Rosé, Austria', exact: true }).click();
  await page.getByText('13.00€').filter({ visible: true }).last().waitFor();
  const count = page.getByRole('group', { name: 'Bottles' }).filter({ visible: true }).last();
  // The new price and both bottles must have survived the save.
  expect(await count.textContent()).toContain('2');

  await page.getByTestId('edit-wine').click();
  await page.getByTestId('delete-bottle').click();
  await page.getByTestId('confirm-removal').click();
  await page.getByPlaceholder('Search your wines').waitFor();
  await page.getByRole('button', { name: 'Wachauer Rosé, Austria', exact: true }).waitFor({ state: 'detached' });
});
