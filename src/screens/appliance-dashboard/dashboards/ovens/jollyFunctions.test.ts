/*
 * Checks how a package of own functions is edited, first with the pure functions and then through
 * the store and a simulated cloud. The pure part covers places, ids and the choice of the package
 * to start from. The last test runs the whole chain of reading, merging and sending.
 */
import { expect, test, vi } from 'vitest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { editOvenFunctions } from './editOvenFunctions';
import { editedPackage, type JollyEdit } from './model/jollyFunctions';
import { heldPackage } from './model/JollyPackage';
import { getCanAppendJollyFunction } from './state/ovenFacts';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = ovenFeaturesSlice;
const until = vi.waitFor;

const named = (name: string) => ({ name, steps: [] });
/**
 * Frozen, so an edit that changed the given package instead of a copy would throw. One id is a
 * number and the other a string, as ids are compared by their text.
 */
const held = Object.freeze({
  packageId: '17',
  functions: Object.freeze([
    { id: 1000, ...named('Bread') },
    { id: '4821', ...named('Pie') },
  ]),
});

test.each<[string, JollyEdit, number, string | undefined]>([
  ['a new one joins the others', { keep: named('Fish') }, 3, 'Bread Pie Fish'],
  ['a full oven takes none', { keep: named('Fish') }, 2, undefined],
  ['an edited one keeps its place, also in a full oven', { keep: named('Rolls'), id: '1000' }, 2, 'Rolls Pie'],
  ['an edited one that has gone comes back', { keep: named('Rolls'), id: 7 }, 3, 'Bread Pie Rolls'],
  ['one leaves alone', { remove: 4821 }, 2, 'Bread'],
])('%s', (_, edit, slots, names) => {
  expect(
    editedPackage(held, edit, slots)
      ?.functions.map(({ name }) => name)
      .join(' '),
  ).toBe(names);
});

test('a new id is generated if it’s already in use', () => {
  // 0 gives 1000 + 0, which Bread has, so a second number is drawn: 0.99999 * 9000 is rounded down
  // to 8999, which gives 9999, the highest possible id.
  const random = vi.spyOn(Math, 'random').mockReturnValueOnce(0).mockReturnValueOnce(0.99999);
  expect(editedPackage(held, { keep: named('Fish') }, 3)?.functions[2]?.id).toBe(9999);
  random.mockRestore();
});

/**
 * The time is in milliseconds, to be compared with the package id 17: a report at 18 is later than
 * the package, one at 16 is earlier.
 */
const reports = (parNewVal: string, at: number) => ({ parNewVal, lastUpdate: new Date(at).toISOString() });

test.each([
  ['an oven that has lost its package since', held, reports('0', 18), 0],
  ['one that has yet to take it', held, reports('0', 16), 2],
  ['one that hasn’t spoken', held, undefined, 2],
  ['one that reports another', held, reports('5', 18), 2],
  ['one that never had any', {}, undefined, 0],
])('an edit for %s starts from the right functions', (_, inCloud, reported, count) => {
  expect(heldPackage(inCloud, reported).functions).toHaveLength(count);
});

test('a package that can’t be read is never replaced', () => {
  expect(() => heldPackage({}, reports('17', 18))).toThrow(/not known/);
  // Functions as an object instead of a list: there is something in the cloud, so it mustn't pass
  // for an empty package.
  const odd = { ...held, functions: { 1000: named('Bread') } };
  // The last report may be from before the package was sent.
  for (const reported of [undefined, reports('0', 16)]) expect(() => heldPackage(odd, reported)).toThrow(/not known/);
});

test('a package that is outdated in the app is read before it’s changed, and left alone where that fails', async () => {
  const { macAddress } = world.applianceOf('OV');
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  await until(() => expect(appliancesSlice.selectors.getCommandsOf(state(), macAddress)).toBeDefined());
  world.store.dispatch(actions.createJollyFunction({ macAddress, ...held }));
  await until(() => expect(getCanAppendJollyFunction(state())).toBe(true));

  async function addFish(page = macAddress) {
    // Empties the app's copy only. Bread and Pie can be in the final result only if the edit
    // starts from the cloud's package.
    world.store.dispatch(actions.storeJollyFunction({ ...held, functions: [] }));
    const isAdded = world.store.dispatch(editOvenFunctions(macAddress, { keep: named('Fish') }));
    // The page changes while the edit is still under way, which mustn't redirect it to the other
    // appliance.
    world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(page));
    await isAdded;
    world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
    return isAdded;
  }
  // The fault is to stop the first edit; the second one has to succeed.
  await world.control('faults', { path: 'jolly-function', status: 400 });
  expect(await addFish()).toBe(false);
  expect(await addFish(world.applianceOf('WD').macAddress)).toBe(true);
  expect(selectors.getJollyFunction(state())?.functions.map(({ name }) => name)).toEqual(['Bread', 'Pie', 'Fish']);
});
