/*
 * Uses the browser's own buttons, "Back", "Forward" and reload, where the app has to protect a
 * changed form or close a drawer. The first journey edits a name and tries to leave in several
 * ways before it saves. The second counts positions in the browser's history, because an extra
 * entry there wouldn't be visible on the page.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD');

journey("the browser's back button asks about unsaved changes, each time", async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WD')}`).click();
  await page.getByTestId('about').click();
  await page.getByTestId('rename').click();
  await page.getByTestId('name').fill('Cellar');

  await page.goBack();
  await page.getByRole('button', { name: 'No, stay' }).click();
  expect(await page.getByTestId('name').inputValue()).toBe('Cellar');

  // The timeout lets evaluate return before the reload starts. Listening for the dialog also keeps
  // Playwright from closing it by itself, so it has to be answered below.
  const [question] = await Promise.all([
    page.waitForEvent('dialog'),
    page.evaluate(() => setTimeout(() => window.location.reload())),
  ]);
  expect(question.type()).toBe('beforeunload');
  // Dismissing means staying, so the form and its changed name are still there for the next
  // "Back".
  await question.dismiss();

  // The second "Back" has to ask again, although the first question was answered with staying.
  await page.goBack();
  await page.getByRole('button', { name: 'Yes, leave' }).click();
  await page.getByTestId('rename').click();
  expect(await page.getByTestId('name').inputValue()).not.toBe('Cellar');
  // The page's heading would get the focus together with the browser's tab.
  await expect.poll(() => page.title()).toBe('Name – Kuv');
  expect(await page.getByTestId('name').evaluate((field) => field === document.activeElement)).toBe(true);

  // A saved name is no unsaved change, so the page closes without a question.
  await page.getByTestId('name').fill('Attic');
  await page.getByTestId('save').click();
  await page.getByTestId('rename').getByText('Attic').waitFor();
});

journey('"Back" closes a drawer, which rests while a notice has opened a page', async ({ page, served, control }) => {
  await enterHome(page, served);
  const macAddress = await findAppliance(control, served.email, 'WD');
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.getByTestId('Programs').click();
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();
  await page.getByTestId('program-list').getByText('Cotton', { exact: true }).first().click();
  const drawer = page.getByTestId('confirm-option');
  await page.getByTestId('option-temp').click();
  await drawer.waitFor();
  // Takes away the drawer only; the program page below stays and its option can be opened again.
  await page.goBack();
  await drawer.waitFor({ state: 'detached' });

  await page.getByTestId('option-temp').click();
  await drawer.waitFor();
  const confirmAction = { type: 'IN_APP_SCREEN', screen: 'Help' };
  const notice = { type: 'MAINTENANCE_DUE', title: 'Time to clean', confirmLabel: 'See what to do', confirmAction };
  await control('notices', { macAddress, ...notice });
  await page.getByRole('button', { name: 'See what to do' }).click();
  // The drawer is out of sight under the notice's page, and comes back when that page is left.
  await drawer.waitFor({ state: 'hidden' });
  await page.goBack();
  await drawer.waitFor();

  // A browser skips pages that add an entry after "Back" by themselves, and the next "Back" would leave the app.
  const browser = await page.context().newCDPSession(page);
  // The position comes from the browser's DevTools protocol, as a page's script can read the
  // length of its history but not its place in it.
  const place = async () => (await browser.send('Page.getNavigationHistory')).currentIndex;
  const first = await place();
  await page.goBack();
  await drawer.waitFor({ state: 'detached' });
  // Each "Back" has to use up exactly one entry: from place 5, closing the drawer gives 4 and
  // leaving the program gives 3.
  expect(await place()).toBe(first - 1);
  await page.goBack();
  await page.getByTestId('program-list').waitFor();
  expect(await place()).toBe(first - 2);
  // "Forward" must not reopen what was closed, so the place has to settle at the same entry again.
  await page.goForward();
  await expect.poll(place).toBe(first - 2);
});
