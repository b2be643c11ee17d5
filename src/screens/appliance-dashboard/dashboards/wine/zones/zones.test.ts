/*
 * Checks the zones on two levels. The first tests call the conversions and the program mapping
 * directly, with a small set of commands. The later ones dispatch thunks and actions to a store
 * connected to the cloud of withCloud, where control sets whether a cellar obeys, refuses or stays
 * silent. Answers and reports arrive asynchronously, so these tests wait for the state to follow
 * before they go on.
 */
import { expect, test, vi } from 'vitest';
import { leaveSession } from '@/account/session/leaveSession';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { valueOnce } from '@/app/shell/test/drawOnce';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { appState } from '@/platform/app-state/appState';
import { storage } from '@/platform/storage/storage';
import { utilsSlice } from '@/services/state/utilsSlice';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { isPhysicalCellar } from '../model/cellarKinds';
import { convertReadWCTemp, convertWriteWCTemp } from './model/temperatures';
import { getWCPrograms, mapTempToWcCommand } from './model/winePrograms';
import { stepsOf } from './model/zoneDraft';
import { sendZones } from './sendZones';
import { startZoneProgram } from './startZoneProgram';
import { getLastPrograms } from './state/getLastPrograms';
import { useZone } from './useZone';

// Degrees are rounded to whole numbers: 12.5 becomes 13, and 12.2 °C is 53.96 °F, so 54. An empty
// temperature stays undefined instead of becoming 0.
test.each([
  ['12.2', '°C', 12],
  ['12.5', '°C', 13],
  ['12.2', '°F', 54],
  ['', '°C', undefined],
] as const)('a cellar at %s reads %s %s', (celsius, unit, degrees) => {
  expect(convertReadWCTemp(celsius, unit)).toBe(degrees);
});

test('every temperature in Fahrenheit comes back from the cellar as it was chosen', () => {
  expect([54, 50, 46].map((degrees) => convertWriteWCTemp(degrees, '°F'))).toEqual(['12.2', '10', '7.8']);
  // One decimal in Celsius is enough for this: 54 °F is 12.22 °C, sent as 12.2, which reads as
  // 53.96 and rounds to 54 again. The loop covers 5 to 20 °C.
  for (let degrees = 41; degrees <= 68; degrees++)
    expect(convertReadWCTemp(convertWriteWCTemp(degrees, '°F'), '°F')).toBe(degrees);
});

/**
 * WHITE and RED have no prCode here, yet code 2 has to lead to WHITE below, so the mapping can't
 * depend on this parameter alone. IOT_ROSE has a fixed temperature and therefore no range to
 * choose from.
 */
const commands: ApplianceCommands = {
  startProgram: {
    'PROGRAMS.WC.IOT_ROSE': {
      parameters: { prCode: { fixedValue: '8' }, tempSel: { typology: 'fixed', fixedValue: '6' } },
    },
    'PROGRAMS.WC.WHITE': { parameters: { tempSel: range('9', '12', '10') } },
    'PROGRAMS.WC.RED': { parameters: { tempSel: range('13', '20', '16') } },
  },
};
function range(minimumValue: string, maximumValue: string, defaultValue: string) {
  return { typology: 'range', minimumValue, maximumValue, defaultValue, incrementValue: '1' };
}

test('standard programs come before special ones, and each keeps its bounds in every unit', () => {
  const programs = getWCPrograms(commands);
  expect(programs.map(({ title }) => title.replace('PROGRAMS.WC.', ''))).toEqual(['RED', 'WHITE', 'IOT_ROSE']);
  // RED's 13 °C is 55.4 °F and becomes 55, while WHITE's 12 °C is 53.6 °F and becomes 54. Both
  // rounded bounds lie just outside the program's range, which is why startZoneProgram limits the
  // value again before sending it.
  expect(programs.map((program) => stepsOf(program, '°F'))).toEqual([
    { min: 55, max: 68, step: 1 },
    { min: 48, max: 54, step: 1 },
    undefined,
  ]);
});

// Whatever the description, the result is the same: a missing or half step becomes 1, and a list
// gives its lowest and highest values as the bounds.
test.each([
  ['a range without a step', { ...range('13', '20', '16'), incrementValue: undefined }],
  ['a range in half steps', { ...range('13', '20', '16'), incrementValue: '0.5' }],
  ['a list', { typology: 'enum', enumValues: [13, 14, 15, 16, 17, 18, 19, 20], defaultValue: 16 }],
])('a temperature that the cellar describes as %s is set in whole degrees', (_, tempSel) => {
  const [red] = getWCPrograms({ startProgram: { 'PROGRAMS.WC.RED': { parameters: { tempSel } } } });
  expect(stepsOf(red, '°C')).toEqual({ min: 13, max: 20, step: 1 });
});

