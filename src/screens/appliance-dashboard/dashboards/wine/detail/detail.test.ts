/*
 * Calls the model functions behind the wine's forms directly, without rendering anything. The
 * cases follow a bottle from the typed fields to what is sent, and cover the checks before saving,
 * the choice of a zone, suggested texts and rating stars. The changeOf tests share one stored
 * list, with a wine the rating service knows and one it doesn't, so no test may alter those
 * objects.
 */
import { expect, test } from 'vitest';
import { blankWine } from '@/services/model/records/blankWine';
import { wholeWine } from '../model/wholeWine';
import { draftOf, enteredFields, problemOf } from './model/bottleDraft';
import { ratingByStar, starsOf } from '../components/model/stars';
import { hasClimate } from './model/climate';
import { getZoneSuggestion } from './model/getZoneSuggestion';
import { changeOf } from './model/bottleChange';
import { suggestionsFor } from './model/suggestionsFor';
import { validateNumberInput } from './model/wineNumbers';

/**
 * The fields in rest are spread last and so win over the blank wine and the defaults given here.
 */
const wine = (id: string, vivinoWineId: string | null, rest = {}) =>
  ({ ...blankWine, id, type: 'RED', vivinoWineId, ...rest }) as const;
const known = wine('1', 'v1', {
  year: 2019,
  quantity: 3,
  tags: ['To keep'],
  userRating: 4.5,
  favourite: true,
  price: 20,
});
const typedIn = wine('2', null, { quantity: 6 });
/**
 * The known wine comes second on purpose of the match: a result with id '1' can't come from just
 * taking the first entry.
 */
const stored = [typedIn, known];

test('of more bottles of a wine in the list, only what was entered is sent', () => {
  const recognised = { ...blankWine, type: 'RED', vivinoWineId: 'v1', year: 2019, price: 18 } as const;
  // The service id v1 and the year 2019 both match the known wine, so its id is used. The quantity
  // is the 2 that was entered, not the sum of 3 and 2, and the recognised price of 18 is left out.
  const { change, bottle } = changeOf({ wine: recognised, entered: { quantity: 2, zone: 2 }, isAdding: true, stored });
  expect(change).toBe('moreBottles');
  expect(bottle).toEqual({ id: '1', quantity: 2, zone: 2 });
});

test('another vintage is a row of its own, and leaves the bottles in the list alone', () => {
  const recognised = { ...blankWine, type: 'RED', vivinoWineId: 'v1', year: 2023, price: 10.5 } as const;
  // Each call varies only what was entered. An entered year outranks the recognised 2023 when a
  // stored wine is looked for, and a quantity that wasn't entered becomes 1.
  const save = (entered: object) => changeOf({ wine: recognised, entered, isAdding: true, stored });
  expect(save({})).toEqual({ change: 'newWine', bottle: { ...recognised, quantity: 1 } });
  expect(save({ year: 2021 }).bottle).toMatchObject({ year: 2021, price: 10.5, quantity: 1 });
  expect(save({ year: null }).change).toBe('newWine');
  // With 2019 entered the wine matches the known one again, so the price of 10.5 isn't sent along.
  expect(save({ year: 2019 })).toEqual({ change: 'moreBottles', bottle: { id: '1', year: 2019, quantity: 1 } });
});

test('a wine without an id at the rating service is never taken for another one', () => {
  const entered = { name: 'Barolo' };
  // The second wine in the list has no service id either, and two missing ids must not count as a
  // match. When editing, the id and the entered fields are all that is sent.
  const { change, bottle } = changeOf({ wine: blankWine, entered, isAdding: true, stored });
  expect(change).toBe('newWine');
  expect(bottle).toEqual({ ...blankWine, name: 'Barolo', quantity: 1 });
  expect(changeOf({ wine: typedIn, entered, isAdding: false, stored })).toEqual({
    change: 'changedWine',
    bottle: { id: typedIn.id, name: 'Barolo' },
  });
});

test('a form gives only what was entered, a price also with a comma', () => {
  expect(enteredFields({ price: '12,50', year: '', grapes: 'Merlot, , Syrah ' })).toEqual({
    price: 12.5,
    year: null,
    grapes: ['Merlot', 'Syrah'],
  });
  // Three digits after a single comma make it a thousands separator, so '1,250' is 1250, while
  // '0,75' with two digits is a decimal.
  const prices = ['1.250,00', '1,250', '1250.5', '0,75'].map((price) => enteredFields({ price }).price);
  expect(prices).toEqual([1250, 1250, 1250.5, 0.75]);
  const isTyped = (text: string) => validateNumberInput('price', text);
  // The check runs while typing, so an unfinished '1.250,' has to pass. A letter, a sign or four
  // digits after the point are refused.
  expect(['12,50', '', '1.250,', '12a', '-1', '12.5055'].map(isTyped)).toEqual([true, true, true, false, false, false]);
});

