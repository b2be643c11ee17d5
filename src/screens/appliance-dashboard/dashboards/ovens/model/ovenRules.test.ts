/*
 * Checks the rules by which ovens, microwaves and toasters are started, shown and repeated. Most
 * tests take a model from the catalogue, let a simulated machine report a status, and ask a
 * selector, a hook or a plain function what follows from it. The recurring question is which
 * source wins when the model, the status, the last command and the cloud disagree. `kitchenWith`
 * builds a new store for each case, so cases don't affect each other; the constants at the top are
 * shared and only read.
 */
import { describe, expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { microwaves, ovens } from '@/appliances/catalogue/families/ovens';
import { toasterOvens } from '@/appliances/catalogue/families/smallKitchen';
import type { Model } from '@/appliances/catalogue/Model';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { programsSlice } from '@/programs/state/programsSlice';
import { recipeOf } from '../dashboard/model/cookingFacts';
import { repeatedCommand } from '../dashboard/model/repeatedCommand';
import { useRunningStart } from '../dashboard/useRunningStart';
import { canBeChanged, reportedProgram, runningCommand } from '../dashboard/model/runningCommand';
import { untilDoneText } from '../options/model/cookingSettings';
import { getOVpayload } from '../ovenPayloads';
import { useCookingDraft, type CookingDraft } from '../programs/detail/useCookingDraft';
import { useProbeRow } from '../programs/detail/useProbeRow';
import { cooksWithProbe } from '../programs/model/cookingDraft';
import { startProblem } from '../programs/model/startProblem';
import { getNewestStart } from '../state/getNewestStart';
import { getProbeAtHand, getProbesAtHand } from '../state/getProbeAtHand';
import { getCanAppendJollyFunction, getIsJollyPackageFull, getIsProbeLost, getJollySlots } from '../state/ovenFacts';
import { ovenFeaturesSlice } from '../state/ovenFeaturesSlice';
import { recipeItems, toasterCard } from '../toaster/model/toasterCard';
import { useToasterProgressiveBar as barOf, useToasterTimer as timerOf } from '../toaster/model/toasterTimes';
import { getCommandToaster, getToasterSendCommandPayload } from '../toasterPayloads';
import { filterTroubleshootingByApplianceModel } from '../walkthroughs/model/filterTroubleshootingByApplianceModel';
import { ovenTutorialOf } from '../walkthroughs/model/ovenTutorialOf';
import { formattedDurationForMW, getCookDuration } from './cookDurations';
import { getProbeInfoList } from './getProbeInfoList';
import { getSuggestedPrName, mapSeriesForGuidedCookingApi } from './guidedCookingValues';
import { DRAINED_PROBE, NO_PROBE, probeAtHand, type ProbesAtHand } from './probeAtHand';
import { getCookingProgramNameFromRecipe, getRightOvProgramTitle } from './programNames';

const { actions } = appliancesSlice;
const oven: Appliance = { macAddress: 'ov', applianceTypeName: 'OV' };
/**
 * The dictionary of one oven, which also serves tests of plain functions that just need some real
 * programs.
 */
const commands = commandsOf(ovens.vision);

describe('an oven’s command', () => {
  const lastTime = { programName: 'PROGRAMS.OV.FAN', parameters: { tempSel: '200', prTime: '25', delayTime: '90' } };

  test('repeats what was chosen, but not the wait', () => {
    // The earlier delay of 90 has to be sent as '0', or a repeated program would wait again. The
    // program's code comes from the dictionary, as the earlier command has none.
    const { parameters } = getOVpayload({ command: lastTime }, 'startProgram', commands, oven);
    expect(parameters).toMatchObject({ prCode: '2', tempSel: '200', prTime: '25', delayTime: '0' });
  });

  test('without a program changes nothing but what it names', () => {
    // `toEqual` makes sure that no defaults are added: a change while the oven runs would
    // otherwise reset values that nobody touched. The number is sent as a string.
    const change = getOVpayload(undefined, 'setParameters', commands, oven, {}, { tempSel: 160 });
    expect(change.parameters).toEqual({ tempSel: '160' });
  });
});

/**
 * Three situations of the plug. An oven with a plug can be without a probe in it, so support and
 * connection are separate flags.
 */
const wireless = { supportsWiredProbe: false, isWiredProbeConnected: false };
const unplugged = { supportsWiredProbe: true, isWiredProbeConnected: false };
const pluggedIn = { ...unplugged, isWiredProbeConnected: true };
/**
 * A battery of 0 is a drained probe, while one without a battery value is wired.
 */
const [drained, charged, wired] = [{ idProbe: '7', battery: 0 }, { idProbe: '8', battery: 35 }, { idProbe: '1' }];

test('an oven reports the probes that it hears', () => {
  // Place 1 is both heard and in use, so it's one probe that is employed. The '0' at place 2 means
  // no probe, and since `toMatchObject` also compares the length of a list, it mustn't yield an
  // entry.
  const status = { idAvailableProbe1: '7', idEmployedProbe1: '7', idAvailableProbe2: '0' };
  const { lastShadow } = machineOf({ ...ovens.vision, status }).appliance;
  expect(getProbeInfoList(lastShadow?.parameters)).toMatchObject([{ idProbe: '7', status: 'EMPLOYED' }]);
});

// Without a choice, for which '0' also stands, a charged probe is preferred to a drained one that
// is heard first. A choice is binding: if probe 7 is drained or gone, that is an obstacle, and
// probe 8 doesn't take its place. A plugged probe needs no id.
test.each<[string, ProbesAtHand, chosen: string | undefined, idProbe: string | undefined, obstacle?: string]>([
  ['none is heard', { ...wireless, heard: [] }, undefined, undefined, NO_PROBE],
  ['the only one is drained', { ...wireless, heard: [drained] }, undefined, '7', DRAINED_PROBE],
  ['none was chosen', { ...wireless, heard: [drained, charged] }, '0', '8'],
  ['the chosen one is drained', { ...wireless, heard: [drained, charged] }, '7', '7', DRAINED_PROBE],
  ['the chosen one has gone', { ...wireless, heard: [charged] }, '7', undefined, NO_PROBE],
  ['the plug was pulled', { ...unplugged, heard: [wired] }, undefined, '1', NO_PROBE],
  ['a plugged one has no id', { ...pluggedIn, heard: [] }, undefined, undefined],
])('the probe to cook by when %s', (...[, probes, chosen, idProbe, probeObstacle]) => {
  // `toEqual` ignores properties that are undefined, so rows without an obstacle don't have to
  // name one.
  expect(probeAtHand(probes, chosen)).toEqual({ idProbe, probeObstacle });
});

/** A store with this oven or microwave, which is open. */
function kitchenWith(model: Model, status: Model['status'] = {}) {
  // The given status is laid over the model's own, so a test names only the values that matter to
  // it. Anything else that the model reports, such as a probe that it hears, still applies.
  const { appliance, commands: known } = machineOf({ ...model, status: { ...model.status, ...status } });
  const { macAddress } = appliance;
  const store = createKuvStore();
  // Only slices are registered here and no epics, so the tests put in by hand what requests would
  // bring.
  store.register([{ name: 'ovens', slices: [appliancesSlice, programsSlice, ovenFeaturesSlice] }]);
  store.dispatch(actions.storeAppliances([appliance]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: known }));
  // Many selectors take no address and answer for the active appliance, so without this step they
  // wouldn't find the oven.
  store.dispatch(actions.setActiveApplianceId(macAddress));
  return { store, macAddress };
}

