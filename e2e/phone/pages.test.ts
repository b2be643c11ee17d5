import { beforeEach, describe, expect, onTestFinished, test } from 'vitest';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms } from './bundles';
import { isPage, within } from './native/ViewTree';
import { openPhone, type Phone } from './openPhone';
import { pressInTurn } from './pressInTurn';

const pageIn = (phone: Phone) => phone.views().findLast(isPage)!;

describe.runIf(platforms.includes('ios'))('on an iPhone', () => {
  let cloud: string;
  let password: string;
  beforeEach(async () => {
    const started = await startCloud();
    onTestFinished(started.close);
    ({ cloud, password } = started);
  });

  test('a swipe leaves a page from the edge alone, and never one that asks first', async () => {
    const phone = openPhone('ios', { cloud });
    await pressInTurn(phone, 'Create an account', 'Email', 'Continue');
    await phone.see('One account for your whole home');
    await pressInTurn(phone, 'Continue');
    await phone.fill('NAME_FIELD', 'Anna');
    await expect.poll(() => pageIn(phone).props.gestureEnabled).toBe(false);
    await phone.fill('NAME_FIELD', '');
    await expect
      .poll(() => pageIn(phone).props)
      .toMatchObject({ gestureEnabled: true, fullScreenSwipeEnabled: 'false' });
    expect(phone.problems).toEqual([]);
  });

  test('a sheet, which begins below the clock, leaves no room for it', async () => {
    const phone = openPhone('ios', { cloud });
    await phone.fill('EMAIL_FIELD', 'single@kuv.example');
    await phone.fill('PASSWORD_FIELD', password);
    await pressInTurn(phone, 'Sign in', 'user-profile-button', 'my-data');
    await phone.see('close-profile');
    expect(within(pageIn(phone)).map(({ props }) => props.top)).toContain(16);
    expect(phone.problems).toEqual([]);
  });
});

test.each(platforms)('on %s an error that nobody catches is reported, and the app goes on', async (platform) => {
  const phone = openPhone(platform, {});
  await phone.see('EMAIL_FIELD');
  phone.emit('appStateDidChange', null);
  expect(phone.problems).toEqual([expect.stringContaining('TypeError')]);
});
