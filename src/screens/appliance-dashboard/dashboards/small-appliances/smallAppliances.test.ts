/*
 * Checks the rules behind the dashboards and program screens of blenders, kettles and toaster
 * ovens: how far a run has got, which jug and settings a program accepts, and how starting and
 * stopping work on the store. The earlier tests call plain functions with catalogue programs or
 * small hand-made records. The later ones fill a fresh store by dispatching actions, and then read
 * a hook's result once through `valueOnce`.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { blenders, kettles, toasterOvens } from '@/appliances/catalogue/families/smallKitchen';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { percentDone, secondsUntil, startOf } from '../ovens/model/runTimes';
import { commandPopups } from './dashboard/commandPopups';
import { hasSmallProgram, smallAppliances } from './dashboard/model/smallAppliances';
import { timeLeftText } from './dashboard/model/timeLeftText';
import { usePlayStop } from './dashboard/usePlayStop';
import { getTextureOrBtnRadioBL, ProgramNumberMapping } from './model/blenderTextures';
import { getOptionsByJugType, JugNumberMapping, JugTypeMapping } from './model/jugs';
import { smallDescriptionOf } from './programs/model/smallDescriptionOf';
import { fitsJug, jugObstacle, jugsOf, settingsOf, valuesOf } from './programs/model/smallSettings';
import { useSmallStart } from './programs/useSmallStart';

/**
 * These programs are built once when the module loads and are shared by the tests, so a test that
 * needs a variant spreads a copy, as `unnamed` does below.
 */
const blending = blenders.kivra7.programs({});
const heating = kettles.kivra7.programs({});
const baking = toasterOvens.kivra7.programs({});

describe('a blender’s time left', () => {
  const zone = process.env.TZ;
  afterEach(() => {
    // Assigning undefined to an environment variable would store the text "undefined", so a zone
    // that wasn't set has to be deleted.
    if (zone === undefined) delete process.env.TZ;
    else process.env.TZ = zone;
  });

  // The zones lie on either side of UTC, and Kolkata is off by a half hour, so a calculation in
  // local time would show up as a wrong count.
  test.each(['UTC', 'Asia/Kolkata', 'America/Los_Angeles'])('is the same in %s', (name) => {
    process.env.TZ = name;
    // From 00:59:30 to 01:00:31 it's 30 + 31 = 61 seconds, across the full hour. It's also the
    // middle of the minute from 00:59:00 to 01:00:00, thus 50 percent.
    const now = Date.parse('2026-03-29T00:59:30Z');
    expect(secondsUntil('2026-03-29T01:00:31Z', now)).toBe(61);
    expect(percentDone('2026-03-29T00:59:00Z', '2026-03-29T01:00:00Z', now)).toBe(50);
  });

  test('never runs below nothing, nor without an end', () => {
    const now = Date.parse('2026-03-29T12:00:00Z');
    // An end that passed an hour ago gives 0 instead of -3600, and so does a missing end.
    expect([secondsUntil('2026-03-29T11:00:00Z', now), secondsUntil(undefined, now)]).toEqual([0, 0]);
    // An hour has passed of a run of 30 minutes, which would be 200 percent if it weren't capped.
    expect(percentDone('2026-03-29T11:00:00Z', '2026-03-29T11:30:00Z', now)).toBe(100);
    // Without a start there is no share to calculate, so the result is undefined, which differs
    // from 0 percent.
    expect(percentDone(undefined, '2026-03-29T12:30:00Z', now)).toBeUndefined();
  });

  // The activity starts at 12:00, and `machMode` was last updated at 12:30. The update counts as
  // the start if the old value was "1", or if the recorded activity has already ended, at 12:10,
  // and so belongs to an earlier run. With "3" or "2" as the old value, the run goes on and keeps
  // 12:00.
  test.each([
    ['has just been started', '1', undefined, '12:30'],
    ['goes on after a pause', '3', undefined, '12:00'],
    ['is reported again', '2', undefined, '12:00'],
    ['isn’t recorded yet', '2', '12:10', '12:30'],
  ])('of a program that %s is counted from its start', (_, parOldVal, ended, start) => {
    const at = (time: string) => `2026-03-29T${time}:00Z`;
    const machMode = { parNewVal: '2', parOldVal, lastUpdate: at('12:30') };
    // Spreading undefined adds nothing, so `activityEnded` is absent in the cases without an end.
    const lastActivity = { activityStarted: at('12:00'), ...(ended && { activityEnded: at(ended) }) };
    expect(new Date(startOf({ lastActivity, lastShadow: { parameters: { machMode } } })!)).toEqual(new Date(at(start)));
  });

  // Zero seconds gives an empty text. The result is put in lower case first, so the capitals of
  // the texts don't matter here.
  test.each([
    [59, '59s left'],
    [61, '1m 1s left'],
    [3661, '1m 1s left'],
    [3600, '0s left'],
    [0, ''],
  ])('of %s seconds reads "%s"', (seconds, text) => expect(timeLeftText(seconds).toLowerCase()).toBe(text));
});