// Without attributes, the kind of probe has to be worked out from the status. The same value can
// mean different things: a connection status of '0' is an empty plug for one oven, but doesn't
// make the other one wired. An empty battery is no obstacle while something is in the plug, and
// without anything in it the obstacle is the missing probe, not the battery.
test.each<[string, Model, Model['status'], isWired: boolean, obstacle?: string]>([
  ['an oven with something in its plug', ovens.qem, { connectionStatusEmployedProbe1: '1' }, true],
  [
    'an oven with an empty plug',
    ovens.qem,
    { connectionStatusEmployedProbe1: '0', idAvailableProbe1: '1' },
    true,
    NO_PROBE,
  ],
  [
    'an oven with something in its plug, and an empty battery for it',
    ovens.qem,
    { connectionStatusEmployedProbe1: '1', idAvailableProbe1: '1', batteryAvailableProbe1: '0' },
    true,
  ],
  [
    'an oven with an empty plug, and an empty battery for it',
    ovens.qem,
    { connectionStatusEmployedProbe1: '0', idAvailableProbe1: '1', batteryAvailableProbe1: '0' },
    true,
    NO_PROBE,
  ],
  ['an oven that measures something', ovens.nqsEvo, { tempEmployedProbe1: '21' }, true],
  ['an oven that hears a charged one', ovens.vision, { connectionStatusEmployedProbe1: '0' }, false],
  ['a microwave that hears none', microwaves.solo, { idAvailableProbe1: '0' }, false, NO_PROBE],
  ['a microwave that tells nothing of probes', microwaves.solo, {}, false],
  ['a microwave without a connection', microwaves.contentsOnly, {}, false, NO_PROBE],
])('what %s can cook by, if its model doesn’t tell', (_, model, status, isWired, obstacle) => {
  const state = kitchenWith({ ...model, attributes: {} }, status).store.getState();
  // This is whether the appliance has a plug, not whether something is in it: ovens with an empty
  // plug are expected to give true.
  expect(getProbesAtHand(state).supportsWiredProbe).toBe(isWired);
  expect(getProbeAtHand(state).probeObstacle).toBe(obstacle);
});

