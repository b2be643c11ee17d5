/*
 * Adds appliances to an account in the ways the app offers: by Bluetooth, by the appliance's
 * access point, with a scanned Wi-Fi code, or by serial number alone. The helpers each cover a
 * stretch of that flow, and a journey strings them together after `enter` has created its account.
 * The control interface puts appliances nearby, gives them faults and tells what they and the
 * phone are doing. Several journeys end by checking that the phone's radios are at rest. The
 * others move an appliance to another network or update its firmware.
 */
import { chromium, type Page } from 'playwright';
import { encodeQR } from 'qr';
import { expect, vi } from 'vitest';
import { chromiumOptions } from '../scripts/chromium.mjs';
import { cameraThatSees } from './cameraThatSees';
import type { Control } from '../cloud/test/controlOf';
import { enterHome, findAppliance, journey, newPhone } from './journey';

// Some waits below may take 60 seconds by themselves, so a journey needs more than that in all.
vi.setConfig({ testTimeout: 120_000 });

/**
 * Only the fields that the journeys read. The answers hold more, such as `ssid` and `fwVersion`,
 * which are compared as plain objects.
 */
type Nearby = Record<'serialNumber' | 'macAddress' | 'bluetoothName', string>;

const PASSWORD = 'Kitchen-2026';

/**
 * Ignores matches that are in the document but hidden, and takes the first, as a text that occurs
 * twice would otherwise be an error.
 */
const see = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();

async function tap(page: Page, ...names: string[]) {
  // Each click waits for its button, so a list of names can lead across several pages, and a
  // repeated name stands for the same button on successive pages. Two visible buttons of one name
  // make it fail.
  for (const name of names) await page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
}

/** With an account of its own, in a country where nothing is asked or offered on the way. */
async function enter(page: Page, control: Control, password: string, email: string, washerSections = {}) {
  // The account and its settings have to exist before the app signs in with them.
  await control('accounts', { like: 'few@kuv.example', email });
  await control('sections/WM', { email, ...washerSections });
  await enterHome(page, { email, password });
}

async function chooseType(page: Page, type: string) {
  await page.getByTestId('AddApplianceBtn').click();
  await page.getByTestId(`type-${type}`).click();
}

async function typeSerialNumber(page: Page, serialNumber: string) {
  await tap(page, 'Type the serial number');
  await page.getByTestId('serial-0').fill(serialNumber);
  await tap(page, 'Continue', 'Yes, it’s mine');
}

/** Appliances with another Bluetooth name than their MAC address suggests aren't selected at once. */
async function connectTo(page: Page, { bluetoothName }: Nearby) {
  // Two pages follow each other with the same button.
  await tap(page, 'Done, next', 'Done, next');
  await page.getByText(bluetoothName, { exact: true }).filter({ visible: true }).click();
  await tap(page, 'Connect');
}

async function connectWith(page: Page, password: string) {
  await page.getByTestId('wifi-name').press('Enter');
  // Matches only while the password field has the focus, so it also checks that Enter in the name
  // field has moved on to it.
  const field = page.getByTestId('wifi-password').and(page.locator(':focus'));
  await field.fill(password);
  await field.press('Enter');
}

/** Tells, from now on, how many parts of the app keep the screen on. */
async function followScreen(page: Page) {
  await page.evaluate(() => {
    // The count is kept on the body, where a locator can wait for it. Without a lock so far there
    // is no attribute: the first request makes it 1, and its release 0.
    const change = (by: number) =>
      (document.body.dataset.holds = String(Number(document.body.dataset.holds ?? 0) + by));
    // Replaces the browser's function in the present document only. Call this before the screen is
    // held, and again after a reload.
    navigator.wakeLock.request = async () => {
      change(1);
      return { release: async () => void change(-1) } as WakeLockSentinel;
    };
  });
  // Waiting for 0 succeeds only after a lock was taken and released, as the attribute is missing
  // until then.
  return (holds: number) => page.locator(`body[data-holds="${holds}"]`).waitFor({ state: 'attached' });
}

async function expectRadiosAtRest(control: Control) {
  // Exactly one phone that neither scans nor keeps a link, and that is back in its own network. It
  // is polled, as links may still be closing when the last page appears.
  const atRest = { phones: [{ isScanning: false, links: [], ssid: 'Home' }] };
  await expect.poll(() => control<object>('nearby')).toMatchObject(atRest);
}

