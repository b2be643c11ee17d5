/*
 * Covers the mode selection and the status line of a freezer with two tables of cases. Most of the
 * cases switch on several things at once, so they pin down which one wins and not only how each is
 * shown.
 */
import { expect, test } from 'vitest';
import { translate } from '@/app/core/translate';
import { freezerStatusLine, selectedModeOf, type FreezerFacts } from './freezerModes';

/**
 * Builds reported values in which the named switches are '1', so on('quickModeZ2') is {
 * quickModeZ2: '1' }.
 */
const on = (...switches: string[]) => Object.fromEntries(switches.map((name) => [name, '1']));

// The third row lists deepFreezeModeLZ first but expects SUPER_FREEZE_LZ: the order in the mode
// table decides, not the order of the values.
test.each([
  [true, on('quickModeZ2', 'superFreezeModeUZ'), 'SUPER_FREEZE_UZ'],
  [true, on('freezingModeLZ'), 'FREEZER_LZ'],
  [true, on('deepFreezeModeLZ', 'quickModeZ2'), 'SUPER_FREEZE_LZ'],
  [true, { deepFreezeModeLZ: '0' }, 'NO_MODE_SELECTED'],
  [false, on('energySavingStatus', 'quickModeZ2'), 'ECO_MODE'],
  [false, on('quickModeZ2'), 'SUPER_FREEZE'],
])('two zones: %s, %o is %s', (isPremium, values, mode) => {
  expect(selectedModeOf({ isPremium, values })).toBe(mode);
});

const well = { values: {}, isContentsOnlyRef: false, isUpdating: false, isOffline: false, hasError: false };

test.each<[Partial<FreezerFacts>, string]>([
  [{ isContentsOnlyRef: true, isOffline: true }, ''],
  [{ isUpdating: true, isOffline: true, hasError: true }, 'WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.TITLE'],
  [{ isOffline: true, hasError: true }, 'REF.STATUS.NOT_CONNECTED'],
  [{ hasError: true, values: on('quickModeZ2') }, 'REF.STATUS.ERROR'],
  [{ values: on('energySavingStatus', 'quickModeZ2') }, 'PROGRAMS.FRE.ECO_MODE'],
  [{ zone: 'lower', values: on('deepFreezeModeLZ', 'superFreezeModeUZ') }, 'PROGRAMS.FRE.DEEP_FREEZE'],
  [{ zone: 'vtRoom2', switchZoneInventory: 'FRIDGE' }, 'REF_CMD&CTRL.MODALITIES.COOLING'],
  [{ zone: 'lower', values: on('softFreezeMode') }, 'REF_CMD&CTRL.MODALITIES.FREEZING'],
])('the status line of %o', (facts, key) => {
  // A row's facts are spread last to override the defaults. An empty key stands for an empty line
  // and isn't translated.
  expect(freezerStatusLine({ ...well, zone: 'freezer', ...facts })).toBe(key && translate(key));
});
