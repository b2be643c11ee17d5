/*
 * Tests profiles from the dispatched action to the command that a simulated cloud receives.
 * `control` puts that cloud into a state, such as refusing commands, `soon` waits until an
 * expectation holds, and `sent` returns the commands. Where the account service itself must
 * misbehave, its client methods are replaced by spies. The remaining tests check the temperature
 * table and the comparison with a refrigerator's status directly.
 */
import { of, throwError } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { withRefrigerator } from '../../../../../../cloud/test/withRefrigerator';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { UtilityMicroservice as client } from '@/services/clients/UtilityMicroservice';
import { offersQuickSet } from '../quick-set/model/quickSetList';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getRefrigeratorStatus } from '../zones/state/refrigeratorStatus';
import { activateProfile } from './activateProfile';
import { followUp } from './followUp';
import { profilesOf } from './model/brandProfiles';
import { isInForce, profileSettings } from './model/profileSettings';
import type { Tell } from './model/Tell';

/** A silent appliance would have half a minute. */
vi.mock('@/appliances/answerOverdue', async () => {
  // vi.mock is hoisted above the imports, so the factory has to import `timer` itself.
  const { timer } = await import('rxjs');
  return { answerOverdue: () => timer(1000) };
});

const { actions, selectors } = refrigeratorSlice;
const { state, dispatch, soon, control, sent, macAddress } = withRefrigerator();
/**
 * Its temperatures are 3 and -22 °C for a small household, and 2 and -24 °C for a big one. The
 * numbers expected below come from these pairs.
 */
const party = profilesOf('tresk').find(({ id }) => id === 'party_lover')!;
const tell = vi.fn<Tell>();

// `tell` is shared by the whole file, so without this the calls of one test would count in the
// next.
beforeEach(() => void tell.mockClear());
// Puts the spied client methods back, so that a faked answer doesn't reach later tests.
afterEach(() => void vi.restoreAllMocks());

test('a person without a size gets "small", and a big household its own temperatures', async () => {
  dispatch(actions.retrieveFamilySize());
  await soon(() => selectors.getFamilySize(state())).toBe('small');
  // The size has to be stored before the profile is activated, because it decides which pair of
  // temperatures is sent.
  dispatch(actions.setFamilySize('big'));
  await soon(() => selectors.getFamilySize(state())).toBe('big');

  dispatch(activateProfile(party, 'QuickSetModal', tell));
  await soon(() => selectors.getProfile(state())).toEqual({
    profileName: 'party_lover',
    active: true,
    defaultTemperature: null,
  });
  // The pair of a big household, sent as strings. With the size still 'small' it would be '3' and
  // '-22'.
  await soon(sent).toMatchObject([{ parameters: { tempSelZ1: '2', tempSelZ2: '-24' } }]);
  expect(selectors.getProfileFailure(state())).toBeNull();
});

/** Reports the values in advance and waits for them, so that the test doesn't depend on the broker's timing. */
async function report() {
  await control(`appliances/${macAddress()}/status`, { tempSelZ1: '2', tempSelZ2: '-24' });
  dispatch(appliancesSlice.actions.retrieveAppliances());
  await soon(() => getRefrigeratorStatus(state()).values).toMatchObject({ tempSelZ1: '2', tempSelZ2: '-24' });
}

// Each row has a name, a step that prepares the cloud, and the ending of the text key that must be
// told.
test.each<[string, () => unknown, string]>([
  ['taken', report, 'IS_ON'],
  ['refused', () => control('faults', { path: 'commands/send', status: 400 }), 'NOT_TAKEN'],
  ['ignored', () => control(`appliances/${macAddress()}/answers`, { answers: 'silent' }), 'NOT_TAKEN'],
])('the follow-up waits until the temperatures were %s, and tells only its own appliance', async (_, prepare, told) => {
  await prepare();
  dispatch(activateProfile(party, 'QuickSetModal', tell));
  // 'another' isn't the active appliance, so its follow-up returns before telling anything. The
  // expected list of exactly one key depends on that.
  for (const asked of ['another', macAddress()]) dispatch(followUp(asked, party, tell));
  await soon(() => tell).toHaveBeenCalled();
  expect(tell.mock.calls.map(([key]) => key)).toEqual([`REF.PERSONAL_PROFILE.${told}`]);
  // If the temperatures weren't taken, the stored profile has to be switched off again too, not
  // just the toast shown.
  await soon(() => selectors.getProfile(state())?.active).toBe(told === 'IS_ON');
});

test('no profile keeps meat and milk warmer than 5 °C', () => {
  // Both sizes count, as either pair may be sent: bio has 5 °C for a small household and 4 °C for
  // a big one.
  const all = profilesOf('tresk').flatMap(({ smallFamilyTemps, bigFamilyTemps }) => [smallFamilyTemps, bigFamilyTemps]);
  expect(Math.max(...all.map(({ fridgeTemp }) => fridgeTemp))).toBe(5);
});

