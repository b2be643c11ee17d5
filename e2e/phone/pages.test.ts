/*
 * Drives the app in a simulated phone and checks what reaches its native views: gesture settings,
 * insets, the colour of the clock, and where Back leads. On iOS a fresh cloud is started before
 * each test, while the Android test starts its own. Steps go through the phone's `fill`, `see` and
 * `pressInTurn`, and the results are then read from the props of the views. Nearly all tests end
 * by expecting an empty `phone.problems`, so an error in the app fails them even if the page looks
 * right.
 */
import { beforeEach, describe, expect, onTestFinished, test } from 'vitest';
import { controlOf } from '../../cloud/test/controlOf';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms } from './bundles';
import { INSETS_OF_CORNERS } from './native/NativeViews';
import { isPage, within } from './native/ViewTree';
import { openPhone, type Phone } from './openPhone';
import { pressInTurn } from './pressInTurn';

/**
 * The last page in the list is the one on top. It's looked up at each call, because pages come, go
 * and change while a test runs.
 */
const pageIn = (phone: Phone) => phone.views().findLast(isPage)!;

describe.runIf(platforms.includes('ios'))('on an iPhone', () => {
  let cloud: string;
  let password: string;
  beforeEach(async () => {
    const started = await startCloud();
    // Registered before anything else can fail, so that the cloud is closed whatever becomes of
    // the test.
    onTestFinished(started.close);
    ({ cloud, password } = started);
  });

  test('a swipe leaves a page from the edge alone, and never one that asks first', async () => {
    const phone = openPhone('ios', { cloud });
    await pressInTurn(phone, 'Create an account', 'Email', 'Continue');
    await phone.see('One account for your whole home');
    await pressInTurn(phone, 'Continue');
    await phone.fill('NAME_FIELD', 'Anna');
    // A typed name is something to lose, so the page must turn the gesture off. Emptying the field
    // below has to turn it on again.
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
    // Some view in the sheet has to start at 16, its plain margin with no inset added.
    expect(within(pageIn(phone)).map(({ props }) => props.top)).toContain(16);
    expect(phone.problems).toEqual([]);
  });

  test('the clock is white on a black page, and dark on those around it', async () => {
    const control = controlOf({ url: cloud });
    // The account is made for this test with a single oven, whose address is known only from the
    // answer and is part of the test id pressed below.
    const { email } = await control<{ email: string }>('accounts', { types: ['OV'] });
    const [oven] = await control<{ macAddress: string }[]>(`appliances?email=${email}`);
    const phone = openPhone('ios', { cloud });
    const clock = () => pageIn(phone).props.statusBarStyle;
    await phone.fill('EMAIL_FIELD', email);
    await phone.fill('PASSWORD_FIELD', password);
    await pressInTurn(phone, 'Sign in', `appliance-${oven!.macAddress}`, 'walkthrough-skip', 'Features');
    expect(clock()).toBe('dark');
    await pressInTurn(phone, 'Look inside');
    // Polled, since nothing here waits for the page to open, and again after going back.
    await expect.poll(clock).toBe('light');
    phone.goBack();
    await expect.poll(clock).toBe('dark');
    expect(phone.problems).toEqual([]);
  });

  test('a list that was opened at home stays drawn below the page of one of its appliances', async () => {
    const phone = openPhone('ios', { cloud });
    await phone.fill('EMAIL_FIELD', 'climate@kuv.example');
    await phone.fill('PASSWORD_FIELD', password);
    await pressInTurn(phone, 'Sign in', 'air-conditioners', 'Workshop', 'walkthrough-skip');
    await phone.see('Programs');
    // The page right below the top one. None of its views may have `display: 'none'`, or the list
    // would be missing while the upper page is swiped away.
    const list = phone.views().filter(isPage).at(-2)!;
    expect(within(list).some(({ props }) => props.display === 'none')).toBe(false);
    expect(phone.problems).toEqual([]);
  });

  test('a page on an iPad begins below the system’s buttons', async () => {
    const phone = openPhone('ios', { isTablet: true });
    await phone.see('EMAIL_FIELD');
    expect(within(pageIn(phone)).map(({ props }) => props.paddingTop)).toContain(INSETS_OF_CORNERS.top);
  });
});

test.runIf(platforms.includes('android'))('Android’s Back leads through a web page’s own pages first', async () => {
  const { cloud, password, close } = await startCloud();
  onTestFinished(close);
  const phone = openPhone('android', { cloud });
  await phone.fill('EMAIL_FIELD', 'single@kuv.example');
  await phone.fill('PASSWORD_FIELD', password);
  await pressInTurn(phone, 'Sign in', 'user-profile-button', 'my-data');
  // Looked up at each call: it's undefined before the web page opens and again once it's closed.
  const webView = () => phone.views().find(({ name }) => name === 'RNCWebView');
  await expect.poll(webView).toBeDefined();
  // The test itself reports the navigation. With `canGoBack: true` Back belongs to the web page,
  // so the app's page stays; after the same event with `false`, Back closes it.
  phone.tell(webView()!, 'topLoadingStart', { url: 'https://a.example/2', canGoBack: true });
  phone.goBack();
  await phone.see('close-profile');
  phone.tell(webView()!, 'topLoadingStart', { url: 'https://a.example/1', canGoBack: false });
  phone.goBack();
  await expect.poll(webView).toBeUndefined();
  expect(phone.problems).toEqual([]);
});

test.each(platforms)('on %s an error that nobody catches is reported, and the app goes on', async (platform) => {
  const phone = openPhone(platform, {});
  await phone.see('EMAIL_FIELD');
  // A listener that reads a property of this `null` throws a TypeError. Exactly one problem is
  // expected, so a second report of the same error would fail too.
  phone.emit('appStateDidChange', null);
  expect(phone.problems).toEqual([expect.stringContaining('TypeError')]);
});
