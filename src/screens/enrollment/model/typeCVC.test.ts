/*
 * Checks the type found for each series, the fallback to VacuumCleaner for unknown, upper-case,
 * empty and missing ones, and which cards exist in which order.
 */
import { expect, test } from 'vitest';
import { checkTypeCVC, seriesCVC } from './typeCVC';

test.each([
  ['txq', 'VacuumCleaner'],
  ['tr9', 'Upright'],
  ['tb8', 'Canister'],
  ['tbk6', 'MattressCleaner'],
  ['tg6', 'WetDry'],
  ['tx6', 'VacuumCleaner'],
  ['TR9', 'VacuumCleaner'],
  ['', 'VacuumCleaner'],
  [undefined, 'VacuumCleaner'],
])('the series %s is a %s', (series, kind) => expect(checkTypeCVC(series)).toBe(kind));

test('vacuums for wet floors have no card', () => {
  expect(seriesCVC.map(({ id }) => id)).toEqual(['VacuumCleaner', 'Upright', 'Canister', 'MattressCleaner']);
});
