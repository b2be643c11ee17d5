/*
 * Adds a washing machine from a phone that runs without a device, against a cloud that also plays
 * the radios nearby. `beginAdding` signs in and reaches the search, and `joinAccessPoint` carries
 * on from there when Bluetooth isn't used. The tests then branch into success, a wrong password,
 * lost Wi-Fi, an interrupting notice and an approximate location. Most of them end by checking
 * that the phone is back on its home network with no scan or link left over, and that it reported
 * no problems.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { describe, expect, onTestFinished, test } from 'vitest';
import { controlOf } from '../../cloud/test/controlOf';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms, type Platform } from './bundles';
import { isPage } from './native/ViewTree';
import { openPhone, type Phone } from './openPhone';
import { DOUBLE_TAP_MS, pressInTurn } from './pressInTurn';

/**
 * Umlauts, spaces, `&` and `%` would show a mistake in encoding the password on its way to the
 * appliance.
 */
const WIFI_PASSWORD = 'Grüße & 100% Küche';

interface Options {
  email?: string;
  isVague?: boolean;
}

/** Signs in and goes on until the phone searches for the washing machine nearby. */
async function beginAdding(platform: Platform, { email = 'empty@kuv.example', ...options }: Options = {}) {
  const { cloud, password, close } = await startCloud();
  // Registered right after the start, so the cloud also closes when a later step or the test
  // itself fails.
  onTestFinished(close);
  const phone = openPhone(platform, { cloud, ...options });
  const allowLocation = async () => {
    const allowed = async () => ({ status: 'granted', granted: true, canAskAgain: true });
    const getCurrentPositionAsync = async () => ({ coords: { latitude: 45.46, longitude: 9.18 } });
    Object.assign(phone.modules.ExpoLocation!, { getForegroundPermissionsAsync: allowed, getCurrentPositionAsync });
    return allowed();
  };
  // The permission counts as granted only after the app has asked. `allowLocation` then replaces
  // the other two functions too, so that later checks agree with the answer and a position is
  // available.
  Object.assign(phone.modules.ExpoLocation!, { requestForegroundPermissionsAsync: allowLocation });
  await phone.fill('EMAIL_FIELD', email);
  await phone.fill('PASSWORD_FIELD', password);
  await pressInTurn(phone, 'Sign in', 'Add an appliance', 'type-WM', 'Next', 'Next', 'The sign is blinking');

  const control = controlOf({ url: cloud });
  const nearby = () => control('nearby');
  const { serialNumber } = (await nearby()).appliances[0];
  // `radios` and `wifiState` ask the cloud anew on each call, so they can be polled.
  const radios = async () => (await nearby()).phones;
  const wifiState = async () => (await nearby()).appliances[0].wifiState;
  return { phone, control, serialNumber, radios, wifiState, allowLocation };
}

/** Without Bluetooth: goes on until the phone joins the appliance's access point. */
async function joinAccessPoint({ phone, serialNumber, allowLocation }: Awaited<ReturnType<typeof beginAdding>>) {
  // The search has to have found the appliance before the way without Bluetooth is taken.
  await phone.see('WM-4F2C');
  await pressInTurn(phone, 'Connect without Bluetooth', 'Type the serial number');
  await phone.fill('serial-0', serialNumber);
  await pressInTurn(phone, 'Continue', 'Yes, it’s mine', 'Skip', 'The sign is blinking');
  // Smart punctuation would turn the apostrophe and the two hyphens into other characters. `fill`
  // returns what the field holds afterwards, so the comparison shows that the text was left alone.
  const name = "Tom's -- house";
  expect(await phone.fill('wifi-name', name)).toBe(name);
  await phone.fill('wifi-name', 'Müller & Söhne');
  await pressInTurn(phone, 'Show password');
  // The same check for the password, made after it was switched to be visible, since that changes
  // how the field behaves.
  expect(await phone.fill('wifi-password', name)).toBe(name);
  await pause(DOUBLE_TAP_MS);
  await phone.fill('wifi-password', WIFI_PASSWORD);
  // The phone asks for the location itself when it looks for the network.
  await allowLocation();
  await pressInTurn(phone, 'Connect', 'Join');
}

/**
 * Puts ordinary and secret storage into one string, so a single search covers both.
 */
const keptOn = ({ memory }: Phone) => [...memory.stored.values(), ...memory.secrets.values()].join();

