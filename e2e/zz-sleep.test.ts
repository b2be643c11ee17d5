/*
 * Lets the page sleep for a quarter of an hour while an appliance is being connected, and prints
 * what it shows after waking. A fresh account and a nearby appliance are prepared, then the steps
 * of adding it are tapped through up to the wait for the connection. The outcome goes to the
 * console as a list of texts, without an expectation.
 */
import { vi } from 'vitest';
import { enterHome, journey } from './journey';

// The waits alone may take 40 + 11 + 20 seconds.
vi.setConfig({ testTimeout: 150_000 });

journey('sleep', async ({ page, served, control }) => {
  const email = `readershell${Date.now()}@kuv.example`;
  await control('accounts', { like: 'few@kuv.example', email });
  // Has to come before the page loads, so that its timers obey this clock. The `setTimeout` calls
  // of the test itself still take real time.
  await page.clock.install();
  await enterHome(page, { email, password: served.password });
  const made = await control<Record<string, string>>('nearby', { model: 'AW' });
  const tap = async (...names: string[]) => {
    for (const name of names) await page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  };
  const text = async () => (await page.locator('body').innerText()).replace(/\s+/g, ' ').slice(-200);
  try {
    await page.getByTestId('AddApplianceBtn').click();
    await page.getByTestId('type-AW').click();
    await tap('Next', 'Next', 'Type the serial number');
    await page.getByTestId('serial-0').fill(made.serialNumber!);
    await tap('Continue', 'Yes, it’s mine', 'Done, next', 'Done, next');
    await page.getByText(made.bluetoothName!, { exact: true }).filter({ visible: true }).click();
    await tap('Connect', 'Home');
    await page.getByTestId('wifi-password').fill('Kitchen-2026');
    await tap('Connect');
    await page.getByText('Leave it switched on').first().waitFor({ timeout: 40_000 });
  } catch (error) {
    console.log('STUCK', await text(), String(error).slice(0, 300));
    return;
  }
  await new Promise((done) => setTimeout(done, 11_000));
  const show = (state: string) =>
    page.evaluate((value) => {
      // An own property hides the browser's getter. It must be configurable, or the second call
      // couldn't define it again.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  await page.clock.fastForward(15 * 60_000);
  await show('visible');
  const seen: string[] = [];
  for (let i = 0; i < 40; i += 1) {
    await new Promise((done) => setTimeout(done, 500));
    const now = await text();
    // Looks every half second for 20 seconds, and keeps a text just if its first 60 characters
    // differ from those kept last.
    if (seen.at(-1)?.slice(0, 60) !== now.slice(0, 60)) seen.push(now);
  }
  console.log(JSON.stringify(seen, null, 1));
});
