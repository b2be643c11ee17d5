/*
 * Follows a person through whole visits to the app: signing in and out, starting a program, coming
 * back after a restart or a journey, opening a message. Each test gets a new cloud, and the hook
 * that starts it fills the variables that the tests and signIn share, so the tests of this file
 * can't run at the same time. What outlasts a restart is the phone's memory, which a test hands
 * from a closed phone to the next one.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms } from './bundles';
import { openPhone, type Phone } from './openPhone';

/** Long enough for the broker to disconnect a client when another one connects with the same id. */
const TAKEOVER_MS = 1000;
const email = 'single@kuv.example';

let cloud: string;
let password: string;
let washer: { macAddress: string };
let washerCard: string;

beforeEach(async () => {
  const started = await startCloud();
  // Registered in the hook, this closes the cloud after each test, also after one that fails.
  onTestFinished(started.close);
  ({ cloud, password } = started);
  [washer] = await (await fetch(`${cloud}/control/appliances?email=${email}`)).json();
  washerCard = `appliance-${washer.macAddress}`;
});

/**
 * Returns only when the washer's card is there, so a caller can go on from the list of appliances
 * or close the phone.
 */
async function signIn(phone: Phone) {
  await phone.fill('EMAIL_FIELD', email);
  await phone.fill('PASSWORD_FIELD', password);
  await phone.press('Sign in');
  await phone.see(washerCard);
}

describe.each(platforms)('on %s', (platform) => {
  test('a person signs in, starts a program, sees it run and signs out', async () => {
    const phone = openPhone(platform, { cloud });
    await signIn(phone);
    await expect.poll(() => phone.modules.ExpoNotificationPermissionsModule).toMatchObject({ questions: 1 });
    await phone.press(washerCard);
    // Whether another question comes first depends on the clock. (hour + 2) % 24 is below 9 from
    // 22 to 6 o'clock: 22 gives 0 and 6 gives 8, but 7 gives 9 and 21 gives 23.
    await phone.press('start-PROGRAMS.WM_WD.MIXED');
    // At night the washer first offers to rest before the spin.
    if ((new Date().getHours() + 2) % 24 < 9) await phone.press('answer-goOn');
    await phone.press('answer-start');
    await phone.see('Weighing the load');
    phone.goBack();
    await phone.press('user-profile-button');
    await phone.press('Sign out');
    await phone.see('EMAIL_FIELD');
    expect(phone.problems).toEqual([]);
  });

  test('the person is still signed in at the next start', async () => {
    const before = openPhone(platform, { cloud });
    await signIn(before);
    before.close();
    const phone = openPhone(platform, { cloud, memory: before.memory });
    await phone.see(washerCard);
    expect(phone.problems).toEqual([]);
  });

  test.runIf(platform === 'ios')('an app that was deleted and installed again has no session', async () => {
    const before = openPhone(platform, { cloud });
    await signIn(before);
    before.close();
    // The keychain of an iPhone outlives a deleted app, while its other storage goes. So the
    // secrets stay here, and the app has to conclude from the empty storage that they are left
    // over.
    before.memory.stored.clear();
    const phone = openPhone(platform, { cloud, memory: before.memory });
    await phone.see('EMAIL_FIELD');
    // Showing the sign-in isn't enough: the old secrets have to be removed too. The new phone
    // works on this same memory.
    await expect.poll(() => [...before.memory.secrets.keys()]).toEqual([]);
    expect(phone.problems).toEqual([]);
  });

  test.runIf(platform === 'android')(
    'a new window, as for another size of all that’s shown, shows who is signed in',
    async () => {
      const phone = openPhone(platform, { cloud });
      await signIn(phone);
      await phone.renewWindow();
      await phone.see(washerCard);
      await phone.press('user-profile-button');
      await phone.press('Sign out');
      await phone.see('EMAIL_FIELD');
      // The second new window comes after the sign-out. It must not bring the old session back,
      // and signing in has to work in it.
      await phone.renewWindow();
      await signIn(phone);
      expect(phone.problems).toEqual([]);
    },
  );

  test('after a journey to another time zone the app starts anew', async () => {
    const phone = openPhone(platform, {});
    await phone.see('EMAIL_FIELD');
    // The first absence changes nothing and must not cause a reload. In the second one the time
    // zone changes while the app is away, and coming back has to cause exactly one.
    phone.leave();
    phone.comeBack();
    await expect.poll(phone.reloads).toBe(0);
    phone.leave();
    phone.calendar.timeZone = 'Europe/Berlin';
    phone.comeBack();
    await expect.poll(phone.reloads).toBe(1);
  });

  test('a message that is pressed opens its page', async () => {
    const phone = openPhone(platform, { cloud });
    await signIn(phone);
    const latest = async () => (await (await fetch(`${cloud}/control/push-tokens`)).json())[0]?.latest;
    const confirmAction = { type: 'IN_APP_SCREEN', screen: 'ApplianceDashboardWithTab', macAddress: washer.macAddress };
    const notice = { email, title: 'Done', message: 'Your washing is done.', confirmAction };
    await fetch(`${cloud}/control/notices`, { method: 'POST', body: JSON.stringify(notice) });
    await expect.poll(latest).toMatchObject({ title: 'Done' });
    // Presses the message as the cloud delivered it, not the notice above, so the way from the
    // notice to the page is tested as a whole.
    phone.pressMessage(await latest());
    await phone.see('start-PROGRAMS.WM_WD.MIXED');
    expect(phone.problems).toEqual([]);
  });

  test('two phones of the same model and account both stay connected to the broker', async () => {
    const phones = [openPhone(platform, { cloud }), openPhone(platform, { cloud })];
    for (const phone of phones) {
      await signIn(phone);
      // The first phone has to be connected before the second one signs in, or there would be no
      // connection to take over.
      await expect.poll(phone.connections).toContain(true);
    }
    // A takeover shows only after a while. Checked at once, both phones would still look
    // connected.
    await pause(TAKEOVER_MS);
    expect(phones.map((phone) => phone.connections())).toEqual([[true], [true]]);
  });

  test('a geofence event that starts the closed app finds the registered background task', async () => {
    const phone = openPhone(platform, { cloud, isHeadless: true });
    const answers = { notifyTaskFinishedAsync: vi.fn<() => void>(), unregisterTaskAsync: vi.fn<() => void>() };
    // Object.assign returns the module itself, so both spies are in place before the event goes
    // out.
    Object.assign(phone.modules.ExpoTaskManager!, answers).emit('executeTask', {
      data: { eventType: 1, region: { identifier: 'market' } },
      executionInfo: { eventId: '1', taskName: 'kuv-geofence' },
    });
    // Waiting for the task to finish gives the check below its meaning: before that, nothing could
    // have been unregistered yet.
    await expect.poll(() => answers.notifyTaskFinishedAsync).toHaveBeenCalled();
    // Unregistering would be the reaction to a background task that isn't defined.
    expect(answers.unregisterTaskAsync).not.toHaveBeenCalled();
    expect(phone.problems).toEqual([]);
  });
});
