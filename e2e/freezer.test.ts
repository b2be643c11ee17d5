/*
 * Changes the mode of a freezer and its ice maker through their pages, then opens the comparison
 * of its door openings. After each change the journey returns to a page that has to show the new
 * state.
 */
import { enterHome, inHomeWith, journey } from './journey';

inHomeWith('FRE');

journey('a freezer takes a mode, switches its ice maker and counts its openings', async ({ page, served, control }) => {
  // The appliance is requested before `enterHome`, so it's already there when the home first
  // loads.
  const { macAddress } = await control<{ macAddress: string }>('appliances', { email: served.email, model: 'FRE-ice' });
  await enterHome(page, served);
  // The tall window brings a card far down the home screen into view; once it's clicked, the
  // journey goes on at the size of a phone.
  await page.setViewportSize({ width: 390, height: 4400 });
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.setViewportSize({ width: 390, height: 844 });
  const goBack = () => page.getByRole('button', { name: 'Back' }).click();

  await page.getByTestId('freezer-MODE_SELECTION').click();
  await page.getByRole('radio', { name: /^Super freeze/ }).click();
  await page.getByTestId('confirm-option').click();
  await page.getByTestId('phase').getByText('Super freeze').waitFor();

  await page.getByTestId('ice-maker').click();
  await page.getByTestId('ice-CRUSHED').click();
  await page.getByTestId('make-ice').click();
  await goBack();
  await page.getByTestId('ice-CRUSHED').getByText('On', { exact: true }).waitFor();
  await goBack();

  await page.getByTestId('door_openings').click();
  await page.getByTestId('doors-comparison').waitFor();
});
