/*
 * Checks how appliance types become names, from the short name to the full one, and that the name
 * tables agree with the English texts. Translation is replaced by a function that returns its key,
 * so the expected values are text keys, apart from a group's own name.
 */
import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { ApplianceTypeDesc, nameKeys } from './applianceNameKeys';
import { getApplianceName, mapApplianceIdToDesc, typeToFullTypeName } from './applianceNames';
import { ApplianceType } from './ApplianceType';
import { isRacCompactCassette } from './seriesVersion';

// Vitest hoists this call above the imports, so the naming code already gets the replacement when
// it loads.
vi.mock('@/app/core/translate', () => ({ translate: (key: string) => key }));

/**
 * Attributes in the cloud's list form; a case below passes a plain record instead, and both have
 * to work.
 */
const camera = [{ parName: 'seriesVersion', parValue: 'multidoorBrik90kivra9' }];

// Only `seriesVersion` may turn a REF into something else: the value 'FRE' under `colour` changes
// nothing. 'constructor' guards against finding a property that every object inherits.
test.each([
  ['', camera, 'OV', 'appliance'],
  ['AW', undefined, undefined, 'ATW.NAME'],
  ['REF', camera, 'OV', 'REF.NAME_PANTROVO'],
  ['REF', { seriesVersion: 'tirrovaneUpright' }, undefined, 'FRE.name'],
  ['REF', [{ parName: 'colour', parValue: 'FRE' }], undefined, 'REF.name'],
  ['REF', undefined, 'RF', 'REF.name'],
  ['constructor', undefined, undefined, ''],
])('%s of %j, or %s, is called %s', (type, source, entry, key) => {
  expect(getApplianceName(type, source, entry)).toBe(key);
});

test('every type of appliance has a name, in words', () => {
  // The path is relative to the working directory, so the tests have to run from the project's
  // root.
  const texts = JSON.parse(readFileSync('src/appliances/texts/en.json', 'utf8')) as Record<string, string>;
  const names = Object.keys(ApplianceType).map((type) => typeToFullTypeName(type));
  const keys = [...names, ...Object.values(ApplianceTypeDesc), ...Object.values(nameKeys)];
  // Comparing with an empty list makes a failure print the keys that lack a text. 'N/A' stands for
  // itself and needs none.
  expect(keys.filter((key) => key !== 'N/A' && !texts[key!])).toEqual([]);
});

test('full names contain more where the type is ambiguous', () => {
  expect(typeToFullTypeName('LC', { unitName: 'TD' })).toBe('LC.NAME: TD.name');
  expect(typeToFullTypeName('AW', { isHotWaterTank: true })).toBe('WT.NAME');
  expect(typeToFullTypeName('AC_GROUP', { groupName: 'Upstairs' })).toBe('Upstairs');
  expect(typeToFullTypeName('XK')).toBe('');
  // AW and LC are only in `nameKeys` and PET only in `ApplianceTypeDesc`, which shows which table
  // is read here.
  expect(['AW', 'LC', 'PET'].map(mapApplianceIdToDesc)).toEqual(['N/A', 'N/A', 'PET.name']);
});

// The same `seriesVersion` gives a different answer under another `series`, so both have to match.
test('a compact cassette is a cassette first', () => {
  expect(isRacCompactCassette({ series: 'cassette', seriesVersion: 'compactCassette' })).toBe(true);
  expect(isRacCompactCassette({ series: 'console', seriesVersion: 'compactCassette' })).toBe(false);
});
