import { describe, expect, onTestFinished, test } from 'vitest';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms, type Platform } from './bundles';
import { openPhone } from './openPhone';
import { pressInTurn } from './pressInTurn';

const PATIENCE = { timeout: 15_000 };

interface Trigger {
  type?: string;
  channelId?: string;
  delivery?: string;
}

/** Signs in, pairs the probe and starts cooking with a target of 74 °C. */
async function beginCooking(platform: Platform) {
  const { cloud, password, close } = await startCloud();
  onTestFinished(close);
  const setProbe = (condition: object) =>
    fetch(`${cloud}/control/probes/02-4b-55-56-7c-01`, { method: 'POST', body: JSON.stringify(condition) });
  const bluetooth = async () => (await (await fetch(`${cloud}/control/nearby`)).json()).phones[0];
  await setProbe({ temperature: 12, warming: 0 });

  const phone = openPhone(platform, { cloud });
  /** Android's channels, by id. Their first settings stay for good. */
  const channels = new Map<string, object>();
  Object.assign(phone.modules.ExpoNotificationChannelManager ?? {}, {
    setNotificationChannelAsync: async (id: string, channel: object) => channels.has(id) || channels.set(id, channel),
  });
  await phone.fill('EMAIL_FIELD', 'empty@kuv.example');
  await phone.fill('PASSWORD_FIELD', password);
  await pressInTurn(phone, 'Sign in', 'Add an appliance', 'type-SP', 'SP-7C01', 'Connect', 'Skip');
  await phone.see('12\u00A0°C');
  await pressInTurn(phone, 'Start cooking', 'Start cooking', 'Next', 'Keep the screen on', 'Start cooking', 'Got it');
  return { phone, channels, setProbe, bluetooth };
}

describe.each(platforms)('on %s', (platform) => {
  test('a probe is paired, and calls with the app in the background: when its link drops, and at its goal', async () => {
    const { phone, channels, setProbe, bluetooth } = await beginCooking(platform);
    const calls: object[] = [];
    let channelId = '';
    Object.assign(phone.modules.ExpoNotificationScheduler ?? {}, {
      async scheduleNotificationAsync(id: string, content: object, trigger: Trigger | null) {
        // Only put off, for as long as the app runs. The call for a lost probe is a timer, in case that comes back.
        if (trigger?.type === 'date' && trigger.delivery !== 'alarmClock') return id;
        channelId = trigger?.channelId ?? '';
        return String(calls.push(content));
      },
    });

    await expect.poll(phone.isKeptAwake, PATIENCE).toBe(platform === 'android');
    await pressInTurn(phone, 'Features', 'choice-SP.FOOD_CATEGORY.POULTRY', 'next', 'choice-TURKEY', 'next');
    await pressInTurn(phone, 'End the current dish and start', 'Got it');
    await expect.poll(phone.isKeptAwake, PATIENCE).toBe(platform === 'android');

    // Lost with the app open. Android soon searches for it, an iPhone still waits; once it's locked, neither finds it.
    await setProbe({ isSilent: true });
    await expect.poll(bluetooth, PATIENCE).toMatchObject({ links: [], isScanning: platform === 'android' });
    phone.leave();
    await setProbe({ isSilent: false, temperature: 71 });
    await expect.poll(() => calls.at(-1), PATIENCE).toMatchObject({ title: 'Nearly there', sound: true });

    await setProbe({ isSilent: true });
    await expect.poll(() => calls.at(-1), PATIENCE).toMatchObject({ title: 'No word from the probe', sound: true });
    await setProbe({ isSilent: false, temperature: 75 });
    await expect.poll(() => calls.at(-1), PATIENCE).toMatchObject({ title: 'Your food is ready', sound: true });

    // Below that importance Android shows no banner. iPhones have no channels.
    const loud = platform === 'android' ? { importance: 6, enableVibrate: true } : {};
    expect({ ...channels.get(channelId) }).toMatchObject(loud);

    phone.comeBack();
    await pressInTurn(phone, 'Finish cooking');
    await phone.see('Time beyond the goal');
    await expect.poll(phone.isKeptAwake, PATIENCE).toBe(false);
    expect(phone.problems).toEqual([]);
  });
});
