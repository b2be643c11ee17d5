/*
 * Checks that the start commands built throughout the cooking dashboards are ones an appliance
 * accepts. Each kitchen puts one catalogue model into a fresh store and keeps the matching
 * appliance for a simulation. The tests build commands from the store's state or the model's
 * commands, convert their minutes where an oven needs it, and either ask the simulation for its
 * answer or compare the parameters that would be sent. Several tests alter the catalogue first, to
 * cover dictionaries that lack a program or a parameter or describe it differently.
 */
import { describe, expect, test } from 'vitest';
import { createPerson } from '../../../../../cloud/accounts/Person';
import { Clock } from '../../../../../cloud/appliances/Clock';
import { Listeners } from '../../../../../cloud/appliances/Listeners';
import { Simulation } from '../../../../../cloud/appliances/Simulation';
import { createAppliance } from '../../../../../cloud/homes/createAppliance';
import { createKuvStore } from '@/app/shell/store';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { ovens } from '@/appliances/catalogue/families/ovens';
import type { Model } from '@/appliances/catalogue/Model';
import { oddly } from '@/appliances/catalogue/oddly';
import { readParameter } from '@/appliances/catalogue/programTable';
import { isDelayedStart, type CommandPayload } from '@/appliances/model/CommandPayload';
import { commandsRecord } from '@/appliances/model/commandsRecord';
import { appliances } from '@/appliances/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { delayedCommand } from '@/scheduling/forms/model/delayedCooking';
import { cookingCommand } from '@/scheduling/forms/oven/useCookingCommand';
import { programOf, startRequest as hobRequest } from '../hobs/hobPayload';
import { hobOf } from '../hobs/model/Hob';
import { MANUAL_PROGRAM, type HobProgram } from '../hobs/model/HobProgram';
import { withFirstPhase } from '../hobs/model/manualProgram';
import { recipeProgram } from '../hobs/recipe/recipeProgram';
import { preparedPayload } from '../ovens/camera/program/preparedPayload';
import { repeatedCommand } from '../ovens/dashboard/model/repeatedCommand';
import { withCookingMinutes, withSentMinutes } from '../ovens/model/ovenMinutes';
import { OWN_RECIPE_PROGRAM } from '../ovens/model/vocabulary';
import { getOvenStartCommandPayload, getOVpayload } from '../ovens/ovenPayloads';
import { openCookingDraft, withProbeChoice } from '../ovens/programs/model/cookingDraft';
import { recipeStart } from '../ovens/programs/recipe/recipeStart';
import { quickStartRequest, startRequest } from '../ovens/programs/start/cookingRequests';
import { multilevelRequest } from './multilevel/multilevelRequest';
import { hobProgram, ovenRequest, type OpenRecipe } from './own/detail/recipeStarts';
import { functionOfDraft, functionOfRecipe, recipeBody } from './own/model/recipeBodies';
import { draftOf, type KeptRecipe, type RecipeDraft } from './own/model/RecipeDraft';
import { stepsProblem, withValue } from './own/model/stepRules';

const { actions, selectors } = appliancesSlice;

/**
 * Wraps the function instead of its result, because a model's programs depend on the attributes
 * it's called with.
 */
const withOddPrograms = (model: Model): Model => ({
  ...model,
  programs: (attributes) => oddly(model.programs(attributes)),
});

