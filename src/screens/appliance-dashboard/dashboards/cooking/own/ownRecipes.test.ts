/*
 * Follows recipes from editing through storing to starting, with commands from the appliance
 * catalogue instead of handmade ones. The first group changes and validates steps, the second
 * converts drafts for the cloud and the oven and reads them back, and the third builds start
 * requests. For an oven, the request is then fed to stepReaction, which moves it from step to
 * step. All groups share the builders step and recipe.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { speakEnglish } from '@/programs/engine/test/speakEnglish';
import { stepReaction } from '../../../../../../cloud/appliances/ovenSteps';
import { startRequest } from '../../hobs/hobPayload';
import { hobOf } from '../../hobs/model/Hob';
import { hobProgram, ovenRequest } from './detail/recipeStarts';
import { functionOfDraft, functionOfRecipe, getPreheatStatus, recipeBody } from './model/recipeBodies';
import { draftOf, type EditorStep } from './model/RecipeDraft';
import { stepsProblem, withinProbeLimits, withValue } from './model/stepRules';

// The tests match problems by their English words, such as "Step 2", so the texts must be there
// first.
beforeAll(speakEnglish);

const commands = commandsOf(ovens.vision);
const programs = commands.startProgram;
const appliance = { macAddress: '02-00', applianceTypeName: 'OV', series: 'vision', seriesVersion: '' } as const;

/**
 * Further fields are spread last and win over the defaults, for example preheatStatus '1' over
 * '0'.
 */
const step = (program: string, temperature: number, duration: number, more?: EditorStep): EditorStep => ({
  cookingProgram: `PROGRAMS.OV.${program}`,
  temperature,
  duration,
  preheatStatus: '0',
  note: '',
  ...more,
});
/**
 * The id isn't part of a draft. It is here for the tests that start the recipe.
 */
const recipe = (listRecipe: EditorStep[], isProbeSelected = false) => ({
  id: 'own-7',
  name: 'Roast',
  listRecipe,
  isProbeSelected,
});
/**
 * Differs between its steps in preheating and note, so a mix-up of steps shows. Its 75 and 10
 * minutes add up to the 85 expected at the start.
 */
const roast = recipe([
  step('ROAST_MEAT', 190, 75, { preheatStatus: '1' }),
  step('GRILL', 220, 10, { note: 'Watch it' }),
]);

describe('editing', () => {
  const preheated = { preheatStatus: '1' };
  // Each row starts from FAN at 180 degrees for 30 minutes with preheating. PIZZA doesn't take the
  // 180, so it becomes 0 while the 30 stays; SLOW_COOKING loses both; CAKE keeps everything;
  // PYROLYSIS loses the preheating as well.
  test.each([
    ['PROGRAMS.OV.PIZZA', step('PIZZA', 0, 30, preheated)],
    ['PROGRAMS.OV.SLOW_COOKING', step('SLOW_COOKING', 0, 0, preheated)],
    ['PROGRAMS.OV.CAKE', step('CAKE', 180, 30, preheated)],
    ['PROGRAMS.OV.PYROLYSIS', step('PYROLYSIS', 0, 0)],
    ['', step('FAN', 180, 30, preheated)],
  ])('the program "%s" keeps only the values that it takes', (name, expected) => {
    const fan = step('FAN', 180, 30, preheated);
    expect(withValue(fan, 'PROGRAM', name, { programs, isProbeSelected: false })).toEqual(expected);
  });

  test('the probe holds the temperature down, and switching it off lowers nothing', () => {
    // One step above the probe's limit, one without a chosen temperature and one below the limit.
    // Only the first may change, from 280 to 230, and the 0 must not be raised.
    const steps = [step('CONVENTIONAL', 280, 30), step('FAN', 0, 30), step('FAN', 200, 30)];
    const temperatures = (isProbeSelected: boolean) =>
      withinProbeLimits(steps, { programs, isProbeSelected }).map(({ temperature }) => temperature);
    expect(temperatures(true)).toEqual([230, 0, 200]);
    // The same steps are used again, which works because withinProbeLimits returns new steps
    // instead of changing these.
    expect(temperatures(false)).toEqual([280, 0, 200]);
  });

  // The pattern /^$/ expects no problem. With the probe, FAN without a duration is asked for its
  // core temperature, since the duration isn't checked then. A hob's step needs power and either a
  // duration or a core temperature. The six hob steps are each valid, so only their number can be
  // the reason.
  test.each([
    [roast, false, /^$/],
    [recipe([step('FAN', 180, 30), {}]), false, /Step 2 .* programs/],
    [recipe([step('FAN', 0, 30)]), false, /Step 1 .* temperature/],
    [recipe([step('FAN', 180, 0)]), false, /Step 1 .* duration/],
    [recipe([step('FAN', 180, 0)], true), false, /Step 1 .* core/],
    [recipe([step('GRILL', 220, 0, { temperatureTargetProbe: 70 })], true), false, /works with the probe/],
    [recipe([{ power: 4, probeTemperature: 80 }]), true, /^$/],
    [recipe(Array.from({ length: 6 }, () => ({ power: 4, duration: 5 }))), true, /up to 5 steps/],
  ])('a step that can’t be cooked is named, never dropped (%#)', (draft, isHob, problem) => {
    expect(stepsProblem(draft, programs, isHob) ?? '').toMatch(problem);
  });

  test('a program that heats by its default alone isn’t taken for one that stays cold', () => {
    // A fixed tempSel leaves nothing to choose, but its default of 180 shows that the program
    // heats. If the step were taken for a cold one, its 30 minutes would be enough and no problem
    // would be reported.
    const { tempSel: _offered, ...others } = programs!['PROGRAMS.OV.FAN']!.parameters!;
    const tempSel = { typology: 'fixed', fixedValue: '', defaultValue: '180' } as const;
    const heating = { 'PROGRAMS.OV.FAN': { parameters: { ...others, tempSel } } };
    expect(stepsProblem(recipe([step('FAN', 0, 30)]), heating, false)).toMatch(/temperature/);
  });
});

