import { expect } from 'vitest';
import { enterHome, findAppliance, journey } from './journey';

journey("the browser's back button asks about unsaved changes, each time", async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WD')}`).click();
  await page.getByTestId('about').click();
  await page.getByTestId('rename').click();
  await page.getByTestId('name').fill('Cellar');

  await page.goBack();
  await page.getByRole('button', { name: 'No, stay' }).click();
  expect(await page.getByTestId('name').inputValue()).toBe('Cellar');

  await page.goBack();
  await page.getByRole('button', { name: 'Yes, leave' }).click();
  await page.getByTestId('rename').click();
  expect(await page.getByTestId('name').inputValue()).not.toBe('Cellar');

  await page.getByTestId('name').fill('Attic');
  await page.getByTestId('save').click();
  await page.getByTestId('rename').getByText('Attic').waitFor();
});
