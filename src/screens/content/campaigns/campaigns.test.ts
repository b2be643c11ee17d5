/*
 * Checks the campaigns from the store to the banners of the sections, against a test cloud. The
 * lists are loaded once before the tests, and each test reads them from the slice or from changed
 * copies of the managers. Because the store is shared, the claim near the end leaves its result
 * there for what follows. Dates, image choice, button texts, gaps, links and the claim itself are
 * covered.
 */
import { Linking } from 'react-native';
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { getFeaturedBannerData, getPetBannerData } from './featuredBannerData';
import { getExploreBannerData } from './getExploreBannerData';
import { defaultBannerLoaderColors, getBannerTexts, getLoaderColors } from './model/bannerDetail';
import type { CampaignManager } from './model/Campaign';
import { getActiveCampaigns, getCurrentCampaignManager, lastDayOf } from './model/currentCampaigns';
import { campaignsSlice } from './state/campaignsSlice';
import { getInventoryBannerData, getWinelistBannerData } from './ticketData';

const world = withCloud();
const { actions } = campaignsSlice;
const slice = () => campaignsSlice.select(world.store.getState());
const contents = () => getActiveCampaigns(slice().campaignsManager, slice().externalCampaigns, slice().couponCampaigns);
/**
 * Puts the same change on a copy of each manager, so the store keeps its own state and the tests
 * don't disturb each other.
 */
const changed = (change: Partial<CampaignManager>) => slice().campaignsManager!.map((each) => ({ ...each, ...change }));
const onPress = vi.fn<() => void>();

beforeAll(async () => {
  world.store.dispatch(actions.retrieveCampaignsAction());
  world.store.dispatch(actions.retrieveExternalCampaignsAction());
  world.store.dispatch(actions.retrieveCouponCampaignsAction());
  // External campaigns come before coupons here, and the tests below rely on it when they take
  // entry 0 for the external one and entry 1 for the coupon.
  await vi.waitFor(() => expect(contents()?.map((content) => content?.type)).toEqual(['external', 'coupon']));
});
// `setSystemTime` replaces the clock, so the real one has to come back before the next test.
afterEach(() => void vi.useRealTimers());

test.each([
  ['2026-05-31T23:59', 0],
  ['2026-06-01T00:00', 5],
  ['2026-06-10T23:59', 5],
  ['2026-06-11T00:00', 0],
])('on %s, %i campaigns of early June run, lowest number first', (now, count) => {
  // Both days count in full: the campaigns still run at 23:59 on 10 June, and are gone a minute
  // later.
  vi.setSystemTime(now);
  const june = { isActive: false, campaignDateFrom: '2026-06-01', campaignDateTo: '2026-06-10' };
  // The order is compared as a number, since as text '10' would come before '2'. The entries with
  // '', '11' and '12' aren't expected back, nor is 'x', which has order 1 but no last day.
  const managers = ['10', '', '2', '0', '9', '3', '11', '12'].map((id) => ({ ...june, id, campaignOrder: id }));
  const current = getCurrentCampaignManager([
    { ...june, id: 'x', campaignOrder: '1', campaignDateTo: '' },
    ...managers,
  ]);
  expect(current.map(({ id }) => id)).toEqual(['0', '2', '3', '9', '10'].slice(0, count));
});

test('a coupon tells its last day, unless that only stands for "always"', () => {
  // The first date lies ahead and is given back as it is. 2099-12-31 gives undefined, just like an
  // empty or a missing date.
  vi.setSystemTime('2026-06-01T12:00');
  const days = ['2026-06-10', '2099-12-31', '', undefined];
  expect(days.map((campaignDateTo) => lastDayOf({ id: '1', isActive: true, campaignDateTo }))).toEqual([
    days[0],
    undefined,
    undefined,
    undefined,
  ]);
});