test('the size is sent only once to a service that doesn’t store it', async () => {
  // The answer stays empty even after the save, so the second read finds no size either.
  vi.spyOn(client, 'retrieveFamilyRef').mockReturnValue(of({ status: 200, data: {} }));
  const save = vi.spyOn(client, 'setFamilySizeRef');
  dispatch(actions.retrieveFamilySize());
  // The failure marks the end of the sequence. Counting the saves before it could miss a second
  // one.
  await soon(() => selectors.getProfileFailure(state())).toBe('read');
  expect(save).toHaveBeenCalledOnce();
});

test('a size that the app doesn’t know is left in the account', async () => {
  // Any size in the answer keeps the epic from saving the default, even one outside
  // FamilySizeTypes.
  vi.spyOn(client, 'retrieveFamilyRef').mockReturnValue(of({ status: 200, data: { familyType: 'medium' } }));
  const save = vi.spyOn(client, 'setFamilySizeRef');
  dispatch(actions.retrieveFamilySize());
  await soon(() => selectors.getFamilySize(state())).toBe('medium');
  expect(save).not.toHaveBeenCalled();
});

test('a refused profile is told, ends the wait, and turns nothing on', async () => {
  vi.spyOn(client, 'setProfileRef').mockReturnValue(throwError(() => new Error('refused')));
  const turnOn = vi.spyOn(client, 'setProfileTemperature');
  dispatch(actions.setProfile('vegan'));
  await soon(() => selectors.getProfileFailure(state())).toBe('write');
  expect(selectors.getProfileLoader(state())).toBe(false);
  // The request to switch on may only follow an accepted name, and this name was refused.
  expect(turnOn).not.toHaveBeenCalled();
});

test('a disconnected refrigerator gets nothing', async () => {
  await control(`appliances/${macAddress()}/disconnect`, {});
  dispatch(appliancesSlice.actions.retrieveAppliances());
  await soon(() => appliancesSlice.selectors.getActiveAppliance(state())?.connectionStatus?.category).toBe(
    'DISCONNECTED',
  );
  dispatch(activateProfile(party, 'MoreMenu', tell));
  // Checked without waiting, so activateProfile has to tell this synchronously.
  expect(tell).toHaveBeenCalledWith('REF.RECIPES.NOT_CONNECTED');
  expect(selectors.getProfileLoader(state())).toBe(false);
  expect(await sent()).toEqual([]);
});

// Both temperatures have to come from the same size: 3 and -22 are the small household's pair, 2
// and -24 the big one's. With 8 and -22 only the fridge differs, which is enough to fail.
test.each([
  ['4', '-18', false],
  ['8', '-22', false],
  ['3', '-22', true],
  ['2', '-24', true],
])('set to %s and %s, a refrigerator follows a profile, of either size: %s', (tempSelZ1, tempSelZ2, isOn) => {
  const status = { ...getRefrigeratorStatus(state()), values: { tempSelZ1, tempSelZ2 } };
  expect(isInForce(status, party)).toBe(isOn);
  // In the last two rows the temperatures still match, so there the holiday alone makes the result
  // false.
  expect(isInForce({ ...status, values: { ...status.values, holidayMode: '1' } }, party)).toBe(false);
});

test('a profile sets a chiller to no freezing temperature, an upright to one, and two zones each to its own', () => {
  const status = getRefrigeratorStatus(state());
  const range = (minimumValue: number, maximumValue: number) => ({
    typology: 'range' as const,
    minimumValue,
    maximumValue,
  });
  const described = (parameters: object) => ({ ...status, setParametersCommand: { parameters: { ...parameters } } });
  // -24 is below the second zone's range of -2 to 3, so that setting is dropped and only the
  // fridge's 2 remains.
  const chiller = described({ tempSelZ1: range(2, 8), tempSelZ2: range(-2, 3) });
  // An upright cabinet gets one setting. This one, set to -18, counts as a freezer, so -24 is
  // expected and not 2.
  const upright = { ...described({ tempSelZ3: range(-24, 8) }), isUpright: true, values: { tempSelZ3: '-18' } };
  expect(profileSettings(chiller, party.bigFamilyTemps)).toMatchObject([{ parameter: 'tempSelZ1', celsius: 2 }]);
  const offersWith = (zones: string) => offersQuickSet({ ...chiller, attributes: { zones } });
  // A chiller rules the quick set out, even next to a freezer.
  expect(['fridge|freezer', 'fridge|chiller', 'fridge|freezer|chiller'].map(offersWith)).toEqual([true, false, false]);
  expect(profileSettings(upright, party.bigFamilyTemps)).toMatchObject([{ parameter: 'tempSelZ3', celsius: -24 }]);
  // Both zones accept -24 to 8, so the range drops neither setting, and each has to reach its own
  // parameter.
  const twoZones = { ...described({ tempSelUZ: range(-24, 8), tempSelLZ: range(-24, 8) }), isPremium: true };
  expect(profileSettings(twoZones, party.bigFamilyTemps)).toMatchObject([
    { parameter: 'tempSelUZ', celsius: 2 },
    { parameter: 'tempSelLZ', celsius: -24 },
  ]);
});