// An empty id leaves open whether there is a probe. That is no obstacle in general, but an earlier
// start with a core goal of 70 is refused, as nothing confirms its probe.
test('with a probe that nobody knows of a microwave only starts what was chosen just now, not an earlier start', () => {
  const state = kitchenWith(microwaves.combi, { idAvailableProbe1: '' }).store.getState();
  expect(getProbeAtHand(state).probeObstacle).toBeUndefined();
  const program = commandsOf(microwaves.combi).startProgram?.['PROGRAMS.MW.FAN'];
  const earlier = { command: { parameters: { tempSelEmployedProbe1: '70' } } };
  expect(startProblem(program, getProbesAtHand(state), earlier)).toBe('COOKING_DETAIL.PROBE_GONE');
});

test('a program can’t be cooked with a probe that was pulled out, though the oven still names it', () => {
  const { store } = kitchenWith(ovens.qemProbe, { connectionStatusEmployedProbe1: '0', tempEmployedProbe1: '0' });
  const selected = { command: { programName: 'PROGRAMS.OV.CONVENTIONAL' } };
  const probe = valueOnce(store, () => useProbeRow({ ...useCookingDraft(selected), withProbe: true }));
  // The row stays on the page and is marked as missing, instead of vanishing together with the
  // choice.
  expect(probe).toMatchObject({ isOffered: true, isMissing: true });
});

// A probe is missed if it isn't heard or its battery is empty, unless the oven still measures with
// it: 41 degrees outweigh the fact that only probe 8 is heard. On a wire the battery doesn't
// matter.
test.each<[string, isMissed: boolean, Model['status'], Model?]>([
  ['hears only another one', true, { idAvailableProbe1: '8', idEmployedProbe1: '7' }],
  ['was just started, and hears only another one', true, { idAvailableProbe1: '8', idEmployedProbe1: '0' }],
  ['hears it with an empty battery', true, { batteryAvailableProbe1: '0', idEmployedProbe1: '7' }],
  ['still measures with it', false, { idAvailableProbe1: '8', idEmployedProbe1: '7', tempEmployedProbe1: '41' }],
  ['was just started, and hears it', false, { idEmployedProbe1: '0' }],
  [
    'has it on a wire, of which it tells an empty battery',
    false,
    { connectionStatusEmployedProbe1: '', idAvailableProbe1: '7', batteryAvailableProbe1: '0' },
    ovens.qem,
  ],
])('the probe of an oven that %s is missed: %s', (_, isMissed, own, model = ovens.vision) => {
  // The row's values come last, so the 41 replaces the '0' that stands for no measurement.
  const status = { prCode: '2', tempSelEmployedProbe1: '78', tempEmployedProbe1: '0', ...own };
  const { store, macAddress } = kitchenWith(model, status);
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'COOKING' }));
  // Names probe 7, which the rows of an oven that was just started depend on, since their status
  // still has '0' as the employed probe.
  const start = { commandName: 'startProgram', parameters: { prCode: '2', idEmployedProbe1: '7' } };
  store.dispatch(actions.storeLastCommands({ macAddress, commands: [{ command: start }] }));
  expect(getIsProbeLost(store.getState())).toBe(isMissed);
});