/** A kitchen with one appliance, of which all is known. */
function kitchenWith(model: Model) {
  // The same appliance object feeds the store and the simulation, so what a screen builds is
  // judged by the appliance that it was built for.
  const person = createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' });
  const own = createAppliance(person, 0, { model }, new Listeners());
  const { macAddress } = own;
  const commands = commandsRecord(commandsOf(model));
  const store = createKuvStore();
  store.register([appliances]);
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  // The store gets a copy, so the snapshot in the state shares no objects with the appliance that
  // the simulation examines.
  store.dispatch(actions.storeAppliances([structuredClone(own.snapshot())]));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  // Read after the last dispatch. The state is a snapshot, so later dispatches wouldn't show up in
  // it.
  const state = store.getState();
  const simulation = new Simulation(new Clock());
  return {
    state,
    commands,
    appliance: selectors.getAppliance(state, macAddress)!,
    /** What the appliance makes of a start. */
    answerTo(command: CommandPayload | undefined) {
      // A start that couldn't be built or is marked impossible gets an answer of its own, so a
      // test fails with a readable word instead of an exception.
      if (!command || command.isImpossible) return 'never sent';
      // An obstacle is returned as it is. Without one, a delayed start waits and an immediate one
      // cooks.
      return simulation.obstacleTo(own, command) ?? (isDelayedStart(command) ? 'waits' : 'cooks');
    },
  };
}

/**
 * Expects "cooks" under every name of the starts, including those whose command is undefined, so a
 * door that yields no command fails by name.
 */
const cooked = (starts: object) => Object.fromEntries(Object.keys(starts).map((name) => [name, 'cooks']));
/**
 * The rows for test.each: the first item fills the title's %s, the second is the model.
 */
const eachDictionary = (model: Model) => [['usual', model] as const, ['odd', withOddPrograms(model)] as const];
const recipe = { idRef: '12#OV', title: 'Roast' };
/**
 * The same step twice makes a recipe of two steps, which matters wherever a single step is treated
 * differently.
 */
const ownRecipe = (step: Partial<OpenRecipe['listRecipe'][number]>) =>
  ({ id: 'a', name: 'Mine', isProbeSelected: false, listRecipe: [step, step] }) as OpenRecipe;

// Every program of the dictionary goes through five doors, and the own recipe is added once,
// because it brings its own program. The keys join program and door, so a failure tells which
// combination was refused.
test.each(eachDictionary(ovens.qem))('an oven with the %s dictionary cooks at once, from every door', (_, model) => {
  const { state, commands, appliance, answerTo } = kitchenWith(model);
  const starts = Object.entries(commands.startProgram).flatMap(([programName, program]) => {
    const plain = openCookingDraft({ command: { programName } }, program);
    const draft = withProbeChoice(plain, program, { target: 0 });
    const { tempSel, preheatStatus } = draft.command.parameters;
    // One dish is enough for a multi-level request. Its 37 minutes are also the duration of the
    // prepared recipe below.
    const dishes = [{ idRef: recipe.idRef, selectedPortions: 4, level: 1, duration: 37 }];
    const prepared = { detailRecipe: recipe, program: draft.command, duration: 37 };
    const several = { programName, dishes, tempSel, preheatStatus, delayTime: '0' };
    return Object.entries({
      page: startRequest(state, draft)?.sendCommandPayload,
      list: quickStartRequest(state, programName)?.sendCommandPayload,
      recipe: recipeStart(prepared, { appliance, commands }).sendCommandPayload,
      recognised: preparedPayload(state, draft, recipe),
      several: multilevelRequest(several, appliance, commands)?.sendCommandPayload,
    }).map(([door, command]) => [`${programName} ${door}`, command] as const);
  });
  const own = ownRecipe({ cookingProgram: 'PROGRAMS.OV.FAN', temperature: 180, duration: 37 });
  const all = Object.fromEntries([...starts, ['own', ovenRequest(own, { appliance, commands })?.sendCommandPayload]]);
  // The minutes are converted before the simulation judges the command, while a missing command
  // stays undefined and is answered with "never sent".
  const answers = Object.entries(all).map(([name, command]) => [
    name,
    answerTo(command && withSentMinutes(command, commands)),
  ]);
  expect(Object.fromEntries(answers)).toEqual(cooked(all));
});