describe('keeping', () => {
  test('an oven’s steps carry their codes, and a hob’s none', () => {
    // The second step asks for no preheating and must get '0', whatever the first one has.
    expect(recipeBody(roast, appliance, programs)).toMatchObject({
      seriesVersion: 'vision',
      steps: [
        { prCode: '9', prPosition: '9', preheatStatus: '1', probe: 0 },
        { prCode: '4', preheatStatus: '0' },
      ],
    });
    const onHob = recipeBody(recipe([{ power: 4, duration: 5 }]), { ...appliance, applianceTypeName: 'IH' }, {});
    // A prCode or prPosition would fail here. The undefined tempSelEmployedProbe1 that the
    // conversion adds doesn't, since toEqual ignores undefined properties.
    expect(onHob.steps).toEqual([{ power: 4, duration: 5, probe: 0, preheatStatus: '0' }]);
    const preheats = { temperature: 180, preheatStatus: '1' };
    // The wish to preheat is dropped if the program doesn't offer it. With a list of '0' and '1',
    // the last value is taken.
    expect(getPreheatStatus(programs?.['PROGRAMS.OV.PYROLYSIS'], preheats)).toBe('0');
    const listed = { parameters: { preheatStatus: { typology: 'enum', enumValues: ['0', '1'] } } } as const;
    expect(getPreheatStatus(listed, preheats)).toBe('1');
  });

  test('a function opens in the editor as it was written, by either way to the oven', () => {
    // draftOf returns no id, so it is taken off before comparing.
    const { id: _, ...written } = roast;
    const stored = recipeBody(roast, appliance, programs).steps;
    // This way leaves only the oven's field names, so the program must be found again by its code.
    // Preheating is stored once for the whole function and must return to the first step alone.
    expect(draftOf(functionOfRecipe('Roast', stored, {}), commands)).toEqual(written);
    // This way keeps the editor's names beside the oven's, and both must lead to the same draft.
    expect(draftOf(functionOfDraft(roast, programs, {}), commands)).toEqual(written);
  });

  test('a step that ends by the core isn’t ended by a time that was set before', () => {
    // The 30 minutes are left from before the probe was chosen. Storing sets them to 0, so that
    // only the core of 62 ends the step.
    const beef = recipe([step('FAN', 180, 30, { temperatureTargetProbe: 62 })], true);
    const stored = recipeBody(beef, appliance, programs).steps;
    const functions = [functionOfRecipe('Beef', stored, {}), functionOfDraft(beef, programs, {})];
    const until = { prTime: '0', tempSelEmployedProbe1: '62' };
    expect(functions.map(({ steps }) => steps)).toMatchObject([[until], [until]]);
  });

  test('only a step with the probe names a core and a probe', () => {
    // The two steps differ only in probe, so the 62 must be ignored in the first. A duration of 0
    // counts as given, which is why prTime is '0' and not '40'.
    const stored = [0, 1].map((probe) => ({ probe, tempSelEmployedProbe1: 62, duration: 0, prTime: 40 }));
    expect(functionOfRecipe('Beef', stored, { idAvailableProbe1: '7' }).steps).toMatchObject([
      { prTime: '0', tempSelEmployedProbe1: '0', idEmployedProbe1: '' },
      { prTime: '0', tempSelEmployedProbe1: '62', idEmployedProbe1: '7', idEmployedProbe2: '' },
    ]);
  });
});

