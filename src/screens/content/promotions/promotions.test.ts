/*
 * Runs the real thunks and slice against a test cloud and reads the outcome from the store. The
 * tests share one store, whose promotion state is reset before each of them, while the CMS address
 * and the spinner are set once for the file.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { GeneralFullSpinner } from '@/_shared/kuv-ui/GeneralFullSpinner';
import { env } from '@/app/core/rootConfig';
import { location } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { welcomePopup } from './firstLoginCounter';
import { getDataLifeRay } from './getDataLifeRay';
import { TriggerEventPromo } from './model/promoEnums';
import { endPromoFlow, rewardCopied } from './promoFlow';
import { fetchAvailablePromoCodes, fetchAvailablePromoSpaces, validateCodePromo } from './promoThunks';
import { promoSlice } from './state/promoSlice';

const world = withCloud();
const promo = () => promoSlice.select(world.store.getState());
const spinner = { show: vi.fn<() => void>(), hide: vi.fn<() => void>() };
const ask = (spaceSlug: string, event: TriggerEventPromo = TriggerEventPromo.ENROLLMENT) =>
  world.store.dispatch(fetchAvailablePromoSpaces({ spaceSlug, event, showLoader: true }));
/**
 * Storing the code first clears `invalidPromoCode`, so the flag read afterwards comes from this
 * attempt.
 */
const redeem = (promoCode: string) => {
  world.store.dispatch(promoSlice.actions.setPromoCode(promoCode));
  return world.store.dispatch(validateCodePromo({ promoCode, promoSpaceSlug: 'spring-care' }));
};

beforeAll(async () => {
  // Before this logic is loaded, the thunks' actions are queued, and these tests read the state at once.
  await world.store.loadLogic('promotions');
  // `getDataLifeRay` takes its base address from here at each call, so contents come from the test
  // cloud, too.
  env.CMS_IMAGE_URL = world.cloud.url;
  GeneralFullSpinner.setHandle(spinner);
});
beforeEach(() => void world.store.dispatch(promoSlice.actions.resetPromo()));

test('the content of a promotion isn’t shown for the next one, and the spinner always ends', async () => {
  await ask('spring-care');
  expect(promo()).toMatchObject({
    showPromo: false,
    content: { headerImage: `${world.cloud.url}/assets/pictures/promo-care.webp`, step2: expect.any(String) },
  });
  // A field with nested ones gives its children's names, such as `step2`, and not its own.
  expect(promo().content).not.toHaveProperty('steps');
  expect((await ask('ENROLLMENT')).payload).toBe(true);
  expect(promo().content).toBeUndefined();
  // Once for the promotion found and once for the one rejected.
  expect(spinner.hide).toHaveBeenCalledTimes(2);
});

test('the promotion for the first sign-in opens again until its code is copied, and its link always works', async () => {
  const open = () => ask('spring-care', TriggerEventPromo.FIRST_LOGIN);
  async function close() {
    world.store.dispatch(endPromoFlow());
    // Ending the flow leaves `promoFlowEnded` true, so the state is cleared again for the next
    // round.
    world.store.dispatch(promoSlice.actions.resetPromo());
    return welcomePopup.isDue();
  }
  await open();
  expect(promo().showPromo).toBe(true);
  // The count of closings is now 1, below the limit of 3.
  expect(await close()).toBe(true);
  // Closings of a linked promotion aren't counted, so the count stays at 1. If they were, it would
  // reach 3 in the second round and the popup would no longer be due.
  for (let time = 0; time < 3; time += 1) {
    world.store.dispatch(promoSlice.actions.setFromDeepLink(true));
    await open();
    expect(await close()).toBe(true);
  }
  const redeemAtLast = () => world.store.dispatch(promoSlice.actions.promoRewardGiven({ code: 'KUV' } as never));
  await open();
  // The second counted closing: 2 of 3.
  expect(await close()).toBe(true);
  await open();
  redeemAtLast();
  // Still 2, as closing after a reward isn't counted.
  expect(await close()).toBe(true);
  await open();
  redeemAtLast();
  // Sets the count to 3. It must come before `close`, which clears the event that `rewardCopied`
  // looks for.
  world.store.dispatch(rewardCopied());
  expect(await close()).toBe(false);
  // The thunk doesn't look at the count of closings, so the promotion can still be fetched.
  expect((await open()).meta.requestStatus).toBe('fulfilled');
});

test('a code is refused, can’t be checked, is taken once, and its reward is found again', async () => {
  await redeem('NONSENSE');
  expect(promo().invalidPromoCode).toBe(true);
  await world.control('faults', { path: 'validation', status: 500 });
  // The payload `true` means a rejection, and the flag at false tells the failed request from a
  // refused code.
  expect([(await redeem('CAREKIT')).payload, promo().invalidPromoCode]).toEqual([true, false]);
  await redeem('CAREKIT');
  expect(promo()).toMatchObject({
    rewardType: 'PHYSICAL',
    content: { cardRewardImage: expect.stringContaining('promo-parcel') },
  });
  await redeem('CAREKIT');
  expect(promo().invalidPromoCode).toBe(true);
  expect(await world.store.dispatch(fetchAvailablePromoCodes('spring-care')).unwrap()).toMatchObject([
    { code: 'KIT-20418' },
  ]);
});

test('offers nearby are asked for without the person’s exact place, and without any if it isn’t known', async () => {
  const request = vi.spyOn(globalThis, 'fetch');
  const read = vi.spyOn(location, 'read').mockResolvedValue({ latitude: 45.070312, longitude: -7.686856 });
  const places = vi.spyOn(permissions, 'check');
  for (const permission of ['granted', 'denied'] as const) {
    places.mockResolvedValue(permission);
    await ask('spring-care');
  }
  const queries = request.mock.calls.map(([address]) => new URL(address as string).searchParams);
  // Requests for contents carry no `triggerEvent`, so this leaves the queries for promotions.
  const asked = queries.filter((query) => query.has('triggerEvent'));
  // `read` would give the same position both times. With the permission denied it isn't used, and
  // both parameters are missing from the address.
  expect(asked.map((query) => [query.get('lat'), query.get('lon')])).toEqual([
    ['45.07', '-7.69'],
    [null, null],
  ]);
  for (const spy of [request, read, places]) spy.mockRestore();
});

test('a reward is kept when its texts can’t be loaded', async () => {
  // Breaks the loading of contents but not the check of the code. The address stays so for the
  // next test, which answers `fetch` itself.
  env.CMS_IMAGE_URL = `${world.cloud.url}/nowhere`;
  await redeem('WELCOME20');
  expect(promo()).toMatchObject({ type: 'promoReward', rewardCode: 'KUV-7H4Q-92XD', content: undefined });
});

test('a content is found whether its key is a text or a number', async () => {
  const contentFields = [{ name: 'title', contentFieldValue: { data: 'Spring' } }];
  // The answer has the number 7 and the call asks for '7', so nothing is found unless both are
  // compared as text.
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ items: [{ key: 7, contentFields }] }));
  expect(await getDataLifeRay('promo', '7', 'de')).toEqual({ title: 'Spring' });
});
