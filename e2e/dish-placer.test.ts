import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('DW');

journey('a dishwasher shows in which basket a glass goes', async ({ page, served, control }) => {
  const dishwasher = await findAppliance(control, served.email, 'DW');
  const press = (name: string) => page.getByTestId(name).click();
  await enterHome(page, served);
  await press(`appliance-${dishwasher}`);
  await page.getByText('Features', { exact: true }).click();
  await press('wheel-CrockerySelection');
  await page.getByRole('radio', { name: 'Glasses and mugs' }).click();
  await press('placer-next-0');
  // The first request fails and is repeated.
  await control('faults', { path: '/positions', status: 500 });
  await page.getByRole('radio', { name: 'Wine glass' }).click();
  await press('placer-next-1');
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('Upper basket').waitFor();
  await press('placer-again');
  await page.getByRole('radio', { name: 'For preparing' }).click();
  await press('placer-next-0');
  await expect.poll(() => page.getByRole('radio', { name: 'Wine glass' }).count()).toBe(0);
  await page.getByRole('radio', { name: 'Wooden board' }).click();
  await press('placer-next-1');
  await page.getByText(/Better wash it by hand/).waitFor();
});
