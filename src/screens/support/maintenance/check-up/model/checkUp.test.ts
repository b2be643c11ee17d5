/*
 * Tests the path from an appliance's fault mask to the rows on screen, and the query that fetches
 * the catalogue. The fixtures are the catalogue of a fridge, which is flat, and that of a cassette
 * unit, which has categories.
 */
import { expect, test } from 'vitest';
import { faultCatalogueOf } from '@/services/clients/faultCatalogues';
import { checkUpResults } from './checkUpResults';
import { getSmartCheckupPayloadData } from './getSmartCheckupPayloadData';
import { resultRows } from './resultRows';

const fridge = faultCatalogueOf({ applianceType: 'REF' });
const cassette = faultCatalogueOf({ applianceType: 'AC', series: 'CAC' });

// The mask is hexadecimal, and each set bit is a fault named by its own value in at least two
// digits. `1A` is 10 + 08 + 02, which gives three codes, lowest first. The mask with 14 digits has
// bits 55 and 0 set, more than a JavaScript number can hold exactly, so the bits mustn't be read
// by way of one. `100` counts as an error but not as a mapped one. `none` and undefined mean no
// faults.
test.each([
  ['1A', ['02', '08', '10'], true],
  ['0001', ['01'], true],
  ['100', ['100'], false],
  ['80000000000001', ['01', '80000000000000'], true],
  ['00', [], false],
  ['none', [], false],
  [undefined, [], false],
])('the mask %s names the faults %j', (errors, errorsArray, thereIsAMappedError) => {
  expect(checkUpResults(fridge, errors)).toMatchObject({
    errorsArray,
    thereIsAMappedError,
    thereIsAnError: errorsArray.length > 0,
  });
});

// No present fault may get lost. `100` has no entry in the fridge's catalogue, so it lands in
// `other`. So does `02` when the cassette catalogue is read as `rac`, because `PIPE` isn't among
// the categories of room units.
test.each([
  ['a flat catalogue', fridge, undefined, ['02', '100'], { 1: ['02'], other: ['100'] }],
  ['categories', cassette, 'cac', ['02', '08', '10'], { PIPE: ['02'], INDOOR: ['08'], OUTDOOR: ['10'] }],
  ['a category without a label', cassette, 'rac', ['02'], { other: ['02'] }],
])('every current fault is shown in %s', (_, catalogue, installationType, present, expected) => {
  const faulty = resultRows(catalogue, present, installationType).filter(({ faults }) => faults.length > 0);
  // Reduces the rows to their key and fault codes, so the test doesn't depend on titles or on the
  // order of the rows.
  const codes = faulty.map(({ key, faults }) => [key, faults.map(({ errorCode }) => errorCode)]);
  expect(Object.fromEntries(codes)).toEqual(expected);
});

// For an air conditioner installed as `cac`, the series becomes `CAC` and the version is dropped.
// Without an installation type the appliance's own series and version are used. A fridge ignores
// the installation type and isn't filtered by category.
test.each([
  ['AC', 'cac', { series: 'CAC', filteredByCategory: true }],
  ['AC', undefined, { series: 's', seriesVersion: 'v', filteredByCategory: true }],
  ['REF', 'cac', { series: 's', seriesVersion: 'v', filteredByCategory: false }],
] as const)('the catalogue of %s, installed as %s', (applianceTypeName, installationType, query) => {
  const appliance = { applianceTypeName, series: 's', seriesVersion: 'v' };
  expect(getSmartCheckupPayloadData(appliance, installationType)).toEqual(query);
});