test.each([
  ['no place for the probe', '0*|1|3'],
  ['no places at all', undefined],
])('a program that proposes a core temperature and %s cooks by the clock until the probe is chosen', (_, places) => {
  const programName = 'PROGRAMS.OV.FAN';
  // Proposes a core temperature of 70 within 0 to 95. The probe's place is taken out and put back
  // only if the row names places, so the second row has a temperature without any place.
  const proposing: Model = {
    ...ovens.vision,
    programs(attributes) {
      // The programs are changed below, so they are cloned first. Otherwise the change could leak
      // into the catalogue's model that other tests use.
      const programs = structuredClone(ovens.vision.programs(attributes));
      const { zoneEmployedProbe1: _places, ...others } = programs[programName]!.parameters!;
      programs[programName]!.parameters = {
        ...others,
        tempSelEmployedProbe1: readParameter('0..95/1=70'),
        ...(places && { zoneEmployedProbe1: readParameter(places) }),
      };
      return programs;
    },
  };
  const { state, commands, appliance } = kitchenWith(proposing);
  const program = commands.startProgram[programName];
  // Started without any word about the probe, so repeating it mustn't bring in the program's
  // proposed 70.
  const startedAtOven = repeatedCommand({ programName, parameters: { tempSel: '180' } }, program);
  // A stored start that holds the bare proposal: 70 degrees with the probe in place 0. That place
  // means that no probe was chosen, so the temperature has to be dropped.
  const proposed = { tempSelEmployedProbe1: '70', zoneEmployedProbe1: '0' };
  const favourite = repeatedCommand({ programName, parameters: proposed }, program);
  const { parameters, ancillaryParameters } = program!;
  const draft = openCookingDraft({ command: { programName } }, program);
  const starts = {
    page: startRequest(state, draft)?.sendCommandPayload,
    list: quickStartRequest(state, programName)?.sendCommandPayload,
    later: cookingCommand(state, { lastProgram: draft }),
    card: getOVpayload({ command: startedAtOven }, 'startProgram', commands, appliance),
    favourite: getOVpayload({ command: favourite }, 'startProgram', commands, appliance),
    kept: getOvenStartCommandPayload('m', 'startProgram', parameters, ancillaryParameters, programName),
  };
  const sent = Object.values(starts).map((start) => withSentMinutes(start!, commands).parameters);
  // All six starts must send a core temperature of 0 and 40 minutes, although none of them was
  // given a time.
  expect(sent).toMatchObject(Object.keys(starts).map(() => ({ tempSelEmployedProbe1: '0', prTime: '40' })));
});

test('an own recipe with the probe cooks as long as its program allows, also where that lists its times', () => {
  const { commands: known, appliance } = kitchenWith(ovens.qem);
  const commands = structuredClone(known);
  const programName = 'PROGRAMS.OV.FAN';
  // The times become a list instead of a range, with 120 as the longest. The commands were cloned
  // above, so the kitchen's own record keeps its range.
  commands.startProgram[programName]!.parameters!.prTime = readParameter('30|45*|60|120');
  const step = { cookingProgram: programName, temperature: 180, temperatureTargetProbe: 60, duration: 37 };
  const request = ovenRequest({ ...ownRecipe(step), isProbeSelected: true }, { appliance, commands, idProbe: '1' })!;
  const { prTime, steps = '' } = request.sendCommandPayload.parameters;
  // The probe ends the cooking, so the 37 minutes of a step give way to the longest time allowed.
  // Two steps of 120 make the total of 240.
  expect(prTime).toBe('240');
  expect(JSON.parse(steps)).toMatchObject([{ prTime: '120' }, { prTime: '120' }]);
});

const DEFROST = 'PROGRAMS.OV.DEFROST';
/**
 * The step that heats. The cold step is made from it, so its 180 degrees and its preheating are
 * what must not be left behind.
 */
const FAN = { cookingProgram: 'PROGRAMS.OV.FAN', temperature: 180, duration: 30, preheatStatus: '1' };

