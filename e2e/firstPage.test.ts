import { expect } from 'vitest';
import { journey } from './journey';

journey('the logo is visible before any script has loaded, and is replaced by the sign-in', async ({ page }) => {
  let send = () => {};
  const allowed = new Promise<void>((resolve) => (send = resolve));
  await page.route('**/*.js', async (route) => {
    await allowed;
    await route.continue();
  });
  await page.goto('/', { waitUntil: 'commit' });
  await page.locator('#logo').waitFor();
  send();
  await page.locator('#logo').waitFor({ state: 'detached' });
  await page.getByRole('textbox').first().waitFor();
});

journey('the sign-in does not load the scripts of the home screen', async ({ page }) => {
  const scripts: string[] = [];
  page.on('request', (request) => request.resourceType() === 'script' && scripts.push(request.url()));
  await page.goto('/');
  await page.getByTestId('EMAIL_FIELD').waitFor();
  await page.waitForLoadState('networkidle');
  expect(scripts.filter((address) => /\/(home|subsystems|afterHome|common)[.-]/.test(address))).toEqual([]);
});
