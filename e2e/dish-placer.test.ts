/*
 * Walks through the questions that tell where a piece of crockery goes in a dishwasher, up to a
 * basket for a wine glass and advice against washing a wooden board. On the way a notice from a
 * second dishwasher covers the page, and a request for the position fails. The answers given
 * before must survive both.
 */
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('DW');

const care = {
  type: 'MAINTENANCE_DUE',
  title: 'Time for a wash',
  confirmLabel: 'See what to do',
  confirmAction: { type: 'IN_APP_SCREEN', screen: 'Maintenance' },
};

journey('a dishwasher shows in which basket a glass goes', async ({ page, served, control }) => {
  const dishwasher = await findAppliance(control, served.email, 'DW');
  const { macAddress: other } = await control('appliances', { email: served.email, model: 'DW' });
  const press = (name: string) => page.getByTestId(name).click();
  await enterHome(page, served);
  await connected(control);
  await press(`appliance-${dishwasher}`);
  await page.getByText('Features', { exact: true }).click();
  await press('wheel-CrockerySelection');
  await page.getByRole('radio', { name: 'Glasses and mugs' }).click();
  await press('placer-next-0');
  await page.getByRole('radio', { name: 'Wine glass' }).waitFor();
  // Another dishwasher's notice opens a page above.
  await control('notices', { ...care, macAddress: other });
  // Once these three are pressed, the placer must still be at its second question, as the wine
  // glass is chosen next without starting over.
  for (const name of ['See what to do', 'Got it', 'Back']) await page.getByRole('button', { name }).last().click();
  // The first request fails and is repeated.
  await control('faults', { path: '/positions', status: 500 });
  await page.getByRole('radio', { name: 'Wine glass' }).click();
  await press('placer-next-1');
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('Upper basket').waitFor();
  await press('placer-again');
  await page.getByRole('radio', { name: 'For preparing' }).click();
  await press('placer-next-0');
  // The second question must offer the pieces of the new group, with none left over from the
  // glasses chosen before.
  await expect.poll(() => page.getByRole('radio', { name: 'Wine glass' }).count()).toBe(0);
  await page.getByRole('radio', { name: 'Wooden board' }).click();
  await press('placer-next-1');
  await page.getByText(/Better wash it by hand/).waitFor();
});