test.each([
  ['FAN', ['82', '7']],
  ['MICROWAVE', [undefined, undefined]],
])('a microwave’s %s is started over with the probe only if that ends it', (name, expected) => {
  const programName = `PROGRAMS.MW.${name}`;
  const { prCode } = commandsOf(microwaves.combi).startProgram?.[programName]?.parameters ?? {};
  // The code is taken from the dictionary, so the reported program is the one whose draft is
  // opened. Both programs get the same core goal of 82 and the same probe, and only the first may
  // keep them.
  const status = { prCode: String(prCode?.fixedValue), tempSelEmployedProbe1: '82', idAvailableProbe1: '7' };
  const { store } = kitchenWith(microwaves.combi, status);
  const { draft } = valueOnce(store, () => useCookingDraft({ command: { programName } }, { isRunning: true }));
  const { tempSelEmployedProbe1, idEmployedProbe1 } = draft.command.parameters;
  expect([tempSelEmployedProbe1, idEmployedProbe1]).toEqual(expected);
});

/**
 * The same oven without its attributes, to show that the page doesn't depend on them for the
 * second probe.
 */
const untold: Model = { ...ovens.brumafell, attributes: {} };

// The last column is the longest time that the page has to show, and undefined if the start
// doesn't count as one with a probe. The oven's 90 minutes become at most 126, which is 2h 6m. The
// microwave's 3600 are seconds, shown as 60m without any addition.
test.each<[string, Model, programName: string, parameters: Record<string, string>, shown: RegExp | undefined]>([
  ['the second of two probes', ovens.brumafell, 'OV.FAN', { idEmployedProbe1: '8', prTime: '90' }, /2h 6m/],
  ['one that its model doesn’t tell of', untold, 'OV.FAN', { idEmployedProbe1: '8', prTime: '90' }, /2h 6m/],
  ['the proposed temperature of one', ovens.vision, 'OV.FAN', { zoneEmployedProbe1: '0' }, undefined],
  ['a microwave’s probe', microwaves.combi, 'MW.FAN', { idEmployedProbe1: '7', prTime: '3600' }, /60m/],
])('the page of an earlier start with %s has what its card tells', (_, model, name, sent, longest) => {
  // Cuts the text down to the time, so that the pattern is matched against nothing else.
  addTexts({ 'COOKING_DETAIL.AT_MOST': '{{time}}' });
  const { store } = kitchenWith(model);
  const parameters = { tempSelEmployedProbe1: '78', ...sent };
  const programName = `PROGRAMS.${name}`;
  const card = repeatedCommand({ programName, parameters }, commandsOf(model).startProgram?.[programName]);
  // Both hooks run in the same drawing, so the row of the probe belongs to the draft that is
  // checked.
  const { draft, bounds, probe } = valueOnce(store, () => {
    const cooking = useCookingDraft({ command: card });
    return { ...cooking, probe: useProbeRow(cooking) };
  });
  expect(cooksWithProbe(draft)).toBe(!!longest);
  expect(probe.asksBeforeStart).toBe(!!longest);
  if (!longest) return;
  // The draft keeps the time as it was sent, such as 90. The longer one is only shown, and must
  // not find its way into the parameters.
  expect(draft.command.parameters).toMatchObject(parameters);
  expect(probe).toMatchObject({ isOffered: true, idProbe: sent.idEmployedProbe1 });
  expect(untilDoneText(draft.command.parameters, bounds)).toMatch(longest);
});

// Each list has the time at first and after each of the four steps. The first program starts with
// 35, gets 75 with the probe, and goes back to 35 without it. Once 20 is chosen it stays, even if
// the probe is chosen again.
test.each([
  ['FAN_GRILL', ['35', '75', '35', '20', '20']],
  // Its default suits its food.
  ['FISH', ['25', '25', '25', '20', '20']],
])('with the probe, %s has time enough for a roast until a time is chosen', (name, expected) => {
  const { store } = kitchenWith(ovens.vision);
  const probe = (target: number) => (cooking: CookingDraft) => cooking.chooseProbe({ target, idProbe: '7' });
  const chooseTime = (cooking: CookingDraft) => cooking.change({ prTime: '20' });
  const steps = [probe(78), probe(0), chooseTime, probe(78)];
  const times: unknown[] = [];
  // Each drawing notes the time and then takes one step, which causes the next drawing. When no
  // steps are left nothing changes any more, so the drawing ends with five times noted.
  valueOnce(store, () => {
    const selected = { command: { programName: `PROGRAMS.OV.${name}` } };
    const cooking = useCookingDraft(selected, { isTimedForRoast: true });
    times.push(cooking.draft.command.parameters.prTime);
    steps.shift()?.(cooking);
  });
  expect(times).toEqual(expected);

  const onCard = (sent: object) => {
    const start = { parameters: { tempSelEmployedProbe1: '78', prTime: expected[0], ...sent } };
    return repeatedCommand(start, commands.startProgram?.[`PROGRAMS.OV.${name}`]).parameters?.prTime;
  };
  // A card follows the same rule: the default time is replaced by the one for a roast, so 35
  // becomes 75. A time of 20 was chosen and stays, and so does the default if the start belongs to
  // a recipe.
  expect([{}, { prTime: '20' }, { recipeId: '12' }].map(onCard)).toEqual([expected[1], '20', expected[0]]);
});

