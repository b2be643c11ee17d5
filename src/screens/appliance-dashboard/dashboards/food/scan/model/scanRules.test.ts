/*
 * Checks the rules behind scanning: which texts are product codes, when a code counts as new, and
 * what happens to the dates and places of scanned items. The item tests pass in a fixed day, so
 * the expected dates don't depend on the clock.
 */
import { expect, test } from 'vitest';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { CodesInSight } from './CodesInSight';
import { productCode } from './productCode';
import { allMovedTo, isDateProposed, placedAmong, withChecked } from './scannedItems';

// In 2000000000015 the weighted digits are 5 + 3 + 2 = 10, so it's valid; ending in 6 it gives 11.
// The code with 12 digits gets a leading 0.
test.for([
  ['2000000000015', '2000000000015'],
  ['2 000000 000015', '2000000000015'],
  ['20000004', '20000004'],
  ['200000000011', '0200000000011'],
  ['2000000000016', undefined],
  ['0000', undefined],
  ['', undefined],
] as const)('"%s" is the product code %s', ([text, code]) => {
  expect(productCode(text)).toBe(code);
});

test('a code counts once while it stays in sight, also beside another, and again when it has been away', () => {
  const codes = new CodesInSight();
  const wait = (ticks: number) => Array.from({ length: ticks }, () => codes.tick());
  expect(['milk', 'eggs', 'milk', 'eggs'].map((code) => codes.see(code))).toEqual([true, true, false, false]);
  // Each reading of the milk resets its 6 ticks, so pauses of 4 never lose it. The eggs aren't
  // read during these 12 ticks and are gone after the sixth.
  for (let round = 0; round < 3; round++) {
    wait(4);
    expect(codes.see('milk')).toBe(false);
  }
  expect(codes.see('eggs')).toBe(true);
});

/**
 * Months count from 0, so this is 5 March 2026.
 */
const today = new Date(2026, 2, 5);
/**
 * The id starts with the barcode and a hyphen, which marks the item as not yet checked by a
 * person.
 */
const read = (eanCode: string, preservationType: string) => ({
  id: `${eanCode}-${preservationType}`,
  name: eanCode,
  quantity: 1,
  expirationDate: '2030/01/01',
  eanCode,
  preservationType,
});

test('what a person has changed keeps its line, and its date is no longer a proposal', () => {
  const [milk, peas] = [read('15', 'fridge'), read('77', 'pantry')];
  // The milk is replaced in its place and gets the id `checked-a`, so its date no longer counts as
  // proposed. The peas keep their id and stay `byCode`.
  const checked = withChecked([milk, peas], { ...milk, preservationType: 'freezer' }, 'a');
  expect(checked.map(isDateProposed)).toEqual([false, 'byCode']);

  // The empty id matches no item, so this one is appended instead of replacing another.
  const moved = allMovedTo(withChecked(checked, { ...read('99', 'freezer'), id: '' }, 'b'), 'freezer', [], today);
  expect(moved.map(({ name, preservationType }) => `${name} ${preservationType}`)).toEqual([
    '15 freezer',
    '77 freezer',
    '99 freezer',
  ]);
  expect(new Set(moved.map(({ id }) => id)).size).toBe(3);
});

const salmon = { id: 1, name: '15', defaultCategoryId: 3, fridgeExpiryTime: 2, freezerExpiryTime: 90 };

test('with “Same place for all” nothing keeps the freezer’s date in the fridge', () => {
  // Id 7 doesn't start with the barcode, so the first item counts as checked, yet its date changes
  // too. The salmon's 2 days in the fridge lead to 7 March; the code that isn't in the catalogue
  // gets 6 March.
  const [checked, unknown, cooled] = [{ ...read('15', 'freezer'), id: 7 }, read('77', 'freezer'), read('15', 'fridge')];
  const dates = allMovedTo([checked, unknown, cooled], 'fridge', [salmon], today).map((item) => item.expirationDate);
  expect(dates).toEqual(['2026/03/07', '2026/03/06', '2026/03/07']);
});

test('food that was scanned for a place that is gone isn’t stored out of sight, nor with the freezer’s date', () => {
  // The freezer isn't among the positions, so the item moves to the first one left and gets its
  // date from there.
  const fridge: SmartInventoryPosition = { id: 2, type: 'default', customName: '', preservationType: 'fridge' };
  expect(placedAmong([read('15', 'freezer')], [fridge], [salmon], today)).toMatchObject([
    { preservationType: 'fridge', expirationDate: '2026/03/07' },
  ]);
});