/** An oven that defrosts with its fan alone, by the clock or with the probe. */
const coldDefroster = (tempSel: string | undefined): Model => ({
  ...ovens.vision,
  // Builds the cold oven on a clone: defrosting loses its temperature and gets back the one given,
  // if any. With undefined the parameter is absent altogether, which differs from one that is
  // fixed to 0.
  programs(attributes) {
    const programs = structuredClone(ovens.vision.programs(attributes));
    const { [DEFROST]: defrost, [FAN.cookingProgram]: fan, [OWN_RECIPE_PROGRAM]: own } = programs;
    const { tempSel: _heat, ...others } = defrost!.parameters!;
    // Defrosting borrows the fan program's probe parameters, so the same step can be tried by the
    // clock and with the probe.
    const { tempSelEmployedProbe1, zoneEmployedProbe1 } = fan!.parameters!;
    const heat = tempSel && { tempSel: readParameter(tempSel) };
    defrost!.parameters = { ...others, ...heat, tempSelEmployedProbe1, zoneEmployedProbe1 };
    defrost!.ancillaryParameters = { ...defrost!.ancillaryParameters, probe: readParameter('0*|1') };
    // The program for own recipes allows 0 but proposes 180. If a cold step's 0 got lost on the
    // way, the start would show 180 instead.
    own!.parameters = { ...own!.parameters, tempSel: readParameter('0..300/1=180') };
    return programs;
  },
});