journey('a washer is added by Bluetooth after a wrong password', async ({ page, served, control }) => {
  await enter(page, control, served.password, 'bluetooth@kuv.example', { quickPair_enabled: true });
  await chooseType(page, 'WM');
  await tap(page, 'Next', 'Next', 'The sign is blinking', 'Connect', 'Yes, it’s mine', 'Home');
  // Differs from the right password only in its first letter, which must be enough to be refused.
  await connectWith(page, 'kitchen-2026');
  await see(page, 'The Wi-Fi password is wrong');
  await tap(page, 'Try again');
  // Only the password was wrong, so the name has to be kept for the second try.
  expect(await page.getByTestId('wifi-name').inputValue()).toBe('Home');
  await connectWith(page, PASSWORD);
  // It goes on joining, and is then only waited for.
  await see(page, 'The appliance is joining your network');
  await tap(page, 'Back', 'Connect');
  await see(page, 'Your appliance is online');
  // The pattern ignores case, so it finds the wrong password as well as the right one, in either
  // storage or in the address.
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, location.href]))).not.toMatch(
    /kitchen-2026/i,
  );
  await tap(page, 'Continue');

  const macAddress = '02-4b-55-56-4f-2a';
  await page.getByTestId(`appliance-${macAddress}`).getByText('Ready').waitFor();
  // Shows that the new appliance is followed live, as its card has to change without a reload.
  await control(`appliances/${macAddress}/status`, { machMode: 2 });
  await page.getByTestId(`appliance-${macAddress}`).getByText('Running').waitFor();
  await expectRadiosAtRest(control);

  // The next appliance joins the same network, without its password being typed again.
  const washer = await control<Nearby>('nearby', { model: 'WM-tankPass' });
  await chooseType(page, 'WM');
  await tap(page, 'Next', 'Next', 'The sign is blinking');
  await page.getByText(washer.bluetoothName, { exact: true }).filter({ visible: true }).click();
  await tap(page, 'Connect', 'Yes, it’s mine', 'Home');
  expect(await page.getByTestId('wifi-password').inputValue()).toBe(PASSWORD);
  await tap(page, 'Connect', 'Continue');
  await see(page, 'Open it to set up its detergent tanks before the first wash.');
});

journey('who looks at a notice while an appliance joins comes back to it', async ({ page, served, control }) => {
  const email = 'interrupted@kuv.example';
  // With this fault the appliance doesn't come online, which keeps the flow waiting until the
  // notice has been looked at.
  const dishwasher = await control<Nearby>('nearby', { model: 'DW', fault: 'neverArrives' });
  await enter(page, control, served.password, email);
  await chooseType(page, 'DW');
  await tap(page, 'Next', 'Next');
  await typeSerialNumber(page, dishwasher.serialNumber);
  await connectTo(page, dishwasher);
  await tap(page, 'Home');
  await connectWith(page, PASSWORD);
  await see(page, 'The appliance is joining your network');
  await control('notices', { macAddress: await findAppliance(control, email, 'WD'), sample: 'washed' });
  await tap(page, 'View appliance');
  await page.getByTestId('phase').waitFor();
  // Lifted while another page is in front, so the appliance can come online behind it. Going back
  // then has to lead to the result and not to the start of the flow.
  await control(`nearby/appliances/${dishwasher.serialNumber}`, { fault: null });
  await page.getByTestId('back').filter({ visible: true }).click();
  await see(page, 'Your appliance is online');
});

