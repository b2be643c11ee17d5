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
let washerCard: string;

beforeEach(async () => {
  const started = await startCloud();
  onTestFinished(started.close);
  ({ cloud, password } = started);
  const [washer] = await (await fetch(`${cloud}/control/appliances?email=${email}`)).json();
  washerCard = `appliance-${washer.macAddress}`;
});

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
    await phone.press(washerCard);
    await phone.press('start-PROGRAMS.WM_WD.MIXED');
    // At night the washer first offers to rest before the spin.
    if ((new Date().getHours() + 2) % 24 < 9) await phone.press('answer-goOn');
    await phone.press('answer-start');
    await phone.see('Weighing the load');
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

  test('two phones of the same model and account both stay connected to the broker', async () => {
    const phones = [openPhone(platform, { cloud }), openPhone(platform, { cloud })];
    for (const phone of phones) {
      await signIn(phone);
      await expect.poll(phone.connections).toContain(true);
    }
    await pause(TAKEOVER_MS);
    expect(phones.map((phone) => phone.connections())).toEqual([[true], [true]]);
  });

  test('a geofence event that starts the closed app finds the registered background task', async () => {
    const phone = openPhone(platform, { cloud, isHeadless: true });
    const answers = { notifyTaskFinishedAsync: vi.fn<() => void>(), unregisterTaskAsync: vi.fn<() => void>() };
    Object.assign(phone.modules.ExpoTaskManager!, answers).emit('executeTask', {
      data: { eventType: 1, region: { identifier: 'market' } },
      executionInfo: { eventId: '1', taskName: 'kuv-geofence' },
    });
    await expect.poll(() => answers.notifyTaskFinishedAsync).toHaveBeenCalled();
    // Unregistering would be the reaction to a background task that isn't defined.
    expect(answers.unregisterTaskAsync).not.toHaveBeenCalled();
    expect(phone.problems).toEqual([]);
  });
});
