/*
 * Checks two widgets of the home by the numbers they show. The water journey notes drinks and sets
 * a goal, then loads the page afresh to see whether both come back, also in the statistics. The
 * scale journey weighs laundry against the washing machine's capacity, and changes the unit in
 * between.
 */
import { expect } from 'vitest';
import { enterHome, forgetAnswers, journey } from './journey';

journey('water is noted, kept by the cloud, and shown in the statistics', async ({ page, served }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const today = () => expect.poll(() => page.getByTestId('water-today').innerText());
  const tile = page.getByTestId('widget-HUBS.WIDGET.WATER_TRACKER');
  await enterHome(page, served);

  await tile.click();
  await press('Set my goal');
  await page.getByRole('textbox', { name: 'Daily goal' }).fill('2400');
  await page.getByTestId('save').click();
  await page.getByRole('button', { name: '+250 ml' }).dblclick();
  // The double click adds twice 250 ml, so 750 ml were there before.
  await today().toMatch(/Today\s+1250 ml/);

  // Without the stored answers, the amounts after the reload have to come from the cloud.
  await forgetAnswers(page);
  await page.addLocatorHandler(page.getByRole('button', { name: 'Do it later' }), (later) => later.click());
  await page.goto('/');
  await tile.click();
  await today().toMatch(/Today\s+1250 ml\s+Daily goal\s+2400 ml/);

  await press('More');
  await press('Statistics');
  await page.getByText('Day', { exact: true }).click();
  // 1250 ml are shown in litres with one decimal.
  await page.getByText('1.3 l', { exact: true }).waitFor();
});

journey('with a single washing machine the scale uses its capacity, in the chosen unit', async ({ page, served }) => {
  await enterHome(page, { ...served, email: 'single@kuv.example' });
  await page.getByTestId('widget-HUBS.WIDGET.SMART_VIRTUAL_SCALE_NAME').click();
  await page.getByRole('button', { name: /Jeans/ }).last().dblclick();
  await page.getByText('1,40 / 9,00 kg').waitFor();

  await page.getByRole('link', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Weight: kg' }).click();
  await page.getByRole('radio', { name: 'Pound' }).click();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  // The same load in pounds: 1.40 kg × 2.2046 ≈ 3.09, and 9 kg × 2.2046 ≈ 19.84.
  await page.getByText('3,09 / 19,84 lb').waitFor();
});