journey('an appliance that is offline moves to another network', async ({ page, served, control }) => {
  const email = 'moved@kuv.example';
  await enter(page, control, served.password, email);
  const macAddress = await findAppliance(control, email, 'DW');
  // An empty change alters nothing and answers with the present state, so this serves for reading
  // and for polling.
  const dishwasher = () => control<Nearby>(`nearby/appliances/${macAddress}`, {});
  await control(`appliances/${macAddress}/disconnect`, {});
  const card = page.getByTestId(`appliance-${macAddress}`);
  await card.click();
  await tap(page, 'Get it back online', 'Change Wi-Fi network', 'Continue', 'Next', 'Next', 'Next', 'Yes, it’s mine');
  await see(page, 'Switch it on');
  // Read at this moment for its Bluetooth name, as the journey has known only its MAC address so
  // far.
  await connectTo(page, await dishwasher());
  await tap(page, 'Müller & Söhne');
  // Umlauts, spaces, & and % would be garbled if the password were encoded wrongly on its way to
  // the appliance.
  await connectWith(page, 'Grüße & 100% Küche');
  await see(page, 'The appliance is joining your network');
  // Asks the appliance itself, as the app can't show yet that it has joined. Going back any sooner
  // might still find it on Bluetooth.
  await expect.poll(dishwasher).toMatchObject({ ssid: 'Müller & Söhne', wifiState: 'joined' });
  // By now it has left Bluetooth, so it can only be waited for: without its word, for half a minute.
  await tap(page, 'Back', 'Connect');
  await page.getByText('The network has been changed').waitFor({ timeout: 60_000 });
  await tap(page, 'Continue');
  await card.getByText('Ready').waitFor();
  await expectRadiosAtRest(control);
});

journey('a hood is added by its access point, with an unusual Wi-Fi name', async ({ page, served, control }) => {
  // Without Bluetooth the app has to offer the way by the access point.
  const hood = await control<Nearby>('nearby', { model: 'HO', fault: 'noBluetooth' });
  await enter(page, control, served.password, 'access-point@kuv.example');
  await chooseType(page, 'HO');
  await tap(page, 'Next', 'Next');
  await typeSerialNumber(page, hood.serialNumber);
  await tap(
    page,
    'Done, next',
    'Done, next',
    'Connect without Bluetooth',
    'Choose from networks nearby',
    'Müller & Söhne',
  );
  await connectWith(page, 'Grüße & 100% Küche');
  await tap(page, 'Join');
  // Longer, as an appliance may not tell that it has joined.
  await page.getByText('Your appliance is online').waitFor({ timeout: 60_000 });
  await tap(page, 'Continue');
  await page.getByTestId(`appliance-${hood.macAddress}`).waitFor();
  // Matters most here, as the phone has left its own network to join the hood's and must have
  // returned to it.
  await expectRadiosAtRest(control);
});

journey(
  'the camera tells a Wi-Fi code from a label, and takes the network from it',
  async ({ page, served, control }) => {
    // A neighbour's hood, which is found as well.
    await control('nearby', { model: 'HO' });
    // There are two hoods now, so `connectTo` has to pick this one by its Bluetooth name.
    const hood = await control<Nearby>('nearby', { model: 'HO' });
    // The page shows the code to the camera of the second browser. T, S and P hold the kind of
    // security, the network's name and its password.
    await page.setContent(
      `<div style="margin: 100px 30px">${encodeQR('WIFI:T:WPA;S:Müller & Söhne;P:Grüße & 100% Küche;;', 'svg')}</div>`,
    );
    // The camera is set by arguments at launch, so it needs a browser of its own. `args` comes
    // after the spread and replaces any arguments among the shared options.
    const browser = await chromium.launch({ ...(await chromiumOptions()), args: await cameraThatSees(page) });
    try {
      // Permission is granted beforehand, as a prompt of the browser could not be answered from
      // the page.
      const phone = await (await newPhone(browser, served, { permissions: ['camera'] })).newPage();
      await enter(phone, control, served.password, 'camera@kuv.example');
      await chooseType(phone, 'HO');
      await tap(phone, 'Next', 'Next', 'Scan the QR code');
      // The same code is read twice: refused here, where a serial number is wanted, and accepted
      // later for the network, whose password then isn't typed.
      await see(phone, 'This code isn’t a serial number');
      await typeSerialNumber(phone, hood.serialNumber);
      await connectTo(phone, hood);
      await tap(phone, 'Enter another network', 'Scan a Wi-Fi QR code');
      await see(phone, 'Your appliance is online');
    } finally {
      // Closed even if a step fails, as this browser was launched here.
      await browser.close();
    }
  },
);

journey('the flow waits for a slow configuration, and a deep link skips no step', async ({ page, served, control }) => {
  // Set before signing in, so that the slow answers are still due when the flow begins.
  await control('faults', { path: '/home', delayMs: 2500, times: 2 });
  await enter(page, control, served.password, 'hasty@kuv.example', { quickPair_enabled: true });
  await chooseType(page, 'WM');
  await tap(page, 'Next', 'Next');
  await see(page, 'The sign is blinking');
  // Opens the page for the network without the steps before it. The app has to show home instead,
  // where the button for adding an appliance can be pressed.
  await page.goto('/WifiCredentials');
  await page.getByTestId('AddApplianceBtn').click();
});