// Three ways in which a dictionary can say that a program doesn't heat: a lone value, a range from
// 0 to 0, and no temperature at all.
describe.each(['0', '0..0/1=0', undefined])('a step whose program has the temperature %s', (tempSel) => {
  const { state, commands, appliance, answerTo } = kitchenWith(coldDefroster(tempSel));
  const programs = commands.startProgram;
  // Switches the heating step to defrosting as the editor does, which has to clear the 180
  // degrees, and then sets the time to 60.
  const thaw = { ...withValue(FAN, 'PROGRAM', DEFROST, { programs, isProbeSelected: false }), duration: 60 };

  /** The recipe as it's written, and as it's read again from the cloud, from another phone's copy and from the oven. */
  function readings(written: RecipeDraft) {
    const { steps } = recipeBody(written, appliance, programs);
    // Four stored forms of the same recipe. The second turns a temperature of 0 into null, so
    // reading it again must restore the cold step instead of filling in a proposal.
    const kept: KeptRecipe[] = [
      { steps },
      { steps: steps.map((step) => ({ ...step, temperature: step.temperature || null })) },
      functionOfRecipe(written.name, steps, {}),
      functionOfDraft(written, programs, {}),
    ];
    // Gives five drafts: the written one and the four that were stored and read again.
    return [written, ...kept.map((stored) => draftOf(stored, commands))];
  }

  /** Its start now, later, and repeated from a history that doesn't tell whose recipe it was. */
  function startsOf(own: RecipeDraft) {
    const { sendCommandPayload } = ovenRequest({ ...own, id: 'a' }, { appliance, commands, idProbe: '7' })!;
    const later = { lastProgram: { command: { sendCommandPayload } } };
    // The repeated start is rebuilt from the sent command and the program for own recipes, without
    // the recipe itself.
    const command = repeatedCommand(sendCommandPayload, programs[OWN_RECIPE_PROGRAM]);
    // In this order: at once, delayed by 90, and repeated. All three go through the same
    // conversion of minutes.
    return [
      sendCommandPayload,
      delayedCommand(cookingCommand(state, later)!, 90, later),
      getOVpayload({ command }, 'startProgram', commands, appliance),
    ].map((start) => withSentMinutes(start, commands));
  }

  // The last column lists the temperature expected for each step, in the order of the steps.
  test.each([
    ['alone', [thaw], ['0']],
    ['before one that heats', [thaw, FAN], ['0', '180']],
    ['after one that heats', [FAN, thaw], ['180', '0']],
  ])('stays cold %s, wherever the recipe was kept and however it’s started', (_, steps, heats) => {
    // The steps carry a core temperature in both rounds, so the rounds by the clock also show that
    // it does no harm when the probe isn't selected.
    const listRecipe = steps.map((step) => ({ ...step, temperatureTargetProbe: 30 }));
    // Five readings without the probe and five with it make ten recipes, and three starts of each
    // make thirty commands to check.
    const recipes = [false, true].flatMap((isProbeSelected) => readings({ name: 'Thaw', listRecipe, isProbeSelected }));
    expect(recipes.map((own) => stepsProblem(own, programs, false))).toEqual(recipes.map(() => undefined));
    for (const sent of recipes.flatMap(startsOf)) {
      // The command as a whole takes the temperature of its first step. Defrosting before the fan
      // sends 0 without preheating, although the second step heats to 180.
      expect(sent.parameters).toMatchObject({ tempSel: heats[0], preheatStatus: heats[0] === '0' ? '0' : '1' });
      // The steps travel as JSON text within one parameter, so they are parsed before their
      // temperatures are compared.
      expect(JSON.parse(sent.parameters.steps!)).toMatchObject(heats.map((heat) => ({ tempSel: heat })));
      // The delayed start is answered with "waits", the other two with "cooks". An obstacle would
      // match neither.
      expect(answerTo(sent)).toMatch(/cooks|waits/);
    }
  });

  test('stays cold in an oven without a program for own recipes', () => {
    // Without that program, a recipe of one step is sent under the program of the step itself. The
    // drafts are still written and read with the full dictionary.
    const { [OWN_RECIPE_PROGRAM]: _, ...startProgram } = programs;
    const oven = { appliance, commands: { ...commands, startProgram } };
    const sent = readings({ name: 'Thaw', listRecipe: [thaw], isProbeSelected: false }).map(
      (own) => ovenRequest({ ...own, id: 'a' }, oven)?.sendCommandPayload,
    );
    // The 0 is sent even where defrosting has no temperature parameter.
    expect(sent).toMatchObject(sent.map(() => ({ programName: DEFROST, parameters: { tempSel: '0' } })));
  });

  test('isn’t started with the temperature that it had on another oven', () => {
    // 40 degrees fits none of the three dictionaries, so the check has to report a problem instead
    // of letting the step start.
    const draft = { name: 'Thaw', listRecipe: [{ ...thaw, temperature: 40 }], isProbeSelected: false };
    expect(stepsProblem(draft, programs, false)).toBeDefined();
  });
});

// Tries every program as the hob proposes it, then a manual phase, a recipe with the probe and an
// own recipe. They all become requests for coil 1, and a program that can't be built is answered
// with "never sent".
test.each(eachDictionary(hobs.kivra6))('a hob with the %s dictionary cooks at once, from every door', (_, model) => {
  const { commands, appliance, answerTo } = kitchenWith(model);
  const hob = hobOf(appliance.macAddress, appliance.series, commands);
  const values = { prPhase1_Power: '5', prPhase1_Time: '3', prPhase1_Temp: '54' };
  const slow = { idRef: '14#IH', title: 'Stock', prName: 'IOT_RECIPE', prCode: '214', cookingTime: 200 };
  const steps = [{ temperature: 120, temperatureProbe: 54 }];
  const starts: Record<string, HobProgram | undefined> = {
    ...Object.fromEntries(Object.keys(commands.startProgram).map((name) => [name, programOf(hob, name)])),
    manual: withFirstPhase(hob, programOf(hob, MANUAL_PROGRAM)!, { power: 7, duration: 37 }),
    'recipe with the probe': recipeProgram(hob, { ...slow, probe: true, steps }, values, 4),
    own: hobProgram(ownRecipe({ power: 5, duration: 37 }), hob),
  };
  const answers = Object.entries(starts).map(([name, program]) => [
    name,
    answerTo(program && hobRequest(hob, { program, coil: 1 }).sendCommandPayload),
  ]);
  expect(Object.fromEntries(answers)).toEqual(cooked(starts));
});