const at = (second: string) => `2026-05-01T10:00:${second}Z`;
const lastCommand = { timestamp: at('00.000'), programName: 'PROGRAMS.WC.IOT_WHISKY' };
// The last command outweighs the reported code up to and including ten seconds after it was sent;
// one millisecond later the code counts again. It also counts if the time of the report is
// unknown. The command's program is returned even though it isn't among the commands above, while
// an unknown code gives an empty name.
test.each([
  [{ code: '2', reportedAt: at('10.000') }, 'PROGRAMS.WC.WHITE'],
  [{ code: '2', reportedAt: at('10.000'), lastCommand }, 'PROGRAMS.WC.IOT_WHISKY'],
  [{ code: '2', reportedAt: at('10.001'), lastCommand }, 'PROGRAMS.WC.WHITE'],
  [{ code: '2', reportedAt: undefined, lastCommand }, 'PROGRAMS.WC.WHITE'],
  [{ code: '8', reportedAt: at('10.000') }, 'PROGRAMS.WC.IOT_ROSE'],
  [{ code: '9', reportedAt: at('10.000') }, ''],
])('a zone that reports %o has the program "%s"', (report, program) => {
  expect(mapTempToWcCommand(report, getWCPrograms(commands))).toBe(program);
});

const world = withCloud();
const state = () => world.store.getState();
const { control } = world;

/**
 * Makes a cellar active and waits for its commands and the live connection. Without the commands,
 * startZoneProgram would find no definition and at most change the temperature.
 */
async function openCellar() {
  const all = Object.values(appliancesSlice.selectors.getAppliances(state()));
  const { macAddress } = all.find(isPhysicalCellar)!;
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  await vi.waitFor(() => expect(appliancesSlice.selectors.getCommandsOf(state(), macAddress)).toBeDefined());
  await vi.waitFor(() => expect(liveSlice.selectors.isLive(state())).toBe(true));
  // A function, so that each call reads the latest report from the store.
  const reported = () => appliancesSlice.selectors.getAppliance(state(), macAddress)!.lastShadow!.parameters!;
  return { macAddress, reported };
}

test('both zones are set, the lower one first, and a refused one keeps its former program', async () => {
  const { macAddress, reported } = await openCellar();

  const before = { program: 'PROGRAMS.WC.WHITE', degrees: 12 };
  const chosen = {
    UPPER_ZONE: { program: 'PROGRAMS.WC.SPARKLING', degrees: 6 },
    LOWER_ZONE: { program: 'PROGRAMS.WC.IOT_WHISKY', degrees: 17 },
  };
  const set = () => world.store.dispatch(sendZones(chosen, { UPPER_ZONE: before, LOWER_ZONE: before }, '°C'));
  set();
  // Has to see the moment between the two commands: the lower zone's program is stored at once,
  // the upper one's at least half a second later.
  await vi.waitFor(() => expect(Object.keys(getLastPrograms(state(), macAddress))).toEqual(['LOWER_ZONE']));
  await vi.waitFor(() => expect([reported().tempSelZ2?.parNewVal, reported().tempSel?.parNewVal]).toEqual(['17', '6']));
  expect(getLastPrograms(state(), macAddress).UPPER_ZONE?.programName).toBe('PROGRAMS.WC.SPARKLING');

  await control(`appliances/${macAddress}/answers`, { answers: 'refuses' });
  chosen.LOWER_ZONE = { program: 'PROGRAMS.WC.RED', degrees: 15 };
  // The upper zone is back at its former settings, so the second call of set finds only the lower
  // zone changed and sends a single command.
  chosen.UPPER_ZONE = before;
  set();
  // Holds just the time and the name, because startZoneProgram copies only these two from the
  // replaced command. The history is thus one step deep.
  const former = { timestamp: expect.any(String), programName: 'PROGRAMS.WC.IOT_WHISKY' };
  await vi.waitFor(() => expect(getLastPrograms(state(), macAddress).LOWER_ZONE).toEqual(former));
  expect(reported().tempSelZ2?.parNewVal).toBe('17');
  // The cellar still reports 17 degrees, so the zone must show the restored program, not the
  // refused one.
  expect(valueOnce(world.store, () => useZone('LOWER_ZONE')).program).toBe(former.programName);
});

