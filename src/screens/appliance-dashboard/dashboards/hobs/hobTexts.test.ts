/*
 * Checks the short texts for programs, phases and zones, above all how the core's temperature
 * changes what is said about time. The expected texts contain words from the translation keys,
 * such as Step count or At most, without the numbers passed to them, so they show which texts were
 * chosen and in what order.
 */
import { expect, test } from 'vitest';
import { phaseText, programText, programTitle, zoneText } from './hobTexts';
import { phasesOf } from './model/phases';
import { zoneStatus } from './model/zoneStatus';
import { recipePhases } from './recipe/recipeProgram';

// A second step of 10 minutes adds to the first one's 5. With a temperature but no time its end is
// open, so the total is only a lower limit.
test.each([
  [{ prPhase2_Time: '10' }, /· 15m$/],
  [{ prPhase2_Temp: '70' }, /· more than/i],
])('a second step with %o reads %s', (second, text) => {
  const parameters = { prPhase1_Power: '8', prPhase1_Time: '5', prPhase2_Power: '4', ...second };
  expect(programText({ parameters, ancillaryParameters: {} })).toMatch(text);
});

// A single phase is described by its power, several by their count. The core makes the total an
// upper limit, unless a later phase without a time leaves the end open, as in the last row.
test.each([
  [{ prPhase2_Power: '6', prPhase2_Time: '12', prPhase2_Temp: '58' }, 'Step count · Core fact · At most'],
  [{ prPhase1_Temp: '58' }, 'Power level · Core fact · At most'],
  // The pan gets hotter afterwards.
  [{ prPhase1_Temp: '58', prPhase2_Temp: '220' }, 'Step count · Core fact · More than'],
])('with the probe, %o names the temperature of the core', (values, text) => {
  const parameters = { prPhase1_Power: '8', prPhase1_Time: '5', ...values, probe: '1' };
  expect(phasesOf(parameters).find(({ isCore }) => isCore)?.temp).toBe(58);
  expect(programText({ parameters, ancillaryParameters: {} })).toBe(text);
  // The same temperatures belong to the pan once the probe is off.
  expect(programText({ parameters: { ...parameters, probe: '0' }, ancillaryParameters: {} })).not.toMatch('Core');
});

// Only the phases from the current one onwards count. The core ends phase 2, so the time is an
// upper limit in phase 1 but exact in phase 3, when that phase is over.
test.each([
  ['until the core is done', '1', {}, 'At most'],
  ['after that', '3', {}, 'Time left'],
  ['if its time is open', '1', { prPhase2_Time: '0' }, 'Time left'],
  ['without the probe', '1', { probe: '0' }, 'Time left'],
])('the time that is left is the longest one %s', (_, phase, values, text) => {
  const reported = { powerZ1: '7', prPhaseZ1: phase, remainingTimeHHZ1: '4' };
  const parameters = Object.fromEntries(
    Object.entries(reported).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
  );
  const [first, last] = [
    { prPhase1_Power: '7', prPhase1_Time: '2' },
    { prPhase3_Power: '9', prPhase3_Time: '3' },
  ];
  const core = { prPhase2_Power: '2', prPhase2_Time: '240', prPhase2_Temp: '80', probe: '1' };
  // The row's values come last in the spread so that they can override the time or the probe of
  // the core phase.
  const program = { parameters: { ...first, ...core, ...last, ...values }, ancillaryParameters: {} };
  expect(zoneText(zoneStatus(parameters, 1), program)).toBe(`Power level · ${text}`);
});

// The name that was sent counts only for the special family; otherwise, or if none was sent, the
// title comes from the program's name.
test.each([
  ['[special]', 'Salmon · Pan frying', 'Salmon · Pan frying'],
  ['[special]', undefined, 'Iot special guided'],
  ['[standard]', 'Salmon · Pan frying', 'Iot special guided'],
])('a program of the family %s that was sent as %s is called %s', (programFamily, prStr, title) => {
  const attributes = { channel: 'mobileApp', origin: 'standardProgram', prStr } as const;
  const programName = 'PROGRAMS.IH.IOT_SPECIAL_GUIDED';
  expect(programTitle({ programName, attributes, parameters: {}, ancillaryParameters: { programFamily } })).toBe(title);
});

test('a recipe’s phases name their steps, and tell the core’s temperature from the pan’s', () => {
  // The empty first step has no phase of its own but still counts, so the two phases belong to
  // steps 2 and 3.
  const steps = [{}, { cookingMode: 'GRILLING', temperature: 220 }, { cookingMode: 'FRYING', temperatureProbe: 54 }];
  const values = { prPhase1_Power: 8, prPhase1_Temp: 220, prPhase2_Power: 5, prPhase2_Time: 60, prPhase2_Temp: 54 };
  const phases = recipePhases(steps, values);
  expect(phases.map(({ step, isCore }) => [step, isCore])).toEqual([
    [2, false],
    [3, true],
  ]);
  // The second phase has 60 minutes, but its text leaves them out because the core ends it.
  expect(phases.map(phaseText)).toEqual([expect.stringMatching(/220.°C$/), expect.not.stringMatching(/1h/)]);
  // A single phase can't be matched to these three steps, so it names none.
  expect(recipePhases(steps, { prPhase1_Power: 8 })[0]?.step).toBeUndefined();
});