/** The same model without the program that the app knows by name, or with another name for it. */
const renamed = (model: Model, from: string, to?: string): Model => ({
  ...model,
  // Takes the program out and, if a new name is given, puts the same definition back under it.
  // Without one, the program is gone.
  programs(attributes) {
    const { [from]: own, ...others } = model.programs(attributes);
    return { ...others, ...(to && { [to]: own! }) };
  },
});

test('an own recipe also cooks under a program of another name', () => {
  const hobKitchen = kitchenWith(renamed(hobs.kivra6, 'PROGRAMS.IH.IOT_U_CREATE', 'PROGRAMS.IH.MINE'));
  const hob = hobOf(hobKitchen.appliance.macAddress, hobKitchen.appliance.series, hobKitchen.commands);
  const program = hobProgram(ownRecipe({ power: 5, duration: 37 }), hob);
  // The app has to find the program by something other than its usual name.
  expect(program?.programName).toBe('PROGRAMS.IH.MINE');
  expect(hobKitchen.answerTo(hobRequest(hob, { program: program!, coil: 1 }).sendCommandPayload)).toBe('cooks');

  const oven = kitchenWith(renamed(ovens.qem, 'PROGRAMS.OV.U_CREATE'));
  const step = { cookingProgram: 'PROGRAMS.OV.FAN', temperature: 180, duration: 37 };
  // The same step once and twice, for an oven whose program for own recipes was removed.
  const [single, double] = [{ ...ownRecipe(step), listRecipe: [step] }, ownRecipe(step)].map(
    (own) => ovenRequest(own as OpenRecipe, oven)?.sendCommandPayload,
  );
  // Two steps can't be sent without the program for own recipes, whereas a single step can run as
  // its own program with its 180 degrees and 37 minutes.
  expect(double).toBeUndefined();
  expect(single?.parameters).toMatchObject({ tempSel: '180', prTime: '37' });
  expect(oven.answerTo(single)).toBe('cooks');

  const { startProgram } = oven.commands;
  const { [step.cookingProgram]: fan = {} } = startProgram;
  // The step's program remains in the dictionary, but remoteVisible is fixed to 0. That leaves no
  // program to carry the recipe, so no request may result.
  const atOvenOnly = { ...fan, ancillaryParameters: { remoteVisible: { typology: 'fixed', fixedValue: '0' } } };
  const commands = { ...oven.commands, startProgram: { ...startProgram, [step.cookingProgram]: atOvenOnly } };
  const own = { ...ownRecipe(step), listRecipe: [step] } as OpenRecipe;
  expect(ovenRequest(own, { ...oven, commands })).toBeUndefined();
});

test('a start that is repeated heats as long as before, from its card and on a new schedule', () => {
  const { state, commands, appliance } = kitchenWith(ovens.qem);
  const programName = 'PROGRAMS.OV.CONVENTIONAL';
  const request = quickStartRequest(state, programName)!;
  const sent = withSentMinutes(request.sendCommandPayload, commands);
  // The minutes as sent, which is the value that both repetitions have to reach again.
  expect(sent.parameters.prTime).toBe('53');

  // The sent minutes are turned back into cooking minutes before the command is repeated, because
  // sending converts them once more.
  const command = repeatedCommand(withCookingMinutes(sent, commands), commands.startProgram[programName]);
  const again = [
    getOVpayload({ command }, 'startProgram', commands, appliance),
    cookingCommand(state, { finalPayload: { sendCommandPayload: sent } })!,
  ];
  // Both commands pass the conversion for a second time. Getting 53 again shows that nothing is
  // added with each repetition.
  expect(again.map((start) => withSentMinutes(start, commands).parameters.prTime)).toEqual(['53', '53']);
});
