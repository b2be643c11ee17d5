/*
 * Checks the cooking rules as plain functions, without a store or a screen: times and portions,
 * the choice of a program, the probe, the search model and the paging of lists. The tests build
 * small recipes and commands of their own, many of them at the edge where 0, null, an empty string
 * and a missing value differ.
 */
import { describe, expect, test } from 'vitest';
import { readCommand } from '@/appliances/catalogue/programTable';
import { speakEnglish } from '@/programs/engine/test/speakEnglish';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { NO_RECIPES, withPage } from './RecipePages';
import { checkProbeAvailability, hasProbeActivated, isWithProbe } from './recipeProbe';
import {
  getProgramDataFromRecipe,
  getProgramDataFromRecipeKettle,
  modifyStringToTranslate,
  programTextureBL,
} from './recipePrograms';
import { searchedModel } from './searchedModel';
import { getCookingTime, getInfusioneTime, getPortions, getPreparationTime } from './recipeTimes';

// Has to run before the times are read, as they are matched against English text such as
// "Infusion".
speakEnglish();

const recipe = (more: Partial<RecipeRecord> = {}, idRef = '1#OV'): RecipeRecord => ({ idRef, title: 'Pie', ...more });

describe('times', () => {
  test('a recipe offers the portions that it has a preparation time for', () => {
    const offered = recipe({
      preparationTimex10: 30,
      preparationTimex8: 20,
      preparationTimex4: 0,
      preparationTimex2: null,
    });
    // 0 counts as a time and null doesn't. The order is numeric, whatever the order in the record;
    // sorted as text, 10 would come first.
    expect(getPortions(offered)).toEqual([4, 8, 10]);
    expect(getPortions(undefined)).toEqual([]);
  });

  test('a time of 0 is valid for the preparation, and for cooking only with a hand blender', () => {
    const raw = recipe({ preparationTimex4: 0, preparationTime: 9, cookingTimex4: 0, cookingTime: 12 });
    expect(getPreparationTime(raw, 4, 'OV')).toMatch(/ 0m$/);
    expect(getPreparationTime(raw, 2, 'OV')).toMatch(/ 9m$/);
    // An empty string counts as missing, so the general time of 9 is used. The cast lets it past
    // the type.
    expect(getPreparationTime({ ...raw, preparationTimex2: '' as never }, 2, 'OV')).toMatch(/ 9m$/);
    expect(getPreparationTime(raw, 2, 'KT', undefined, 5)).toMatch(/Infusion.* 5m$/);
    // The 0 for four portions stands for a hand blender, gives way to the general 12 for an oven,
    // and without a recipe there is a dash.
    expect([getCookingTime(raw, 4, 'HB'), getCookingTime(raw, 4, 'OV'), getCookingTime(undefined, 4, 'OV')]).toEqual([
      0,
      12,
      '–',
    ]);
  });

  test.each([
    ['kivra7', [{ infusion_time_kivra7: null }, { infusion_time_kivra7: 5, infusion_time_kivra5: 6 }], 5],
    ['kivra5', [{ infusion_time_kivra7: 5, infusion_time_kivra5: 6 }], 6],
    ['kivra7', [{}, { infusion_time_kivra7: 5 }], 5],
  ])('on a %s kettle the steps %j draw for %i minutes', (series, stepsx2, minutes) => {
    // The preparation time of 3 must not be taken for an infusion time. In the first row the null
    // is passed over and the next step gives 5.
    expect(getInfusioneTime(recipe({ stepsx2, preparationTimex2: 3 }), 2, series)).toBe(minutes);
  });
});

describe('programs', () => {
  test('the first step with a mode and a temperature names the program', () => {
    const steps = [
      { temperature: 50 },
      { cooking_mode: 'A', temperature: 0 },
      { cookingMode: 'B', cooking_mode: 'C', temperature: null },
    ];
    // The first step has no mode, and A's 0 is neither a temperature nor null, so B is taken. Its
    // `cookingMode` goes before `cooking_mode`, which is why C is not the name.
    expect(getProgramDataFromRecipe(steps)).toEqual({ name: 'B', temperature: null });
    expect(getProgramDataFromRecipe(steps, true)).toEqual({ name: 'A', temperature: 0 });
  });

  test('kettles drop one leading zero of the number, blenders none', () => {
    const programs = { TEA: readCommand({ recipeId: '9', tempSel: '40..100/5=85', prCode: '2', texture: '3' }) };
    // "09#KT" becomes "9" and finds TEA. Its temperature is a range, so the default of 85 is
    // returned.
    expect(getProgramDataFromRecipeKettle({ idRef: '09#KT' }, programs)).toEqual({ name: 'TEA', temperature: '85' });
    // "009" keeps its second zero and becomes "09", which matches no program.
    expect(getProgramDataFromRecipeKettle({ idRef: '009#KT' }, programs)).toEqual({ name: '', temperature: 0 });
    // The fixed texture 3 is looked up as 2, since `programTextureBL` subtracts one.
    expect(programTextureBL({ idRef: '9#BL' }, programs)).toBe('PROGRAMS.BL.TEXTURE_MULTISERVE_JUG.SMOOTH');
    expect(programTextureBL({ idRef: '09#BL' }, programs)).toBeUndefined();
  });

  test('a cooking mode names the program of a microwave', () => {
    // The arrow function passes the mode alone; given directly to `map`, the function would take
    // the index as `usesDefault`.
    expect(['RECIPES.COOKING_MODE.GRILL', ''].map((mode) => modifyStringToTranslate(mode))).toEqual([
      'PROGRAMS.MW.GRILL',
      'MW.NAME',
    ]);
  });
});

