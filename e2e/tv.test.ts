/*
 * Uses the phone as a television's remote control and reads the result from the values that the
 * appliance reports back. Volume, channel, search and standby follow each other on one page, so
 * each step starts from the state that the last one left.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('TV');

journey('the phone is a remote control, whose keys act when touched', async ({ page, served, control }) => {
  const tv = await findAppliance(control, served.email, 'TV');
  const press = (name: string) => page.getByTestId(name).click();
  // Polls, as the new value arrives some time after the key was touched.
  const says = (id: string, text: string) => expect.poll(() => page.getByTestId(id).innerText()).toBe(text);
  await enterHome(page, served);
  await press(`appliance-${tv}`);
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();

  // Pale until the app has reached the broker.
  const louder = page.getByTestId('tv-VOLUME-up');
  await expect.poll(() => louder.evaluate((key) => getComputedStyle(key).opacity)).toBe('1');
  // Sent while the finger is still down.
  await louder.hover();
  await page.mouse.down();
  // Checked before the mouse is released, so a key that acts only on release would fail here.
  await says('tv-volume', 'Volume 28');
  await page.mouse.up();
  await press('tv-NUMBERS');
  for (const digit of [1, 0, 4]) await press(`tv-digit-${digit}`);
  await press('tv-digits-submit');
  await says('figure', 'Channel 104');
  await press('tv-SEARCH');
  await page.getByTestId('tv-search').fill('Alps');
  await press('tv-search-submit');
  // Searching the JSON text finds the pair at whatever depth it is, but relies on parName coming
  // before parValue.
  await expect
    .poll(async () => JSON.stringify(await control('commands')))
    .toContain('{"parName":"searchText","parValue":"Alps"}');

  await press('ACTION_BUTTON');
  await says('phase', 'Standby');
  // In standby a key brings up a hint to switch the television on.
  await press('tv-OK');
  await page.getByText(/Switch it on first/).waitFor();
});