journey('an appliance without a connection needs only its serial number', async ({ page, served, control }) => {
  await enter(page, control, served.password, 'unconnected@kuv.example');
  await chooseType(page, 'CVC');
  await tap(page, 'Continue');
  await typeSerialNumber(page, '3900000000000001');
  await see(page, 'Your appliance has been added');
  await tap(page, 'Continue');
  // The appliance was never put nearby, so its address can only be looked up in the account once
  // it has been added.
  await page.getByTestId(`appliance-${await findAppliance(control, 'unconnected@kuv.example', 'CVC')}`).waitFor();
});

journey(
  'old firmware is updated on the way, and the warranty offer ends with the date',
  async ({ page, served, control }) => {
    const dishwasher = await control<Nearby>('nearby', { model: 'DW', fwVersion: '0.9.2' });
    const email = 'firmware@kuv.example';
    // Doesn't use `enter`, as its accounts are offered nothing, and this journey needs the
    // warranty offer.
    await control('accounts', { like: 'single@kuv.example', email });
    await enterHome(page, { email, password: served.password });
    await chooseType(page, 'DW');
    await tap(page, 'Next', 'Next');
    await typeSerialNumber(page, dishwasher.serialNumber);
    await connectTo(page, dishwasher);
    await tap(page, 'Home', 'Update the appliance');
    // Has to be in place before the update starts, or the request to keep the screen on would be
    // missed.
    const screenIsHeldBy = await followScreen(page);
    await tap(page, 'Start now');
    await screenIsHeldBy(1);
    // Going back during the update must ask first, and staying must let it run on to its end.
    await page.goBack();
    await tap(page, 'No, stay');
    await page.getByText('The update is installed').waitFor({ timeout: 60_000 });
    await screenIsHeldBy(0);
    await tap(page, 'Continue');
    await connectWith(page, PASSWORD);
    await see(page, 'Your appliance is online');
    // As "Continue" does, and like it not before a promotion has been looked for.
    await page.getByRole('button', { name: 'Continue' }).filter({ visible: true }).click({ trial: true });
    // From here the browser's way back must lead on to the offer, not back into the finished
    // steps.
    await page.goBack();
    await see(page, 'Get 5 years of warranty');
    await see(page, dishwasher.serialNumber);
    await tap(page, 'Add purchase date', 'Save');
    await page.getByTestId(`appliance-${dishwasher.macAddress}`).waitFor();
    // The update has reached the appliance itself, which went from 0.9.2 to 1.0.0.
    expect(await control(`nearby/appliances/${dishwasher.serialNumber}`, {})).toMatchObject({ fwVersion: '1.0.0' });
    await expectRadiosAtRest(control);
  },
);

journey(
  'an update from the cloud is started from its notice and followed to its end',
  async ({ page, served, control }) => {
    const email = 'campaign@kuv.example';
    await enter(page, control, served.password, email);
    const macAddress = await findAppliance(control, email, 'WD');
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.getByTestId('phase').waitFor();
    // A notice that comes before the app has subscribed is lost.
    await vi.waitFor(
      async () => {
        // Sent anew on each attempt. With up to 5 seconds of waiting each, about six attempts fit
        // into the 30.
        await control(`appliances/${macAddress}/update`, { version: '2.5.0' });
        await page.getByText('View update').waitFor({ timeout: 5000 });
      },
      { timeout: 30_000 },
    );
    // The washer-dryer is running, so a press only tells why the update has to wait.
    await tap(page, 'View update', 'Update now');
    await expect.poll(() => page.getByText('Wait until no program is running').count()).toBe(2);
    // Ends the running program, which is what the update was waiting for.
    await control(`appliances/${macAddress}/status`, { machMode: '1', prPhase: '0' });
    await vi.waitFor(
      async () => {
        // The app may not have heard yet that the program has ended. A press then starts nothing,
        // so it is repeated until the progress shows.
        await tap(page, 'Update now');
        await page.getByText('Getting the update').waitFor({ timeout: 2000 });
      },
      { timeout: 20_000 },
    );
    await page.getByText('Version 2.5.0 has been installed.').waitFor({ timeout: 60_000 });
  },
);
