/*
 * Checks that lists of hints stay with the appliance and category they were asked for, and that
 * the demo content is complete. Most of it drives the store: an appliance is made active, a
 * request is dispatched and the selectors are watched until the answer has arrived. The last test
 * needs no store and reads the demo answers directly.
 */
import { expect, test, vi } from 'vitest';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { pictures as first } from '@/services/clients/demoPictures';
import { pictures } from '@/services/clients/hints/pictures';
import library from '@/services/clients/hints/texts/en.json';
import { hintsTipsDemoAnswers as answers } from '@/services/clients/HintsTipsDemoAnswers';
import texts from '@/services/texts/en.json';
import { withCloud } from '../../../../cloud/test/withCloud';
import { hintsTipsSlice } from './state/hintsTipsSlice';

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = hintsTipsSlice;
const codes = () => selectors.hintsCategoryList(state()).map(({ code }) => code);

/**
 * Makes the appliance of this type active, which also drops the lists of the former one.
 */
async function open(type: string) {
  const { macAddress } = world.applianceOf(type);
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
}

test('the categories of one appliance are never shown for another, even if they arrive late', async () => {
  await open('DW');
  world.store.dispatch(actions.retrieveHintsCategory());
  await vi.waitFor(() => expect(codes()).toContain('STAINS_GUIDE_DW'));
  await open('WM');
  await vi.waitFor(() => expect(codes()).toEqual([]));

  // Asked for the washing machine, but another appliance is active before the answer arrives.
  world.store.dispatch(actions.retrieveHintsCategory());
  await open('REF');
  // The loader ends even if the answer is ignored. Waiting for it proves that the answer came, so
  // the empty list after it isn't just an early look.
  expect(selectors.hintsCategoryListLoading(state())).toBe(true);
  await vi.waitFor(() => expect(selectors.hintsCategoryListLoading(state())).toBe(false));
  expect(codes()).toEqual([]);
});

test("a category that fails says so, and doesn't show the hints of the one before", async () => {
  await open('WM');
  world.store.dispatch(actions.retrieveHints({ category: 'BETTER_WASHING' }));
  await vi.waitFor(() => expect(selectors.hintsList(state())).toHaveLength(3));
  // Set only now, as the first category has to load its three hints before there's something to
  // clear.
  await world.control('faults', { path: 'hints', status: 500 });
  world.store.dispatch(actions.retrieveHints({ category: 'LAUNDRY_STAINS' }));
  await vi.waitFor(() => expect(selectors.getOutcome(state(), 'hints')).toBe('failed'));
  expect(selectors.hintsList(state())).toEqual([]);
});

test('hints that name microwaves and a brand are for its owners', async () => {
  await open('MW');
  const hint = (brand: string) => ({ category: 'FOODS_MW', title: brand, applianceType: 'MW', brand: [brand] });
  // Kept before the spy replaces it, since the mock passes other requests on to it. Calling
  // `globalThis.fetch` there would call the mock again.
  const { fetch: request } = globalThis;
  vi.spyOn(globalThis, 'fetch').mockImplementation((address, options) =>
    (address as string).includes('/hints?')
      ? Promise.resolve(Response.json({ payload: ['mordan', 'pelva'].map(hint) }))
      : request(address, options),
  );
  // Both hints name the type 'MW' and differ in brand. The epic removes the type before filtering,
  // so the brand alone decides which one stays.
  world.store.dispatch(actions.retrieveHints({ category: 'FOODS_MW' }));
  await vi.waitFor(() => expect(selectors.hintsList(state()).map(({ title }) => title)).toEqual(['mordan']));
});

test('every type has categories, and each of them hints, texts and pictures', () => {
  // Only the keys matter here: the names of texts and pictures that exist.
  const known = { ...texts, ...library, ...first, ...pictures };
  const faults = Object.values(ApplianceType).flatMap((applianceType) => {
    const categories = answers.retrieveHintsCategory?.({ applianceType })?.payload ?? [];
    const lists = categories.map(
      ({ code }) => answers.retrieveHints?.({ applianceType, category: code })?.payload ?? [],
    );
    // A type without categories needs its own check, as `some` is false for an empty array. The
    // type's name then stands as the fault.
    if (lists.length === 0 || lists.some((list) => list.length === 0)) return [applianceType];
    const names = [...categories, ...lists.flat()].flatMap(({ title, imagePath }) => [
      title,
      packagedName(imagePath ?? ''),
    ]);
    // Entries without a picture give an empty name, which is skipped. What remains are names
    // without a text or picture, so a failing test lists them.
    return names.filter((name) => name && !(name in known));
  });
  expect(faults).toEqual([]);
});