test('an oven that tells neither its places nor its package of functions has the package of the cloud', () => {
  // Neither attributes nor programs are left that could tell of places, so there are 0 until a
  // package from the cloud proves that the oven can keep functions.
  const { store } = kitchenWith({ ...ovens.qem, attributes: {}, programs: () => ({}) });
  expect(getJollySlots(store.getState())).toBe(0);
  store.dispatch(ovenFeaturesSlice.actions.storeJollyFunction({ packageId: '17', functions: [] }));
  const state = store.getState();
  expect([getCanAppendJollyFunction(state), getJollySlots(state) > 0, getIsJollyPackageFull(state)]).toEqual([
    true,
    true,
    false,
  ]);
});

test('a hob keeps no own recipes in the oven that was opened before', () => {
  const { store } = kitchenWith(hobs.kivra6);
  // The slice holds a single package without the address of its oven, so it can still be there
  // when another appliance is opened.
  store.dispatch(ovenFeaturesSlice.actions.storeJollyFunction({ packageId: '17', functions: [] }));
  expect(getJollySlots(store.getState())).toBe(0);
});

// If the number isn't known it's Infinity, with which `editedPackage` never finds the oven full.
// The cloud or the oven then has to refuse what is too much.
test.each<[string, Model, number]>([
  ['tells how many', ovens.vision, 6],
  ['has none', ovens.dunel, 0],
  ['only has the program that cooks them', { ...ovens.qem, attributes: {} }, Infinity],
])('an oven that %s keeps so many own recipes', (_, model, places) => {
  expect(getJollySlots(kitchenWith(model).store.getState())).toBe(places);
});

describe('a card', () => {
  const program = commands.startProgram?.['PROGRAMS.OV.CONVENTIONAL'];
  const withProbe = { tempSelEmployedProbe1: '70', idEmployedProbe1: '7' };
  // Has the id of the drained one, so rows with either of them differ only in the battery.
  const full = { ...drained, battery: 80 };

  // Heat counts as soon as something is in the plug, even if the card doesn't cook by it. A
  // wireless probe only matters to a card with a core goal, and then it has to be the very one
  // that the card names: a drained probe 8 does no harm beside a full probe 7, but a charged probe
  // 8 can't replace a missing probe 7.
  test.each([
    [{ tempSel: '270' }, { ...unplugged, heard: [] }, undefined],
    [{ tempSel: '270' }, { ...pluggedIn, heard: [] }, 'COOKING_START.TOO_HOT'],
    [{ tempSel: '270', ...withProbe }, { ...wireless, heard: [full] }, 'COOKING_START.TOO_HOT'],
    [withProbe, { ...wireless, heard: [charged, full] }, undefined],
    [withProbe, { ...wireless, heard: [{ idProbe: '8', battery: 0 }, full] }, undefined],
    [withProbe, { ...wireless, heard: [charged, drained] }, DRAINED_PROBE],
    [{}, { ...wireless, heard: [drained] }, undefined],
    [withProbe, { ...wireless, heard: [charged] }, 'COOKING_DETAIL.PROBE_GONE'],
    [{ tempSelEmployedProbe1: '70' }, { ...unplugged, heard: [wired] }, 'COOKING_DETAIL.PROBE_GONE'],
  ])('of %o, with the probes %o, is kept from starting by %s', (parameters, probes, problem) => {
    expect(startProblem(program, probes, { command: { parameters } })).toBe(problem);
  });

  test.each([
    {},
    // The oven's camera has seen the food inside.
    { recipeId: '25', preheatStatus: '0', assistedCookingStatus: '1' },
  ])('shows all that it sends, within the bounds, and adds no preheating (%#)', (more) => {
    // The 900 minutes are cut to the 600 that the program allows. Temperature and preheating are
    // filled in where the start didn't name them, so the card shows what would otherwise be added
    // unseen.
    const { parameters } = repeatedCommand({ parameters: { prTime: '900', ...withProbe, ...more } }, program);
    expect(parameters).toMatchObject({ tempSel: '180', prTime: '600', preheatStatus: '0', ...withProbe });
  });
});