// The last row is the default campaign, with order '0'. It keeps the unclaimed picture and colour
// although it's active, as it can't be claimed.
test.each([
  [{ isActive: false }, 'campaign-wine', '#313131'],
  [{ isActive: true }, 'campaign-claimed', '#FFFFFF'],
  [{ isActive: true, campaignOrder: '0' }, 'campaign-wine', '#313131'],
])('a coupon with %o shows %s in every section', (change, name, color) => {
  const picture = expect.stringContaining(name);
  const [external, ticket] = getWinelistBannerData(onPress, changed(change), contents());
  expect(ticket).toMatchObject({ image: picture, buttonTextColor: color });
  expect(external?.buttonTextColor).toBe('#313131');
  expect(getExploreBannerData(onPress, changed(change), contents())[1]?.cardProductImg).toEqual(picture);
  expect(getFeaturedBannerData(changed(change), onPress, contents())[1]?.featuredBannerProductImage).toEqual(picture);
});

test('after the claim a coupon’s buttons show its code, an external campaign’s stay', () => {
  const buttons = (isActive: boolean) =>
    getFeaturedBannerData(changed({ isActive }), onPress, contents()).map((banner) => banner?.featuredButtonText);
  // The texts before the claim are kept, so that the external campaign's text can be compared with
  // itself afterwards.
  const [link, claim] = buttons(false);
  expect(claim).not.toMatch(/^Show my code/);
  expect(buttons(true)).toEqual([link, expect.stringMatching(/^Show my code/)]);
});

test('banners leave gaps where tickets are left out, and the inventory is ordered too', () => {
  // An empty priority leaves a campaign out of that section. Explore keeps an undefined entry in
  // its place, while the wine list drops it.
  const hidden = changed({ campaignExplorePriority: '', campaignWinelistPriority: '' });
  expect(getExploreBannerData(onPress, hidden, contents())).toEqual([undefined, undefined]);
  // The tasks priority is set, but 'Blog' has no builder among the pet screens, so both entries
  // are still undefined.
  expect(getPetBannerData(changed({ campaignTasksPriority: '1' }), onPress, 'Blog', contents())).toEqual([
    undefined,
    undefined,
  ]);
  expect(getWinelistBannerData(onPress, hidden, contents())).toEqual([]);
  // The contents go in reversed, so the order '0', '1' can't just be that of the input.
  const inventory = getInventoryBannerData(hidden, contents()?.toReversed());
  expect(inventory.map(({ campaignInventoryPriority }) => campaignInventoryPriority)).toEqual(['0', '1']);
});

test('an external campaign opens its section’s link, a coupon calls the screen', async () => {
  // Both calls of `Linking` are replaced, so that the press runs to its end without leaving the
  // test.
  vi.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  for (const banner of getExploreBannerData(onPress, changed({}), contents())) banner?.buttonOnPress();
  // Both banners are pressed, but the list holds one link, so the coupon opened none. The link is
  // the explore section's own.
  await vi.waitFor(() => expect(open.mock.calls).toEqual([['https://shop.kuv.example/wine-shop?from=explore']]));
  expect(onPress).toHaveBeenCalledOnce();
});

test('a refused claim is told at once, and a valid one makes its manager active', async () => {
  world.store.dispatch(actions.activateCampaignAction({ slug: 'free-brush', idCampaignManager: '2629' }));
  // The error must show while the loader is still there, which lasts about a second after the
  // answer, so the store is polled every 10 ms.
  await vi.waitFor(() => expect(slice()).toMatchObject({ campaignError: true, loadingBanner: true }), { interval: 10 });
  world.store.dispatch(actions.activateCampaignAction({ slug: 'winter-reds', idCampaignManager: '2623' }));
  // The new claim first clears the error and sets the loader, so both flags are false together
  // only once the loader has gone.
  await vi.waitFor(() => expect(slice()).toMatchObject({ campaignError: false, loadingBanner: false }));
  expect(slice().campaignsManager?.map(({ isActive }) => isActive)).toEqual([false, true]);
});

test('the text "null" counts as missing', () => {
  const texts = { detailBannerTitleTxt: 'Title', detailBannerSubtitleTxt: 'null', detailBannerActiveTitleTxt: 'null' };
  // The active title is 'null' too, so the plain title is used in both states, and no subtitle key
  // is left in the result.
  for (const isActive of [true, false]) expect(getBannerTexts(texts, false, isActive)).toEqual({ title: 'Title' });
  // One missing colour is enough to get the default pair, even though the other is given.
  expect(getLoaderColors('#000', 'null')).toBe(defaultBannerLoaderColors);
});