test('a program that keeps the temperature is under way once it’s sent, though its code is never reported', async () => {
  const { macAddress } = await openCellar();
  await control(`appliances/${macAddress}/answers`, { answers: 'obeys' });
  // With an empty temperature, a program without a fixed one is sent with no value, and the
  // pending setting takes the reported temperature instead.
  const start = (program: string) => world.store.dispatch(startZoneProgram('UPPER_ZONE', { program, celsius: '' }));
  for (const program of ['PROGRAMS.WC.IOT_CHAMPAGNE', 'PROGRAMS.WC.IOT_ROSE']) {
    start(program);
    // The wish must end although no code arrives. When the reported temperature already equals the
    // wish, endZoneProgramWithoutReport ends it as soon as the command is accepted.
    await vi.waitFor(() => expect(appliancesSlice.selectors.getWishOf(state(), macAddress, 'tempSel')).toBeUndefined());
    await vi.waitFor(() => expect(getLastPrograms(state(), macAddress).UPPER_ZONE?.programName).toBe(program));
  }
});

test('a program that the cellar never takes gives way to the former one, unless it comes after all', async () => {
  const { macAddress, reported } = await openCellar();
  const wish = () => appliancesSlice.selectors.getWishOf(state(), macAddress, 'tempSel');
  const name = () => valueOnce(world.store, () => useZone('UPPER_ZONE')).program;
  const start = async (program: string) => {
    world.store.dispatch(startZoneProgram('UPPER_ZONE', { program, celsius: '' }));
    await vi.waitFor(() => expect(name()).toBe(program));
  };
  await control(`appliances/${macAddress}/answers`, { answers: 'obeys' });
  await start('PROGRAMS.WC.IOT_DESSERT');
  // IOT_DESSERT must be confirmed before the next program starts, as only a command that the
  // cellar has taken is kept as the former one.
  await vi.waitFor(() => expect(wish()).toBeUndefined());

  await control(`appliances/${macAddress}/answers`, { answers: 'silent' });
  await start('PROGRAMS.WC.IOT_WHISKY');
  // Remembered before the wish fails, since the late report below has to carry exactly this
  // temperature.
  const { value } = wish()!;
  // Ends the wish by hand, so the test needn't wait until the silent cellar is given up.
  world.store.dispatch(appliancesSlice.actions.advanceWish({ wish: wish()!, stage: 'failed' }));
  // The reported temperature is still that of IOT_DESSERT, so the zone falls back to it.
  // IOT_WHISKY stays stored as the last command, which lets it return once its temperature is
  // reported.
  expect(name()).toBe('PROGRAMS.WC.IOT_DESSERT');
  await control(`appliances/${macAddress}/status`, { tempSel: value });
  await vi.waitFor(() => expect(reported().tempSel?.parNewVal).toBe(value));
  expect(name()).toBe('PROGRAMS.WC.IOT_WHISKY');
});

test('a program at its usual temperature takes the former one’s place', async () => {
  const { macAddress, reported } = await openCellar();
  await control(`appliances/${macAddress}/answers`, { answers: 'obeys' });
  // WHITE is sent without a temperature while the cellar reports 17, so the wish holds 17 although
  // the cellar then goes to WHITE's default of 10. The program must be recognised all the same,
  // and nothing may stay pending.
  for (const [program, celsius] of [
    ['PROGRAMS.WC.IOT_WHISKY', '17'],
    ['PROGRAMS.WC.WHITE', '10'],
  ] as const) {
    world.store.dispatch(startZoneProgram('UPPER_ZONE', { program, celsius: '' }));
    await vi.waitFor(() => expect(reported().tempSel?.parNewVal).toBe(celsius));
    const zone = () => valueOnce(world.store, () => useZone('UPPER_ZONE'));
    await vi.waitFor(() => expect(zone()).toMatchObject({ state: undefined, program }));
  }
});