describe('the running program', () => {
  test('is the one that is reported, whatever was sent last', () => {
    const sent = {
      programName: 'PROGRAMS.OV.FAN',
      attributes: { channel: '', origin: 'lastProgram', prStr: 'Fan' },
    } as const;
    // Code 4 is the grill, though the last command was for the fan. The attributes of that command
    // have to go too, or the grill would carry the name "Fan".
    const running = runningCommand({ prCode: '4', tempSel: '230' }, commands.startProgram, sent);
    expect(running).toMatchObject({ programName: 'PROGRAMS.OV.GRILL', parameters: { tempSel: '230' } });
    expect(running.attributes).toBeUndefined();
  });

  // The first name isn't in the dictionary, so the definition is undefined. An oven can be changed
  // even then, but a microwave can't.
  test.each([
    ['OV', 'none of its own', true],
    ['MW', 'none of its own', false],
    ['OV', 'PROGRAMS.OV.PYROLYSIS', false],
    ['OV', 'PROGRAMS.OV.U_CREATE', true],
  ])('of an %s, being %s, can be changed: %s', (type, name, expected) => {
    expect(canBeChanged(type, commands.startProgram?.[name])).toBe(expected);
  });

  // The ids '01#OV' and '1' are the same number, so the command's own spelling is kept. If the
  // numbers differ, the parameter wins and gets the type added. 'NULL' means no recipe, whatever
  // the command says beside it.
  test.each([
    [{ recipeId: '01#OV', parameters: { recipeId: '1' } }, '01#OV'],
    [{ recipeId: '12#OV', parameters: { recipeId: '1' } }, '1#OV'],
    [{ recipeId: '01#OV', parameters: { recipeId: 'NULL' } }, undefined],
  ])('names its recipe by the id of the command that started it (%#)', (command, expected) => {
    expect(recipeOf('OV', command)).toBe(expected);
  });

  // The activity's recipe 25 is only used if the activity has the reported program's code and the
  // status says nothing of a recipe. A 'NULL' does say something, so it's passed on as it is.
  test.each([
    ['4', undefined, '25'],
    ['4', 'NULL', 'NULL'],
    ['5', undefined, undefined],
  ])('has the recipe of its activity, if the status names none (%#)', (prCode, recipeId, expected) => {
    // A missing value is left out altogether, as an oven that doesn't report it would do.
    const values = Object.entries({ prCode, recipeId }).flatMap(([name, parNewVal]) =>
      parNewVal ? [[name, { parNewVal }]] : [],
    );
    const lastActivity = { parameters: { prCode: '4', recipeId: '25' } };
    const lastShadow = { parameters: Object.fromEntries(values) };
    expect(reportedProgram({ ...oven, lastActivity, lastShadow }).recipeId).toBe(expected);
  });

  test('may be another phone’s, of which the history has nothing but the program and the time', () => {
    const { store, macAddress } = kitchenWith(ovens.qem);
    const own = { commandName: 'startProgram', programName: 'PROGRAMS.OV.FAN', timestamp: '2026-01-15T12:01:00Z' };
    const { storeApplianceLastCommandSent } = programsSlice.actions;
    store.dispatch(storeApplianceLastCommandSent({ macAddress, command: own as CommandPayload }));
    // Accepted two seconds after the app's own start and for the same program, so it's the same
    // start. The app's own object is returned, as it knows more than the history does.
    const copy = { command: { programName: own.programName }, timestampAccepted: '2026-01-15T12:01:02Z' };
    store.dispatch(actions.storeLastCommands({ macAddress, commands: [copy] }));
    expect(getNewestStart(store.getState())).toBe(own);
    // Eight minutes later and with another program, so it's not from this app and has to win,
    // though only its program is known.
    const other = { command: { programName: 'PROGRAMS.OV.GRILL' }, timestampAccepted: '2026-01-15T12:09:00Z' };
    store.dispatch(actions.storeLastCommands({ macAddress, commands: [other, copy] }));
    expect(getNewestStart(store.getState())).toBe(other.command);
  });

  test('isn’t the last one from the app, if a program has ended since', () => {
    const { store, macAddress } = kitchenWith(ovens.qem, { prCode: '2' });
    const yesterday = { commandName: 'startProgram', parameters: { prCode: '2' }, timestamp: '2026-01-15T12:00:00Z' };
    store.dispatch(actions.storeLastCommands({ macAddress, commands: [{ command: yesterday }] }));
    store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'COOKING' }));
    const startAfter = (activityEnded: string) => {
      // The code is the same in both cases, so only the time can decide. An activity that ended at
      // 11:00 was before the start at 12:00; one that ended at 12:40 means that what is running
      // now was started in another way.
      store.dispatch(actions.updateAppliance({ macAddress, lastActivity: { activityEnded } }));
      return valueOnce(store, useRunningStart);
    };
    expect(startAfter('2026-01-15T11:00:00Z')).toBe(yesterday);
    expect(startAfter('2026-01-15T12:40:00Z')).toBeUndefined();
  });

  test('hasn’t what an earlier one has left in the status', () => {
    // The status keeps values of former programs, so a reported `powerSel` is dropped if this
    // program doesn't have it.
    const { parameters } = runningCommand({ prCode: '2', powerSel: '800' }, commandsOf(microwaves.combi).startProgram);
    expect(parameters).not.toHaveProperty('powerSel');
  });

  test('has a core goal that was sent with it, though the program doesn’t offer one', () => {
    const sent = { programName: 'OWN', parameters: { tempSelEmployedProbe1: '70' } };
    // The program offers nothing but its code. The core goal of 70 is therefore only believed if
    // the last command confirms it; from the status alone it could be left over.
    const programs = { OWN: { parameters: { prCode: { fixedValue: '102' } } } };
    const reported = { prCode: '102', tempSelEmployedProbe1: '70' };
    expect(runningCommand(reported, programs, sent).parameters).toMatchObject(sent.parameters);
    expect(runningCommand(reported, programs).parameters).not.toHaveProperty('tempSelEmployedProbe1');
  });
});

