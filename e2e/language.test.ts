/*
 * Signs in with the browser's language faked as German, switches it to British English and back
 * while the app runs, then signs out to see that German also holds on the welcome screen, before
 * and after a reload.
 */
import { expect } from 'vitest';
import { inHomeWith, journey, signOut } from './journey';

inHomeWith('WD');

journey('the app speaks the phone’s language, and follows it without a restart', async ({ page, served }) => {
  await page.addInitScript(() => {
    // The getter is run at each access, so a choice takes effect at once. With nothing stored it
    // answers de-DE.
    Object.defineProperty(navigator, 'language', { get: () => sessionStorage.getItem('language') ?? 'de-DE' });
  });
  await page.goto('/');
  await page.getByTestId('EMAIL_FIELD').fill(served.email);
  await page.getByTestId('PASSWORD_FIELD').fill(served.password);
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Meine Geräte' }).waitFor();

  // Each page load gets a new timeOrigin, so an equal value after both switches proves that
  // nothing was reloaded.
  const opened = await page.evaluate(() => performance.timeOrigin);
  const choose = (language: string) =>
    page.evaluate((chosen) => {
      sessionStorage.setItem('language', chosen);
      dispatchEvent(new Event('languagechange'));
    }, language);
  await choose('en-GB');
  await page.getByRole('heading', { name: 'My appliances' }).waitFor();
  await choose('de-DE');
  await page.getByRole('heading', { name: 'Meine Geräte' }).waitFor();
  expect(await page.evaluate(() => [performance.timeOrigin, document.documentElement.lang])).toEqual([opened, 'de']);

  await signOut(page);
  await page.getByRole('heading', { name: 'Willkommen' }).waitFor();
  await page.reload();
  await page.getByRole('heading', { name: 'Willkommen' }).waitFor();
});