test('the second zone is set once the first one is answered, though the phone is locked at once', async () => {
  const { macAddress } = await openCellar();
  await control(`appliances/${macAddress}/answers`, { answers: 'obeys' });
  const subscribed = vi.spyOn(appState, 'subscribe');
  const [before, chosen] = [12, 11].map((degrees) => ({ program: 'PROGRAMS.WC.WHITE', degrees }));
  const both = (zone: typeof before) => ({ UPPER_ZONE: zone!, LOWER_ZONE: zone! });
  // The faked timers are never advanced, so the gap can't end by itself. Only the listeners called
  // below with false can end it.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  world.store.dispatch(sendZones(both(chosen), both(before), '°C'));
  for (const [listener] of subscribed.mock.calls) listener(false);
  vi.useRealTimers();
  subscribed.mockRestore();
  // This is the upper zone's parameter, which sendZones sets second.
  const sent = () => appliancesSlice.selectors.getWishOf(state(), macAddress, 'tempSel')?.value;
  // The gap is over, but the lower zone's command hasn't been answered yet, so the upper one must
  // still wait.
  expect(sent()).not.toBe('11');
  await vi.waitFor(() => expect(sent()).toBe('11'));
});

test('a fixed temperature stays the program’s own, also where it was read in Fahrenheit', async () => {
  const { macAddress, reported } = await openCellar();
  await control(`appliances/${macAddress}/answers`, { answers: 'obeys' });
  const before = { program: 'PROGRAMS.WC.WHITE', degrees: 54 };
  // The fixed 8 °C is 46.4 °F and reads as 46, which would be sent back as 7.8. celsiusWithin
  // ignores that value and returns the fixed one.
  const dessert = { program: 'PROGRAMS.WC.IOT_DESSERT', degrees: 46 };
  const zones = { UPPER_ZONE: before, LOWER_ZONE: before };
  world.store.dispatch(sendZones({ UPPER_ZONE: dessert, LOWER_ZONE: dessert }, zones, '°F'));
  await vi.waitFor(() => expect([reported().tempSelZ2?.parNewVal, reported().tempSel?.parNewVal]).toEqual(['8', '8']));
  // A confirmed zone has no wish left and counts as 8. One that is still pending has to wait for 8
  // as well, not for 7.8.
  const awaited = (name: string) => appliancesSlice.selectors.getWishOf(state(), macAddress, name)?.value ?? '8';
  expect([awaited('tempSelZ2'), awaited('tempSel')]).toEqual(['8', '8']);
});

test('another appliance’s refused command is no zone’s program', async () => {
  const { macAddress } = world.applianceOf('OV');
  // An oven's prCode has the same name as the upper zone's, so only the appliance type tells the
  // two apart.
  const command = { applianceType: 'OV', parameters: { prCode: '1' } } as Partial<CommandPayload> as CommandPayload;
  world.store.dispatch(appliancesSlice.actions.commandFailed({ macAddress, command, problem: 'COMMAND_REFUSED' }));
  const known = () => utilsSlice.selectors.getWcLastProgramsSelector(state());
  // Saved after the refusal as a marker: once this entry shows up, an entry for the oven would
  // have had time to appear too, so its absence means something.
  world.store.dispatch(utilsSlice.actions.setWCLastPrograms({ macAddress: 'later', lastPrograms: [] }));
  await vi.waitFor(() => expect(known()).toHaveProperty('later'));
  // The array makes the address a single key instead of a path.
  expect(known()).not.toHaveProperty([macAddress]);
});

test('of two quick saves for different cellars neither is lost, and both go at the sign-out', async () => {
  const { getWCLastPrograms, setWCLastPrograms, storeWCLastPrograms } = utilsSlice.actions;
  const known = () => utilsSlice.selectors.getWcLastProgramsSelector(state());
  world.store.dispatch(setWCLastPrograms({ macAddress: 'a', lastPrograms: ['white'] }));
  // Dispatched without waiting for the first save, so a save that wrote back an older copy of the
  // whole record would drop cellar a.
  world.store.dispatch(setWCLastPrograms({ macAddress: 'b', lastPrograms: ['rosé'] }));
  const both = { a: ['white'], b: ['rosé'] };
  await vi.waitFor(() => expect(known()).toMatchObject(both));

  // Clears the state before reading again, so both entries have to come from the storage.
  world.store.dispatch(storeWCLastPrograms(null));
  world.store.dispatch(getWCLastPrograms());
  await vi.waitFor(() => expect(known()).toMatchObject(both));

  await world.store.dispatch(leaveSession());
  // Signing out must also remove the stored copy, or the next session could load the programs of
  // the last one.
  expect(await storage.getItem(AsyncStorageKeys.WC_LAST_PROGRAMS)).toBeNull();
});