describe.each(platforms)('on %s', (platform) => {
  test('a person adds an appliance by Bluetooth, after a wrong password', async () => {
    const { phone, radios } = await beginAdding(platform);
    // Returns the promise of the poll, so callers have to await it. The count is 1 while the
    // appliance joins and 0 once it is online, which means that the screen may sleep again.
    const screenIsOn = (holds: number) => expect.poll(() => phone.modules.ExpoKeepAwake).toMatchObject({ holds });
    await phone.see('WM-4F2C');
    await pressInTurn(phone, 'Connect', 'Yes, it’s mine', 'Skip', 'Müller & Söhne');
    await phone.fill('wifi-password', 'not-the-one');
    await pressInTurn(phone, 'Connect');
    await phone.see('Where does it stand?');
    await pressInTurn(phone, 'Continue');
    await phone.see('The Wi-Fi password is wrong');
    await pressInTurn(phone, 'Try again');
    // After the failure the password alone is typed again; the network stays chosen.
    await phone.fill('wifi-password', WIFI_PASSWORD);
    await pressInTurn(phone, 'Connect');
    await screenIsOn(1);
    await phone.see('Your appliance is online');
    await screenIsOn(0);
    // The `s` flag lets `.*` run across line breaks, so the pattern checks that the failure was
    // spoken before the success, whatever was said between them.
    expect(phone.spoken.join()).toMatch(/The Wi-Fi password is wrong\n.*Your appliance is online/s);

    // Polled, since the phone may still be returning to its own network when the success is shown.
    await expect.poll(radios).toEqual([{ isScanning: false, links: [], ssid: 'Home' }]);
    expect(keptOn(phone)).not.toContain(WIFI_PASSWORD);
    expect(phone.problems).toEqual([]);
  });

  test('a person adds an appliance through its access point', { timeout: 150_000 }, async () => {
    const adding = await beginAdding(platform);
    const { phone, radios } = adding;
    await joinAccessPoint(adding);
    // The appliance doesn't tell that it has joined.
    await phone.see('Your appliance is online', 60_000);

    await expect.poll(radios).toEqual([{ isScanning: false, links: [], ssid: 'Home' }]);
    expect(phone.problems).toEqual([]);
  });

  test('a phone that loses its Wi-Fi while the appliance joins goes on', async () => {
    const adding = await beginAdding(platform);
    const { phone, control, wifiState } = adding;
    await joinAccessPoint(adding);
    // The Wi-Fi must go while the appliance is joining. Switched off earlier, it could keep the
    // network's name and password from reaching the appliance.
    await expect.poll(wifiState, { timeout: 15_000 }).toMatch(/^join/);
    // By then the phone asks the appliance every second.
    await pause(500);
    await control('nearby/switches', { wifi: false });
    await phone.see('Your appliance is online');
    expect(phone.problems).toEqual([]);
  });

  test('an appliance that is being added is given up where a notice leads to another one’s network', async () => {
    const email = 'single@kuv.example';
    const { phone, control, serialNumber, radios } = await beginAdding(platform, { email });
    // This account already owns an appliance. Its address is needed to send a notice about that
    // one and not about the new one.
    const [{ macAddress }] = await control(`appliances?email=${email}`);
    // With this fault the joining doesn't finish, so it is still going on when the notice arrives.
    await control(`nearby/appliances/${serialNumber}`, { fault: 'neverArrives' });
    await phone.see('WM-4F2C');
    await pressInTurn(phone, 'Connect', 'Yes, it’s mine', 'Müller & Söhne');
    await phone.fill('wifi-password', WIFI_PASSWORD);
    await pressInTurn(phone, 'Connect', 'Continue');
    await phone.see('The appliance is joining your network. Keep the app open.');

    await control('notices', { macAddress, sample: 'washed' });
    await pressInTurn(phone, 'View appliance', 'About this appliance', 'Change Wi-Fi network');
    const pages = () => phone.views().filter(isPage).length;
    // The home, the other appliance, what’s about it, and its network.
    await phone.see('Move to another network');
    // A fifth page would mean that the pages for adding the washing machine still lie beneath.
    await expect.poll(pages).toBe(4);
    phone.goBack();
    await expect.poll(pages).toBe(3);
    // Going through the other appliance's steps shows that the abandoned attempt doesn't block a
    // new one.
    await pressInTurn(phone, 'Change Wi-Fi network', 'Continue', 'Next', 'Next', 'Next', 'Yes, it’s mine');
    await phone.see('Turn the dial to the Wi-Fi sign');
    // Read once and not polled: by now the abandoned attempt must have let go of its scan and its
    // link.
    expect(await radios()).toEqual([{ isScanning: false, links: [], ssid: 'Home' }]);
    expect(phone.problems).toEqual([]);
  });

  // The location is granted here as in the other tests, yet the app asks for it to be turned on
  // because the position is approximate.
  test.runIf(platform === 'android')('with an approximate location the page about it opens', async () => {
    const adding = await beginAdding(platform, { isVague: true });
    const { phone } = adding;
    await joinAccessPoint(adding);
    await phone.see('Turn location on');
    expect(phone.problems).toEqual([]);
  });
});