test('a wine of which the service leaves out or empties fields has them all', () => {
  // One field is missing and another is null, the two ways in which the service may leave a gap;
  // the cast gets the null past the type.
  const { foods: _, ...rest } = known;
  expect(wholeWine({ ...rest, grapes: null } as never)).toEqual({ ...known, grapes: [] });
});

test('what is missing keeps a wine from being saved', () => {
  // The draft is complete for a wine typed in by hand, so each change below causes exactly one
  // problem. Only the last part of the text key is compared.
  const draft = { ...draftOf(typedIn), name: 'Barolo', country: 'it' };
  const problems = [{}, { year: '20' }, { name: ' ' }, { type: undefined }, { country: '' }].map((changed) =>
    problemOf({ ...draft, ...changed }, false)
      ?.split('.')
      .at(-1),
  );
  expect(problems).toEqual([undefined, 'YEAR_WRONG', 'NAME_FIRST', 'TYPE_FIRST', 'COUNTRY_FIRST']);
  expect(problemOf({ ...draft, country: '' }, true)).toBeUndefined();
});

const reported = (parNewVal: string) => ({ parNewVal, lastUpdate: '2026-03-09T10:00:00.000Z' });
/**
 * Without a lower temperature the tempSelZ2 key is left out altogether, which stands for a cellar
 * with one zone.
 */
const cellar = (upper: string, lower?: string) => ({
  lastShadow: { parameters: { tempSel: reported(upper), ...(lower && { tempSelZ2: reported(lower) }) } },
});

// The columns are the upper and lower temperature, the wine's own and the expected zone. The
// nearest zone doesn't simply win: with 14 and 8, a wine for 10 degrees goes to the zone at 14.
// Equal zones give the upper one.
test.each([
  ['14', '8', 6, 2],
  ['14', '8', 10, 1],
  ['8', '14', 10, 2],
  ['12', '18', 10, 1],
  ['8', '8', 18, 1],
  ['12', undefined, 10, 1],
])('with the zones at %s and %s, a wine for %s degrees goes to zone %s', (upper, lower, temperature, zone) => {
  const text = zone === 1 ? 'WC.ADD_BOTTLE.SUGGEST_UPPER_ZONE' : 'WC.ADD_BOTTLE.SUGGEST_LOWER_ZONE';
  expect(getZoneSuggestion(cellar(upper, lower), { temperature })).toEqual({ suggestion: zone, suggestionText: text });
});

const [RED, WHITE] = ['PROGRAMS.WC.RED', 'PROGRAMS.WC.WHITE'];
// For a zone that isn't selected the program decides, so another temperature is fine. For the
// selected one both program and temperature have to match.
test.each([
  ['its program at another temperature', RED, '18', false, true],
  ['another program at its temperature', WHITE, '16', false, false],
  ['another temperature than the selected one', RED, '18', true, false],
  ['the selected program and temperature', RED, '16', true, true],
  ['another program than the selected one', '', '16', true, false],
  ['an unknown program at its temperature', '', '16.2', false, true],
])('whether a zone is set for a wine: %s', (_, program, celsius, isSelected, isSet) => {
  const wanted = { program: RED, celsius: '16' };
  expect(hasClimate({ zone: { program, celsius }, wanted, isSelected, unit: '°C' })).toBe(isSet);
});

test('a wine without a known temperature gets no explanation', () => {
  expect(getZoneSuggestion(cellar('12', '18'), {})).toEqual({ suggestion: 1, suggestionText: '' });
});

test('known texts are offered while they are being typed', () => {
  // Case and accents don't matter, so 'Cotes' finds 'Côtes'. A text that is already typed in full,
  // like 'syrah', isn't offered again.
  const names = ['Sangiovese', 'Sauvignon Blanc', 'Syrah', 'Côtes du Rhône'];
  expect(['sa', 'syrah', '', 'Cotes du rhone'].map((typed) => suggestionsFor(typed, names))).toEqual([
    ['Sangiovese', 'Sauvignon Blanc'],
    [],
    [],
    ['Côtes du Rhône'],
  ]);
});

test('a star that is pressed again is halved, and then goes', () => {
  // The arguments are the present rating and the pressed star. Star 4 gives 4, then 3.5, then 3,
  // while a lower star simply sets its own number.
  expect([ratingByStar(0, 4), ratingByStar(4, 4), ratingByStar(3.5, 4), ratingByStar(3.5, 2)]).toEqual([4, 3.5, 3, 2]);
  // Stars are drawn to the nearest half: 4.2 leaves the fifth star empty, 4.3 fills half of it.
  const drawn = starsOf(4.2).map(({ filled, half }) => (half ? 'half' : filled));
  expect(drawn).toEqual([true, true, true, true, false]);
  expect(starsOf(4.3).at(-1)).toMatchObject({ half: true });
});
