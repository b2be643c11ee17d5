/*
 * Tables of cases for the calculations behind a recipe's page: a step's settings and card, times
 * and quantities for other portions, the person's own time, and the next program to start. The
 * functions are called directly with plain values, and even the current time is an argument, so no
 * store or clock has to be set up.
 */
import { expect, test } from 'vitest';
import { stepQuantity } from '@/_shared/blocks/quantity-stepper/model/stepQuantity';
import { HOUR_MS } from '@/app/core/durations';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { ovens } from '@/appliances/catalogue/families/ovens';
import type { RecipeStep } from '@/services/model/records/Recipe';
import type { StartedStep } from '../../state/recipesSlice';
import { ownTimeOf } from './ovenRecipeProgram';
import { scaledQuantity } from './scaledQuantity';
import { dueStep, hasProgramCard, stepProgramOf, stepsFor, type StepContext } from './stepPrograms';

/**
 * There is no time for one portion, so a toaster falls back to this 4.
 */
const recipe = { idRef: '1#OV', title: '', cookingTimex2: 4 };
const on = (applianceType: string, more?: Partial<StepContext>) => ({
  applianceType,
  isOnlyContent: false,
  isCooking: false,
  ...more,
});
/**
 * Without a `timeVision`, an oven with vision takes the usual 40 minutes but its own 160 degrees.
 * Vision is checked before the cleaning type, so the pyro values don't count there.
 */
const roast = { time: 40, temperature: 180, timePyro: 35, temperaturePyro: 170, temperatureVision: 160 };

// Below 60 a microwave's time stays in seconds; from 60 it becomes minutes, so "90" gives 1.5.
test.each<[RecipeStep, StepContext, object]>([
  [{ time: 45 }, on('MW'), { cookingTime: 45, isInSeconds: true }],
  [{ time: '90' }, on('MW'), { cookingTime: 1.5, isInSeconds: false }],
  [{ time: 60 }, on('MW'), { cookingTime: 1, isInSeconds: false }],
  [roast, on('OV', { cleaningType: 'pyro' }), { cookingTime: 35, temperature: 170 }],
  [roast, on('OV', { cleaningType: 'pyro', isVision: true }), { cookingTime: 40, temperature: 160 }],
  [roast, on('OV'), { cookingTime: 40, temperature: 180 }],
  [roast, on('TO'), { cookingTime: 4 }],
])('the step %o on %o runs as %o', (step, context, program) =>
  expect(stepProgramOf(step, recipe, context)).toMatchObject(program),
);

// Times grow by 110/75, so 60 becomes 88. A microwave's 4490 seconds round up to the 75 minutes
// for four; scaled they are 6585.3, which rounds up to 6590 in tens. The 70 matches none of the
// recipe's times, and hobs aren't scaled, so those two stay as they are.
test.each<[string, RecipeStep, RecipeStep]>([
  ['1#OV', { time: 75, timePyro: 60 }, { time: 110, timePyro: 88 }],
  ['1#OV', { timeCata: 75 }, { timeCata: 110 }],
  ['1#AF', { time: 70 }, { time: 70 }],
  ['1#MW', { time: 4490 }, { time: 6590 }],
  ['1#IH', { time: 75 }, { time: 75 }],
])('eight portions on %s take longer than the %o for four, if that is what the recipe says', (idRef, step, more) => {
  const own = { idRef, title: '', preparationTimex4: 9, preparationTimex8: 9, cookingTimex4: 75, cookingTimex8: 110 };
  const steps = [{ cookingMode: 'RECIPES.COOKING_MODE.PIZZA', ...step }];
  expect(stepsFor({ ...own, steps }, 4)).toEqual(steps);
  expect(stepsFor({ ...own, steps }, 8)).toMatchObject([more]);
});

test('the own time is without preheating, and none is left of a few minutes', () => {
  const step = { cookingMode: 'RECIPES.COOKING_MODE.PIZZA' };
  const ownTime = (duration: number) =>
    ownTimeOf({ ...recipe, userCookingData: { duration } }, [{ step, program: {} }], commandsOf(ovens.qem));
  // Preheating takes 8 minutes here: 40 leaves 32, and 5 would go below zero, so it's held at 0.
  expect([40, 5].map(ownTime)).toEqual([32, 0]);
});

// The numbers have gaps because they are places in the recipe, where some steps run no program. A
// refused start has `asked` but no `number`, so nothing counts as started and the first program is
// proposed, as it is after the last one.
test.each<[string, StartedStep | undefined, number, number]>([
  ['never started', undefined, 0, 2],
  ['the first has ended', { number: 2, at: 0 }, 2, 4],
  ['the last has ended', { number: 5, at: 0 }, 2, 2],
  ['it was another day', { number: 2, at: 0 }, 24, 2],
  ['the start was refused', { asked: 4 }, 0, 2],
])('a recipe with several programs proposes the next one: %s', (_, started, hours, number) =>
  expect(dueStep([{ number: 2 }, { number: 4 }, { number: 5 }], started, hours * HOUR_MS)).toEqual({ number }),
);

const sending = { actionType: 'RECIPE.ACTION_TYPE.DATA_SENDING' };

// A step with only a description has no card. The roast has a time, so it gets one on an oven even
// as mere content, but not on a kettle.
test.each<[RecipeStep, StepContext, boolean]>([
  [sending, on('OV'), true],
  [sending, on('OV', { isCooking: true }), false],
  [sending, on('IH'), false],
  [{ description: 'Chop.' }, on('OV'), false],
  [roast, on('KT', { isOnlyContent: true }), false],
  [roast, on('OV', { isOnlyContent: true }), true],
])('the step %o on %o has a card: %s', (step, context, hasCard) => expect(hasProgramCard(step, context)).toBe(hasCard));

// The base is 4 portions. From 10 up, scaled results are integers, so 62.5 becomes "63", while
// "12.5" for four stays as written. Decimals below 10 remain decimals, and 1/8 has no sign of its
// own, so it's written out. "-" splits into two empty ends, neither of which is a number, so it
// comes back unchanged.
test.each([
  ['250', 6, '375'],
  ['125', 2, '63'],
  [3, 2, '1 ½'],
  ['1/2', 6, '¾'],
  ['1/2', 8, '1'],
  ['1/4', 2, '1/8'],
  ['1.5', 2, '0.75'],
  [0.5, 4, '0.5'],
  ['12.5', 4, '12.5'],
  ['1 1/2', 8, '3'],
  ['½', 4, '½'],
  ['1½', 8, '3'],
  ['2,5', 8, '5'],
  ['1-2', 8, '2–4'],
  ['1,250', 8, '1,250'],
  ['-', 8, '-'],
  ['a pinch', 8, 'a pinch'],
])('%s for four is for %i: %s', (quantity, portions, text) =>
  expect(scaledQuantity(quantity, portions, 4).text).toBe(text),
);

// The ends of a list hold, and 6, which isn't in its list, goes to 4. Below the minimum there is
// no next value, except in a shopping list, where the item is to be deleted.
test.each([
  [4, 1, { valuesList: [2, 4, 8] }, 8],
  [8, 1, { valuesList: [2, 4, 8] }, 8],
  [2, -1, { valuesList: [2, 4, 8] }, 2],
  [6, 1, { valuesList: [4, 8] }, 4],
  [1, -1, { minValue: 1, isShoppingList: true }, 'deleteItem'],
  [1, -1, { minValue: 1 }, undefined],
] as const)('from %i by %i within %o: %s', (value, by, rules, next) =>
  expect(stepQuantity(value, by, rules)).toBe(next),
);
