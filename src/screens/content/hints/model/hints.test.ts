/*
 * Checks which entries an appliance gets, in what order they come, and how a body is split into
 * lines. Each row of the table sends one entry through the filter, with the row's appliance laid
 * over a shared default, so a row names only what differs from it.
 */
import { expect, test } from 'vitest';
import { filterHintsAndCategoryList } from './filterHintsAndCategoryList';
import { linesOf } from './hintLayout';
import { sortObjectByTitle, sortOnInit } from './sortHints';

/**
 * Both types are taken from the filter's parameters, as its module doesn't export them.
 */
type Entry = NonNullable<Parameters<typeof filterHintsAndCategoryList>[0]>[number];
type Owned = NonNullable<Parameters<typeof filterHintsAndCategoryList>[1]>;

const tresk: Owned = { brand: 'tresk', series: 'one', seriesVersion: 'Kivra7', connectivity: 'wifi' };
/**
 * Contains each brand that the rows give an appliance, so the brand never hides these entries.
 * With three brands they aren't "for all" either, which would end the filter before it looks at
 * type and code.
 */
const brand = ['tresk', 'mordan', 'pelva'];
const microwave = (code?: string): Entry => ({ applianceType: 'MW', brand, code });
const fridge = (code: string): Entry => ({ applianceType: 'REF', brand, code });
/**
 * Without an appliance type its title decides. One line of refrigerators is refused by the check
 * for duplicates, the other by the filter's last line.
 */
const daylight: Entry = { brand, title: 'HINTS.TECHNOLOGIES.DAYLIGHT_TITLE' };

// The columns are the name, the entry, what differs from the default appliance, and whether the
// entry is shown. A brand given as one text only has to contain the appliance's: "pelva|tresk"
// includes "tresk". An empty list of versions matches no appliance, while an absent one sets no
// condition.
test.each<[string, Entry, Owned, boolean]>([
  ['for all, whatever its connectivity', { brand: ['ALL'], connectivity: ['nfc'] }, {}, true],
  ['another brand', { brand: ['pelva'] }, {}, false],
  ['a brand as one text', { brand: 'pelva|tresk' }, {}, true],
  ['all brands among others', { brand: ['pelva', 'all'] }, {}, true],
  ['a version in other letters', { seriesVersion: ['KIVRA7'] }, {}, true],
  ['no version at all', { brand, seriesVersion: [] }, {}, false],
  ['a connectivity with blanks', { brand, connectivity: [' wifi '] }, {}, true],
  ['another connectivity', { brand, connectivity: ['nfc'] }, {}, false],
  ['another series', { series: ['two'] }, {}, false],
  ["a robot's maintenance", { brand, code: 'MAINTENANCE_RVC' }, {}, false],
  ['a technology', daylight, {}, true],
  ['a hint whose code is null', { ...daylight, code: null } as unknown as Entry, {}, true],
  ['one that the line lacks', daylight, { seriesVersion: 'velmora2d60kivra3bis' }, false],
  ['one that another line lacks', daylight, { seriesVersion: 'velmora2dTitanium2' }, false],
  ['cooking tips, connected', microwave('COOKING_TIPS_MW'), { brand: 'mordan' }, false],
  ['cooking tips, contents only', microwave('COOKING_TIPS_MW'), { brand: 'mordan', connectivity: 'none' }, true],
  ['a code that contains a category', microwave('MORE_FOODS_MW'), { brand: 'mordan' }, true],
  ['a code that is part of a category', microwave('FOODS_MW'), { brand: 'pelva' }, true],
  ['a code that is longer', microwave('FOODS_MW_PELVA_2'), { brand: 'pelva' }, false],
  ['no code', microwave(), { brand: 'pelva' }, false],
  ['foods, connected', microwave('FOODS_MW'), {}, false],
  ['foods, contents only', microwave('FOODS_MW'), { connectivity: false }, true],
  ['maintenance', fridge('REF_MAINTENANCE'), {}, true],
  ['its general form', { ...fridge('REF_MAINTENANCE'), seriesVersion: null }, {}, false],
  ['technologies, side by side', fridge('TECHNOLOGIES'), { seriesVersion: 'sd60Kivra1' }, false],
  ['technologies, upright', fridge('TECHNOLOGIES'), { seriesVersion: 'tirrovaneUpright' }, true],
  ['superfood', fridge('SUPERFOOD_REF'), { series: 'velmora', seriesVersion: 'velmora2dPelva' }, false],
])('%s', (_name, entry, appliance, isShown) => {
  expect(filterHintsAndCategoryList([entry], { ...tresk, ...appliance })).toEqual(isShown ? [entry] : []);
});

test('a list of codes overrides all other criteria', () => {
  // Without codes the outcome would be reversed: A is for another brand, and B has no criteria, so
  // it fits every appliance.
  const list = [{ code: 'A', brand: ['pelva'] }, { code: 'B' }];
  expect(filterHintsAndCategoryList(list, tresk, ['A'])).toEqual([list[0]]);
  // An empty list of codes isn't the same as none: it hides everything.
  expect(filterHintsAndCategoryList(list, tresk, [])).toEqual([]);
});

test('new hints come first until the list is sorted, and letter case plays no part', () => {
  const hints = [{ title: 'b' }, { title: 'Z', isNew: true }, { title: 'B' }, { title: 'a' }];
  const titles = (list: typeof hints) => list.map(({ title }) => title).join('');
  // Sorting changes the array in place, so each call gets its own copy.
  expect(titles(sortOnInit([...hints], false))).toBe('ZabB');
  expect(titles(sortObjectByTitle([...hints], false))).toBe('abBZ');
  // Here b and B swap places too, so they aren't a tie: a stable sort would have left a tie in its
  // given order.
  expect(titles(sortObjectByTitle([...hints], true))).toBe('ZBba');
});

test('a minus sign and a bold word are no bullets', () => {
  // The third line is empty and disappears. The last one starts with a blank, which is trimmed
  // before the bullet is looked for.
  const lines = linesOf('-18 °C is right\n\n**Top**\n - Cheese');
  expect(lines.map(({ text, isBullet }) => [text, isBullet])).toEqual([
    ['-18 °C is right', false],
    ['**Top**', false],
    ['Cheese', true],
  ]);
});
