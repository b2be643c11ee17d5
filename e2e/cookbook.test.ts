/*
 * Opens the dashboard of an `IH` appliance and waits for a recipe's title, which needn't be
 * visible, only in the document.
 */
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('IH');

journey('the texts of recipes are only loaded with recipes', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'IH')}`).click();
  await page.getByText('Beef stew', { exact: true }).first().waitFor({ state: 'attached' });
});
