/*
 * Checks the way from a program's values to its minutes and their text: which kind of washing or
 * drying the values mean, which table supplies the minutes, what is kept per program, and what a
 * start without choices takes. The expected numbers are sums of the small tables below, except
 * where a catalogue dictionary is used.
 */
import { describe, expect, test } from 'vitest';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { formatDuration } from './formatDuration';
import { getCycleDurationInSelection } from './getCycleDurationInSelection';
import { plainStartChoices, plainStartMinutes } from './plainStart';
import { calculateOneProgramsDuration } from './programDurations';
import { getWashingTypeFromParams } from './WashingTypes';

// A dry-only type wins over the parameters. For the others only the drying values count, so
// "W+D+S" with level "0" is plain washing; the number 0, the string "0" and an empty string all
// mean no drying.
test.each([
  ['D', { dryLevel: '3' }, 'D'],
  ['SD', {}, 'SD'],
  ['W+D+S', { dryLevel: '0' }, 'W'],
  ['W+D', { dryTimeMM: '30' }, 'W+D'],
  [undefined, { dryTime: 0, dryLevel: '' }, 'W'],
])('a program of type %s with %j does %s', (type, parameters, expected) => {
  expect(getWashingTypeFromParams(type, parameters)).toBe(expected);
});

/**
 * Drying minutes here are added to the washing: level 3 gives 155 + 140 = 295.
 */
const washDry = { remainingTime: { fixedValue: 155 }, dryLevel: { 1: 90, 3: 140 }, dryTimeMM: { 60: 60 } };
/**
 * Here a drying entry replaces the proposed 165 instead of adding to it. Level 4 exists only under
 * `dryTime`, which is tried with the level when `dryLevel` has no entry.
 */
const dry = { remainingTime: { defaultValue: '165' }, dryLevel: { 2: 140 }, dryTime: { 2: 50, 4: 80 } };

// Chosen minutes in `remainingTimeMM` switch off the lookup by level, hence 45 and not 140. A
// level without an entry adds nothing, so washing stays at 155.
test.each([
  ['washing alone', 'WD', 'W+D', { dryLevel: '0' }, washDry, 155],
  ['washing and a drying level', 'WD', 'W+D', { dryLevel: '3' }, washDry, 295],
  ['washing and a drying time', 'WD', 'W+D', { dryLevel: '0', dryTimeMM: 60 }, washDry, 215],
  ['a level that the table lacks', 'WD', 'W+D', { dryLevel: '2' }, washDry, 155],
  ['drying alone', 'WD', 'D', { dryLevel: '1' }, washDry, 90],
  ['drying as proposed', 'TD', undefined, {}, dry, 165],
  ['a level that only the times know', 'TD', 'D', { dryLevel: '4' }, dry, 80],
  ['a time in place of a level', 'TD', 'D', { dryLevel: '0', dryTime: '2' }, dry, 50],
  ['minutes that were chosen', 'TD', 'D', { dryLevel: '2', remainingTimeMM: '45' }, dry, 45],
  ['a unit of a laundry centre', 'LC', 'D', { TDdryLevel: '2' }, dry, 140],
  ['a dishwasher', 'DW', 'W', { halfLoad: '0' }, { remainingTime: { fixedValue: '59' } }, 59],
  ['a program without times', 'WM', 'W', { temp: '40' }, undefined, undefined],
  ['a time that is no number', 'WM', 'W', {}, { remainingTime: { fixedValue: 'soon' } }, undefined],
])('%s', (_, type, programType, parameters, remainingTimes, minutes) => {
  expect(getCycleDurationInSelection(type, parameters, { programType }, { remainingTimes })).toBe(minutes);
});

describe('the durations kept of a program', () => {
  const definition = (programType: string, dryLevel: string) => ({
    parameters: { dryLevel: { defaultValue: dryLevel } },
    ancillaryParameters: { programType: { typology: 'fixed', fixedValue: programType } },
  });

  // Only for a WD does `standard` leave out the drying: 155, against 295 for a WM with the same
  // tables. The empty level of the last row is dropped as no value, so that program only washes.
  test.each([
    ['WD', 'W+D', '3', washDry, { standard: 155, 'W+D': 295 }],
    ['WM', 'W+D', '3', washDry, { standard: 295, 'W+D': 295 }],
    ['TD', 'D', '2', dry, { standard: 140, D: 140 }],
    ['DW', 'W', '', washDry, { standard: 155 }],
  ])('%s, %s', (applianceType, programType, dryLevel, remainingTimes, durations) => {
    const dictionaryParams = definition(programType, dryLevel);
    expect(calculateOneProgramsDuration({ applianceType, remainingTimes, dictionaryParams })).toEqual(durations);
  });
});

test('a plain start washes, and takes the time that the list tells', () => {
  const { startProgram } = commandsOf(washerDryers.kormelPro);
  const start = (name: string) => {
    const program = startProgram![`PROGRAMS.WM_WD.${name}`]!;
    return [plainStartChoices(program), plainStartMinutes('WD', program)];
  };
  // Both drying parameters accept 0 and are set to it, so no drying minutes are added to the 155.
  expect(start('RESISTANT_COTTON')).toEqual([{ dryLevel: '0', dryTimeMM: '0' }, 155]);
  expect(start('CARE_14')).toEqual([{}, 14]);
  expect(start('DRY_COTTON')).toEqual([{}, 170]);

  // A fixed level can't be set to 0: no choice is made for it, the fixed "3" is sent, and the
  // result is 155 + 140.
  const alwaysDries = { parameters: { dryLevel: { typology: 'fixed', fixedValue: '3' } }, remainingTimes: washDry };
  expect(plainStartMinutes('WD', alwaysDries)).toBe(295);
});

// Hours wrap at 24, so 1500 minutes become one hour. The sign is taken off before the division and
// put in front again, which keeps -30 from losing it with its zero hours.
test.each([
  [65, '01:05'],
  [25 * 60, '01:00'],
  [-90, '-01:30'],
  [-30, '-00:30'],
  [0, '00:00'],
  [undefined, '00:00'],
  [Number.NaN, '00:00'],
])('%s minutes are written %s', (minutes, text) => {
  expect(formatDuration(minutes)).toBe(text);
});