describe('the probe', () => {
  test('ovens offer it by their line, other appliances by their model', () => {
    const attributes = [{ parName: 'probe', parValue: '1' }];
    // The attributes claim a probe for all three, yet two lines are refused, so an oven's
    // attributes aren't read.
    expect(['qem', 'dunel', 'zorTouch4.0'].map((line) => isWithProbe(true, false, false, line, attributes))).toEqual([
      true,
      false,
      false,
    ]);
    expect([attributes, []].map((own) => isWithProbe(false, false, false, 'dunel', own))).toEqual([true, false]);
    // The second flag gives undefined rather than false, hence `toBeFalsy`.
    expect(isWithProbe(true, false, true, 'qem', attributes)).toBeFalsy();
  });

  test('it is active when it reports a temperature', () => {
    const isActive = (parNewVal: string) =>
      hasProbeActivated(true, { tempEmployedProbe1: { parNewVal, lastUpdate: '' } }, true, false, true);
    // The probe isn't paired here, so the reported temperature alone decides. "0" is a truthy
    // string and needs its own comparison.
    expect(['21', '0'].map(isActive)).toEqual([true, false]);
  });

  test.each([
    [5, false],
    [4, true],
  ])('a hob program with %i phases that ignore it: %s', (length, isAvailable) => {
    // With four phases the fifth has no definition, which doesn't count as fixed at 0, so the
    // program isn't known to ignore the probe.
    const phases = Array.from({ length }, (_, index) => [`prPhase${index + 1}_tempSelEmployedProbe`, '0']);
    const commands = { startProgram: { 'PROGRAMS.IH.STEW': readCommand(Object.fromEntries(phases)) } };
    expect(checkProbeAvailability(commands, { prName: 'STEW', probe: true }, true)).toBe(isAvailable);
  });
});

test('with a stand-alone probe the same recipes are searched as for an oven without a connection', () => {
  const { macAddress: _, ...wanted } = searchedModel({
    macAddress: 'a',
    applianceTypeName: 'OV',
    connectivity: 'none',
  });
  // `toEqual` skips keys that are undefined, so the presence of `seriesVersion` is checked
  // separately.
  expect(wanted).toHaveProperty('seriesVersion');
  expect(searchedModel({ macAddress: 'b', applianceTypeName: 'SP' })).toEqual(wanted);
});

test('a page that comes twice is listed once, and an empty one ends the list', () => {
  const page = (...numbers: number[]) => ({ total: 9, recipes: numbers.map((number) => recipe({}, `${number}#OV`)) });
  const first = withPage(NO_RECIPES, page(1, 2));
  const second = withPage(withPage(first, page(3, 4), 2), page(3, 4), 2);
  // The offset of 2 cuts off the first copy of 3 and 4 before they are added again. 2 + 2 is less
  // than 9, so another page may follow.
  expect(second).toEqual({ total: 9, data: page(1, 2, 3, 4).recipes, next: true });
  // 4 of 9 are known, but a page that adds nothing ends the list, or it would be requested again
  // and again.
  expect(withPage(second, page(), 4).next).toBe(false);
  // Without an offset the page counts as the first and replaces the four known recipes.
  expect(withPage(second, page(7)).data).toHaveLength(1);
});

test.each([
  [20, true],
  [19, false],
])('without a total, after a page of %i there may be another: %s', (length, next) => {
  const recipes = Array.from({ length }, (_, number) => recipe({}, `${number}#OV`));
  // Lacking a total, only a full page of 20 suggests another, and the number of recipes listed
  // serves as the total.
  expect(withPage(NO_RECIPES, { recipes })).toEqual({ total: length, data: recipes, next });
});