describe('starting', () => {
  test('a hob gets a phase for each step, on the chosen coil', () => {
    const hob = hobOf('02-00', hobs.zoneMap.record.series, commandsOf(hobs.zoneMap));
    const steps = [
      { power: 7, duration: 10 },
      { power: 4, duration: 20 },
    ];
    // The recipe's id and name travel beside the parameters, and the chosen coil appears in
    // zoneMap.
    const sent = startRequest(hob, { program: hobProgram(recipe(steps), hob)!, coil: 3 }).sendCommandPayload;
    expect(sent).toMatchObject({
      recipeId: 'uCreate',
      ancillaryParameters: { uCreateId: 'own-7', uCreateName: 'Roast' },
      parameters: { prCode: '102', zoneMap: '04', probe: '0', recipeId: 'uCreate' },
    });
    // A phase that ends by time has the temperature '0', and phases without a step are filled with
    // '0' as well.
    expect(sent.parameters).toMatchObject({
      prPhase1_Power: '7',
      prPhase2_Time: '20',
      prPhase2_Temp: '0',
      prPhase5_Power: '0',
    });
    // This hob takes its coil from zoneMap, so the other parameter must not be sent.
    expect(sent.parameters.zone).toBeUndefined();
    // One step with a core temperature is enough to turn probe from '0' to '1' for the whole
    // program. Its phase is still expected to have a time, 240, though its duration is 0, and the
    // phases before it keep theirs.
    const untilDone = { power: 2, duration: 0, probeTemperature: 80 };
    expect(hobProgram(recipe([...steps, untilDone]), hob)?.parameters).toMatchObject({
      probe: '1',
      prPhase2_Time: '20',
      prPhase3_Time: '240',
      prPhase3_Temp: '80',
    });
  });

  test('an oven goes through every step, by the clock or by the core', () => {
    // Plays an oven that has just accepted the request: the whole time still remains, and the
    // first reaction is merged into the status, as the oven's next state.
    const started = (own: typeof roast) => {
      const { parameters } = ovenRequest(own, { appliance, commands, idProbe: '7' })!.sendCommandPayload;
      const status = { ...parameters, remainingTimeMM: String(parameters.prTime) };
      return { ...status, ...stepReaction(status) };
    };
    const timed = started(roast);
    expect(timed).toMatchObject({ prTime: '85', tempSel: '190', preheatStatus: '1', prStep: '1' });
    // The second step lasts 10 minutes, so it begins once 10 of the 85 remain. At 11 the first one
    // is still running, and nothing may change.
    expect(stepReaction({ ...timed, remainingTimeMM: '11' })).toBeUndefined();
    expect(stepReaction({ ...timed, remainingTimeMM: '10' })).toMatchObject({ prStep: '2', tempSel: '220' });

    // Both steps have no duration, so only the measured core can end them.
    const cores = [50, 62].map((temperatureTargetProbe) => step('FISH', 180, 0, { temperatureTargetProbe }));
    const probed = started(recipe(cores, true));
    expect(probed).toMatchObject({ tempSelEmployedProbe1: '50', idEmployedProbe1: '7' });
    // Reaching the first target of 50 is enough to move on, and the second step's 62 becomes the
    // new target.
    expect(stepReaction({ ...probed, tempEmployedProbe1: '50' })).toMatchObject({ tempSelEmployedProbe1: '62' });
  });
});
