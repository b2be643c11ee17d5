/*
 * Checks the tables of guided cooking against the catalogue of appliances. The oven and hob tests
 * ask guidedAnswer for a proposal for the dishes in their table, and `refused` lists the proposed
 * values that the program doesn't offer. The microwave test goes one step further, through
 * microwaveDraft, and looks at the command that comes out. Other tests pin a few proposals by
 * their numbers, and the last one looks up a text and a picture for the ids in the tables. The
 * loops run over the tables themselves, so a new dish or level is covered without a new test.
 */
import { expect, test } from 'vitest';
import { numbersOf } from '@/_shared/blocks/option-drawer/model/numberRange';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { microwaves, ovens } from '@/appliances/catalogue/families/ovens';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { defrostTable } from '@/services/clients/guided/defrostTable';
import { guidedAnswer } from '@/services/clients/guided/guidedAnswer';
import { hobDishes } from '@/services/model/guided/hobDishes';
import { microwaveDishes } from '@/services/model/guided/microwaveDishes';
import { ovenDishCard, ovenDishes } from '@/services/model/guided/ovenDishes';
import { probeDishes } from '@/services/model/guided/probeDishes';
import type { GuidedCookingRequest } from '@/services/model/records/guidedCooking';
import { offerOf } from '@/appliances/model/offers';
import { hasCookingLevel } from '../../ovens/probe/model/hasCookingLevel';
import { OVEN_WORDS, SPECIAL_WORDS } from './model/choices';
import { microwaveDraft } from './model/microwaveDraft';
import { pictures } from './pictures';
import texts from './texts/en.json';

const proposal = (request: GuidedCookingRequest) => guidedAnswer(request).suggestedCycle!;
/**
 * The leading undefined also asks for the dish without a doneness, so a dish that has no levels
 * still runs its loop once. Levels with the one key MEDIUM give [undefined, 'MEDIUM'].
 */
const levelsOf = ({ levels }: { levels?: object }) => [undefined, ...Object.keys(levels ?? {})];

/** The values that the program doesn't allow. */
const refused = (program: CommandDefinition | undefined, values: object) =>
  Object.entries(values).filter(
    ([name, value]) => value !== undefined && !offerOf(program?.parameters?.[name]).includes(Number(value)),
  );

test('an oven accepts every proposal unchanged, and no probe is used above its maximum temperature', () => {
  const programs = commandsOf(ovens.brumafell).startProgram;
  for (const { technique, food, ...dish } of ovenDishes)
    for (const cookingLevel of levelsOf(dish)) {
      // The probe is asked for with every dish. A value that the proposal leaves out is undefined,
      // and `refused` skips it.
      const cycle = proposal({ applianceType: 'OV', technique, foodCategory: food, cookingLevel, probe: true });
      const program = programs?.[cycle.prName!];
      const byTime = { tempSel: cycle.temperature, prTime: cycle.programTime };
      const byProbe = { tempSelEmployedProbe1: cycle.probeTemperature };
      expect([...refused(program, byTime), ...refused(program, byProbe)], `${technique} ${food}`).toEqual([]);
      // Without a probe temperature the left side is 0 and the check passes. With one, an oven
      // temperature of 230 passes and 240 fails.
      expect(cycle.probeTemperature ? cycle.temperature : 0).toBeLessThanOrEqual(230);
    }
});

test('a microwave is sent the proposed time in seconds, and a probe only without microwaves', () => {
  const programs = commandsOf(microwaves.combi).startProgram;
  // Each weight in the range is tried, and a dish without a range runs once with no weight.
  for (const { food, weights, core } of microwaveDishes)
    for (const weight of weights ? numbersOf(weights) : [undefined])
      for (const probe of [false, true]) {
        const cycle = proposal({ applianceType: 'MW', subCategory: food, weight, probe });
        const { parameters } = microwaveDraft(
          cycle,
          programs?.[cycle.prName!],
          { target: probe ? 70 : 0 },
          weight,
        ).command;
        // The proposal counts minutes and the command seconds, so a programTime of 5 has to be
        // sent as 300. Number() also accepts a parameter that is sent as text.
        expect(Number(parameters.prTime), `${food} ${weight}`).toBe(cycle.programTime! * 60);
        // A dish without `core` must get no probe target even if the probe is asked for; the
        // missing parameter then counts as 0.
        expect(Number(parameters.tempSelEmployedProbe1 ?? 0)).toBe(probe && core ? 70 : 0);
        // With `core`, the power has to be left out whether or not the probe is asked for. Without
        // it, the expression is `core` itself, which must then be undefined and not false.
        expect(core && parameters.powerSel).toBeUndefined();
      }
  // The defrost table already holds seconds, so its times are checked as they are, without the
  // factor 60.
  for (const { programName, times } of defrostTable.foods)
    expect(
      times.flatMap(({ weight, seconds }) => refused(programs?.[programName], { weight, prTime: seconds })),
    ).toEqual([]);
});