// The mode is found in the second step, as the first has none, and its spelling in small letters
// is accepted. A lone bracket has to give no program instead of an error.
test.each([
  ['RECIPES.COOKING_MODE.GRILL', 'PROGRAMS.OV.GRILL'],
  ['RECIPES.COOKING_MODE.bottom', 'PROGRAMS.OV.BOTTOM_HEAT'],
  ['RECIPES.COOKING_MODE.(', ''],
  [undefined, ''],
])('a recipe with the mode %s cooks with "%s"', (cookingMode, program) => {
  expect(getCookingProgramNameFromRecipe({ steps: [{}, { cookingMode }] }, commands)).toBe(program);
});

test('names follow line and brand', () => {
  const cata = 'PROGRAMS.OV.GORVA_BAKE_CATA';
  expect(getRightOvProgramTitle({ brand: 'pelva' }, cata, 'brand')).toBe(`${cata}:PELVA`);
  expect(getRightOvProgramTitle({ brand: 'tresk' }, cata, 'brand')).toBe(cata);
  // The suffix is only added if the oven lacks the plain program: an empty dictionary gives the
  // variant, and the one of this oven the plain name.
  expect(getSuggestedPrName('PROGRAMS.OV.GORVA_BAKE', 'cata', {})).toBe(cata);
  expect(getSuggestedPrName('PROGRAMS.OV.GORVA_BAKE', 'cata', commands.startProgram)).toBe('PROGRAMS.OV.GORVA_BAKE');

  // Steam only changes the name of the first line. The last one isn't in the table, so it falls
  // back to 'qem', and the microwave's series is ignored for an oven.
  const guided = ['qem', 'dunel', 'nqsEvo'].map((line) => mapSeriesForGuidedCookingApi(line, true, 'solo', 'OV'));
  expect(guided).toEqual(['qem_steam', 'dunel', 'qem']);
  expect(mapSeriesForGuidedCookingApi('qem', true, 'solo', 'MW')).toBe('solo');
});

test('durations', () => {
  expect([9, 1.5, 0].map(formattedDurationForMW)).toEqual(['9m', '1m 30s', '0s']);
  // No table of durations is given, so zero, negative and blank times have nothing to fall back on
  // and give null.
  expect(['40', '0', '-5', ' '].map((prTime) => getCookDuration('OV', { prTime }, {}, null))).toEqual([
    40,
    null,
    null,
    null,
  ]);
});