test('each jug has its own choices, and an unknown one has none', () => {
  // The two mappings are each other's reverse: a jug's name leads to its number as text, and the
  // number back to the name.
  expect([JugTypeMapping.chopper, JugNumberMapping[2]]).toEqual(['2', 'chopper']);
  const texts = (jug?: string) => getOptionsByJugType(jug).data.map(({ text }) => text);
  expect(texts('personal')).toEqual(['slow', 'medium', 'fast']);
  // Names are matched in their exact case. "constructor" is inherited by plain objects, so a bare
  // lookup would find a function instead of nothing.
  expect([texts('CHOPPER'), texts('no_jug'), texts(), texts('constructor')]).toEqual([[], [], [], []]);
});

test('a recipe’s texture is named after the jug of its program', () => {
  for (const { parameters, ancillaryParameters } of Object.values(blending)) {
    // If the lookup finds no jug for a program's code, the program must have no fixed `jugType`
    // either, as both sides are then undefined.
    const jug = ProgramNumberMapping[String(parameters?.prCode?.fixedValue)];
    expect(jug?.toString()).toBe(ancillaryParameters?.jugType?.fixedValue);
  }
  // Jug number 2 is the chopper, so its chosen button has the chopper's `selected` texture.
  expect(getTextureOrBtnRadioBL(2, '1')).toBe(getOptionsByJugType('chopper').selected);
});

test('a program runs in its own jug only, the manual one and one that names none in any', () => {
  const [manual, pesto] = [blending['PROGRAMS.BL.MANUAL']!, blending['PROGRAMS.BL.PESTO']!];
  expect(jugsOf(manual)).toEqual(['multiserve', 'personal', 'chopper']);
  // Undefined means that nothing stands in the way. That also holds while the jug isn't known:
  // pesto isn't blocked by a missing jug number.
  for (const obstacle of [jugObstacle(pesto, '2'), jugObstacle(manual, '1'), jugObstacle(pesto, undefined)])
    expect(obstacle).toBeUndefined();
  expect(jugObstacle(pesto, '3')).toBeTruthy();
  // The manual program takes each of the three jugs, but "0" is none of them and still blocks it.
  expect(jugObstacle(manual, '0')).toBeTruthy();
  // Without ancillary parameters the copy names no jug, so it fits the personal one that pesto
  // itself refuses.
  const unnamed = { ...pesto, ancillaryParameters: {} };
  expect([pesto, unnamed].map((program) => fitsJug(program, 'personal'))).toEqual([false, true]);
});

test('a program offers what it leaves open, and takes over what it still takes', () => {
  const names = (programs: typeof blending, name: string, type: string) =>
    settingsOf(programs[name]!, valuesOf(programs[name]!), { applianceType: type }).map((setting) => setting.name);
  // A setting is listed only if the program leaves it open.
  expect(names(heating, 'PROGRAMS.KT.GREEN_TEA', 'KT')).toEqual(['keepWarmTime']);
  // Germs multiply in milk that is kept warm.
  expect(names(heating, 'PROGRAMS.KT.BABY_BOTTLE', 'KT')).toEqual([]);
  expect(names(baking, 'PROGRAMS.TO.TOAST', 'TO')).toEqual(['shadeLevel', 'breadSize', 'freshnessLevel']);
  // Of the earlier values the manual program keeps speed "9", but not the time "200", for which it
  // has "60".
  const earlier = { prTime: '200', speedLevel: '9', tempSel: '80' };
  expect(valuesOf(blending['PROGRAMS.BL.MANUAL']!, earlier)).toMatchObject({ prTime: '60', speedLevel: '9' });
  // A value for something that the program doesn't take is dropped, not passed along.
  expect(valuesOf(baking['PROGRAMS.TO.TOAST']!, { delayTime: '60' })).not.toHaveProperty('delayTime');
});

// The first description has a range from 1 to 3, the second only a default. Both must lead to the
// same three choices with 2 selected, and to no range, so that no slider-like setting comes out of
// the numbers.
test.each([{ typology: 'range', minimumValue: 1, maximumValue: 3, defaultValue: 2 }, { defaultValue: 2 }])(
  'a texture is chosen by its name, also if it’s described as %j',
  (texture) => {
    const program = { parameters: { texture } };
    const [setting] = settingsOf(program, valuesOf(program), { applianceType: 'BL', jug: 'multiserve' });
    expect(setting).toMatchObject({ value: 2, choices: [{ value: 1 }, { value: 2 }, { value: 3 }], range: undefined });
    // It's also what starts.
    expect(valuesOf(program, { texture: '3' })).toEqual({ texture: '3' });
  },
);