// POTATOES takes the chosen weight and falls back to 400 when there is none. REHEAT must send no
// weight, even though 900 was chosen.
test.each([
  ['POTATOES', 900, '900'],
  ['POTATOES', undefined, '400'],
  ['REHEAT', 900, undefined],
])('a microwave cooks by %s what weighs %s g as %s', (name, chosen, sent) => {
  const prName = `PROGRAMS.MW.${name}`;
  const program = commandsOf(microwaves.combi).startProgram?.[prName];
  expect(microwaveDraft({ prName }, program, {}, chosen).command.parameters.weight).toBe(sent);
});

test('a hob is proposed nothing before the coil, and then phases that it takes', () => {
  const programs = commandsOf(hobs.kivra6).startProgram;
  for (const { food: subCategory, mode: cookingMode, ...dish } of hobDishes) {
    const asked = { applianceType: 'IH', subCategory, cookingMode } as const;
    // Without a coil the answer has no cycle, but it must already have the probe options that the
    // loop below runs through.
    expect(guidedAnswer(asked).suggestedCycle).toBeUndefined();
    for (const cookingLevel of levelsOf(dish))
      for (const probe of guidedAnswer(asked).probe!) {
        const cycle = proposal({ ...asked, cookingLevel, probe, sensorInCoil: true, coilType: 'minicoil' });
        // A hob's proposal names its program in programName and carries finished parameters,
        // whereas the oven's has prName and separate fields.
        expect(refused(programs?.[cycle.programName!], cycle.parameters!), subCategory).toEqual([]);
        // The target of the probe must never be the temperature of the pan.
        const { prPhase1_Temp, prPhase2_Temp, sensorAlgoId } = cycle.parameters!;
        // With a probe both phases have to stay below 80: 79 passes and 80 fails. An undefined
        // phase becomes NaN, which fails as well.
        expect(probe ? Math.max(Number(prPhase1_Temp), Number(prPhase2_Temp)) : 0).toBeLessThan(80);
        expect(probe ? sensorAlgoId : 0).toBe(0);
      }
  }
});

// One roast and one steak stand for the rule, and both must end at 70. toMatchObject ignores the
// other fields of the proposal.
test('a doneness that only the service knows never ends at a lower core temperature than the most done one', () => {
  const asked = { cookingLevel: 'QUITE_DONE', probe: true };
  const roast = proposal({ ...asked, applianceType: 'OV', technique: 'ROASTING', foodCategory: 'BEEF' });
  expect(roast).toMatchObject({ probeTemperature: 70, programTime: 75 });
  const steak = { subCategory: 'ENTRECOTE', cookingMode: 'PAN_FRYING', coilType: 'coil' };
  expect(proposal({ ...asked, ...steak, applianceType: 'IH' }).parameters).toMatchObject({ prPhase2_Temp: 70 });
});

test('a stand-alone probe has levels for just the foods that are asked for one', () => {
  // The filter keeps the foods where the two sides disagree: asked for a level but with a single
  // core value, or the reverse.
  expect(probeDishes.filter(({ food, core }) => hasCookingLevel(food) !== (typeof core === 'object'))).toEqual([]);
  const steak = { applianceType: 'SP', subCategory: 'ENTRECOTE', cookingLevel: 'MEDIUM' } as const;
  expect(proposal({ ...steak, cookingMode: 'GRILLING' })).toEqual({ firstTemperature: 40, temperature: 60 });
  // toEqual compares the whole proposal, so a defined firstTemperature would fail here, while
  // GRILLING above needs one of 40.
  expect(proposal({ ...steak, cookingMode: 'ROASTING' })).toEqual({ temperature: 60 });
});

test('every option has a text and a picture', () => {
  const ofOven = ovenDishes.flatMap(({ technique, food }) => [technique, food]);
  const pictured = [
    ...hobDishes.flatMap(({ category, food, mode }) => [category, food, mode]),
    ...microwaveDishes.flatMap(({ cluster, food }) => [cluster, food]),
  ];
  // A level that several dishes share appears several times, which does no harm because the keys
  // are only looked up.
  const levels = [...ovenDishes, ...hobDishes].flatMap(({ levels: own }) => Object.keys(own ?? {}));
  const keys = [
    ...[...ofOven, ...levels].map((id) => OVEN_WORDS + id),
    ...[...pictured, ...probeDishes.flatMap(({ food, modes }) => [food, ...modes])].map((id) => SPECIAL_WORDS + id),
    ...ovenDishes.flatMap((dish) => [ovenDishCard(dish).title, `${ovenDishCard(dish).title}_TIP`]),
    ...hobDishes.flatMap(({ food, mode }) => [`GUIDED.IH.${food}_TIP`, `GUIDED.IH.${mode}_INFO`]),
    ...microwaveDishes.map(({ food }) => `GUIDED.MW.${food}_TIP`),
    ...defrostTable.foods.map(({ category }) => category),
  ];
  expect(keys.filter((key) => !(key in texts))).toEqual([]);
  // Pictures are required for the ids of the oven, hob and microwave tables; levels and probe
  // dishes need just a text.
  expect([...ofOven, ...pictured].filter((id) => !(`GUIDED.${id}` in pictures))).toEqual([]);
});