describe('a toaster', () => {
  const toaster: Appliance = { macAddress: 'to', applianceTypeName: 'TO' };
  const dictionary = commandsOf(toasterOvens.kivra7);
  // A fixed time that is passed in as the present, so the results don't depend on the clock.
  const noon = Date.parse('2026-01-15T12:00:00Z');
  const after = (seconds: number) => new Date(noon + seconds * 1000).toISOString();
  const endingAt = (parNewVal: string) => ({
    lastShadow: { parameters: { cookingEndTime: { parNewVal, lastUpdate: '' } } },
  });

  // The program always started 10 seconds ago. With 90 seconds left that is 10 of 100, so 10 per
  // cent; with 45 left it's 10 of 55, so 18. After the end the text is empty and the bar stays at
  // 100.
  test.each([
    [90, /^1 min\w* 30 sec\w* left$/i, 10],
    [45, /^45 sec\w* left$/i, 18],
    [-5, /^$/, 100],
  ])('that ends in %i seconds says %s', (seconds, text, percent) => {
    expect(timerOf(after(seconds), noon, 'PROCESSING')).toMatch(text);
    expect(barOf(endingAt(after(seconds)), after(-10), noon, 'PROCESSING')).toBe(percent);
  });

  test('shows no progress at rest, and next to none without its times', () => {
    expect(barOf(endingAt(after(90)), after(-10), noon, 'READY')).toBe(0);
    expect(barOf({}, undefined, noon, 'PROCESSING')).toBe(1);
  });

  // Both '0' and 'NULL' stand for no recipe, so the program gives the title.
  test.each([
    ['0', 'PROGRAMS.TO.TOAST'],
    ['NULL', 'PROGRAMS.TO.TOAST'],
    ['12', 'RECIPE.12#TO.TITLE'],
  ])('names the command with the recipe %s "%s"', (recipeId, title) => {
    expect(toasterCard({ command: { programName: 'PROGRAMS.TO.TOAST', parameters: { recipeId } } }).title).toBe(title);
  });

  test('has its own recipes only, however the cloud names them', () => {
    // The id may be at the top or within the recipe, a string or a number, with or without a type.
    // Only one with a different type is dropped, and the others come out as plain strings.
    const named = [{ idRef: '12#TO' }, { idRef: '13' }, { recipe: { id_ref: 14 } }, { idRef: '15#OV' }];
    expect(recipeItems(named as never).map(({ recipe }) => recipe?.id_ref)).toEqual(['12', '13', '14']);
  });

  test('is sent the chosen browning, and no recipe that it lacks', () => {
    const toast = { programName: 'PROGRAMS.TO.TOAST' };
    const { parameters } = getToasterSendCommandPayload(toast, toaster, {}, dictionary, 'startProgram', '200', '6');
    expect(parameters.shadeLevel).toBe('6');
    expect(parameters).not.toHaveProperty('weight');
    // An unknown recipe, the zero id and a missing one each give no command at all, rather than
    // one with a recipe that the toaster doesn't have.
    for (const idRef of ['9999#TO', '0#TO', undefined])
      expect(getCommandToaster(dictionary.startProgram, idRef, toaster, {})).toBeUndefined();
  });
});

test('each line has an introduction of its own, and those without one share one', () => {
  // A set counts equal tutorials once, so its size tells how many different ones the lines get.
  const tutorialsOf = (...lines: string[]) =>
    new Set(lines.map((seriesVersion) => ovenTutorialOf({ ...oven, seriesVersion, connectivity: 'wifible' })));
  expect(
    tutorialsOf('olvidor', 'falvinaZero', 'zorTouch4.0', 'dunel', 'basic', 'graphic', 'color', 'premium', 'qem').size,
  ).toBe(9);
  expect(tutorialsOf('qem', 'nqs', 'nqsEvo', 'zorTouch4.0Evo').size).toBe(1);
});

test('a model is shown its own troubles, else all', () => {
  // The comparison is exact, so small letters don't match. Without a match the given list itself
  // is returned; with one, the item that names no model is left out too.
  const items = [{}, { applianceModel: 'PMW 20' }];
  expect(filterTroubleshootingByApplianceModel(items, 'PMW 20')).toEqual([items[1]]);
  for (const other of ['pmw 20', undefined]) expect(filterTroubleshootingByApplianceModel(items, other)).toBe(items);
});
