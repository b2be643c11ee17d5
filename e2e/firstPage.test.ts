/*
 * Watches what the browser loads at the start of the app, and in which order. The journeys hold
 * scripts back, record requests or change the headers of the first page. Routes and listeners are
 * set before the page opens, as they would miss what was loaded earlier.
 */
import { readFileSync } from 'node:fs';
import { expect } from 'vitest';
import { enterHome, journey } from './journey';

journey('the logo is visible before any script has loaded, and is replaced by the sign-in', async ({ page }) => {
  let send = () => {};
  // The promise runs its function at once, so `send` is already the real resolver when the first
  // script is asked for. Until it's called, every script waits in the route.
  const allowed = new Promise<void>((resolve) => (send = resolve));
  await page.route('**/*.js', async (route) => {
    await allowed;
    await route.continue();
  });
  // By default `goto` waits for the load event, which can't come while the scripts are held back.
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
  // Also catches scripts that are fetched in the background after the form has appeared.
  await page.waitForLoadState('networkidle');
  // The name has to fill the part between the slash and a dot or hyphen: `/home-x1.js` counts,
  // `/homepage.js` doesn't.
  expect(scripts.filter((address) => /\/(home|subsystems|afterHome|common)[.-]/.test(address))).toEqual([]);
});

journey('under the policy that README names, the app runs with its own font', async ({ page, served }) => {
  const [policy] = /^default-src .*$/m.exec(readFileSync('README.md', 'utf8')) ?? [''];
  // Live connections need their own entry in the policy. Only the first `http` is replaced, which
  // turns `http:` into `ws:` and `https:` into `wss:`.
  const addresses = `${served.cloud} ${served.cloud.replace('http', 'ws')}`;
  const complaints: string[] = [];
  page.on(
    'console',
    (message) => message.text().includes('Content Security Policy') && complaints.push(message.text()),
  );
  // A page that doesn't come from the network itself may otherwise not ask a cloud on this computer.
  await page.context().grantPermissions(['local-network-access']);
  await page.route('/', async (route) => {
    const response = await route.fetch();
    // The policy travels with the document and then governs all that the page loads, so changing
    // this one response is enough.
    const headers = { ...response.headers(), 'content-security-policy': policy.replaceAll('CLOUD', addresses) };
    await route.fulfill({ response, headers });
  });
  await enterHome(page, served);
  expect(complaints).toEqual([]);
  // Several hosts' tools don't upload such folders.
  const loaded = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  // At least one font file has to be loaded; otherwise a blocked or missing font could pass
  // unnoticed behind a fallback.
  expect(loaded.filter((address) => address.endsWith('.ttf'))).not.toEqual([]);
  expect(loaded.filter((address) => address.includes('node_modules'))).toEqual([]);
});