test('a program that is held can still be stopped, and one that has ended can’t', () => {
  // The phases are judged for a blender, for which "HEATING" doesn't count as a running program. A
  // missing phase doesn't either.
  const occupied = (['BLENDING', 'PAUSE', 'READY', 'HEATING', undefined] as const).map((phase) =>
    hasSmallProgram('BL', phase),
  );
  expect(occupied).toEqual([true, true, false, false, false]);
});

test('a program is described by its own text, else by the dictionary', () => {
  const description = 'Plain words';
  // The text is found under the program's name followed by "_DESC". The second program has no such
  // entry, so the description it brings along is used.
  addTexts({ 'PROGRAMS.KT.GINGER_TEA_DESC': 'From the recipes.' });
  expect(smallDescriptionOf({ programName: 'PROGRAMS.KT.GINGER_TEA', description })).toBe('From the recipes.');
  expect(smallDescriptionOf({ programName: 'PROGRAMS.KT.NEW', description })).toBe(description);
});

const { actions, selectors } = appliancesSlice;

/**
 * Leaving out the epics means that dispatched actions still change the state through the reducers,
 * but set off none of the subsystems' side effects.
 */
function storeWithoutEpics() {
  const store = createKuvStore();
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  return store;
}

test('a kettle’s start warns of water that is hotter than the program makes it, while it’s known', () => {
  const store = storeWithoutEpics();
  // The reported water temperature is set to 95, which lies between the two program temperatures
  // tried below, 45 and 100.
  const { appliance } = machineOf({ ...kettles.kivra7, status: { ...kettles.kivra7.status, temp: '95' } });
  const cautions = (category: 'CONNECTED' | 'DISCONNECTED') => {
    // Each call stores the appliance anew with the given connection, so the second call replaces
    // what the first one left in the same store.
    store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category } }]));
    store.dispatch(actions.setActiveApplianceId(appliance.macAddress));
    store.dispatch(actions.storeApplianceStatus({ macAddress: appliance.macAddress, status: 'READY' }));
    const { cautionFor } = valueOnce(store, () => useSmallStart(''));
    return [45, 100].map(cautionFor);
  };
  // The texts aren't loaded here.
  expect(cautions('CONNECTED')).toEqual(['Too hot', 'Before start']);
  // While disconnected, the last reported 95 isn't relied on, so even the program of 45 gets only
  // the usual caution.
  expect(cautions('DISCONNECTED')).toEqual(['Before start', 'Before start']);
});

test.each([
  ['stopProgram', 1],
  ['startProgram', 0],
] as const)(
  'the message that %s was refused has %i buttons to stop, as it covers the dashboard’s own',
  (name, count) => {
    const onStop = vi.fn<() => void>();
    const failed = { commandName: name } as CommandPayload;
    const facts = { applianceType: 'KT', failed, problem: 'COMMAND_REFUSED', assetOf: () => '', onStop } as const;
    const { secondaryButtonText, onPressSecondaryButton } = commandPopups.error.content(facts);
    // A popup without this button counts as no stop. If there is one, it's pressed, and `onStop`
    // shows whether it stops the program.
    if (secondaryButtonText) onPressSecondaryButton?.(false);
    expect(onStop).toHaveBeenCalledTimes(count);
  },
);

test.each([
  ['HEATING', true],
  ['STARTING_PROGRAM', false],
  // It has lost its connection since the question whether to stop it.
  ['NOT_CONNECTED', true],
] as const)(
  'a kettle’s stop while it’s %s has its own parameters, whichever appliance is open by then',
  (status, isAtWork) => {
    const store = storeWithoutEpics();
    const both = ['own', 'other'].map((macAddress) => machineOf(kettles.kivra7, macAddress).appliance);
    store.dispatch(actions.storeAppliances(both));
    for (const { macAddress: applianceId } of both) {
      // Each appliance's default jug is its own address, so the command reveals whose parameters
      // were used.
      const setParameters = { ancillaryParameters: { jug: { defaultValue: applianceId } } };
      store.dispatch(actions.storeApplianceCommands({ applianceId, commands: { settings: { setParameters } } }));
    }
    store.dispatch(actions.storeApplianceStatus({ macAddress: 'own', status }));
    // With this mark set, the single press below is enough to bring about the stop command.
    store.dispatch(popupsSlice.actions.setPopups({ [smallAppliances.KT.stopMark]: true }));
    store.dispatch(actions.setActiveApplianceId('own'));
    const { press } = valueOnce(store, () => usePlayStop({ macAddress: 'own', type: 'KT', isAtWork }));
    // The other appliance becomes active between reading the hook and pressing. The command must
    // still belong to "own", with the jug "own", or the wrong parameters would be sent.
    store.dispatch(actions.setActiveApplianceId('other'));
    press({});
    expect(selectors.getCommandUnderWayOf(store.getState(), 'own')).toMatchObject({
      commandName: 'stopProgram',
      ancillaryParameters: { jug: 'own' },
    });
  },
);
