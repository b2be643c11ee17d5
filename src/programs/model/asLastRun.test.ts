/*
 * Checks how the last run of a program is carried over to a listed one: `asLastRun` makes the
 * command, and `openDraft` turns it into a draft for the machine.
 */
import { expect, test } from 'vitest';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { openDraft } from '../engine/model/draft/openDraft';
import { machineOf } from '../engine/test/machineOf';
import { asLastRun } from './asLastRun';

const programName = 'PROGRAMS.WM_WD.RESISTANT_COTTON';

// Each row has the last run's parameters, whether only washing is wanted, the expected values, and
// the names reported as set last time. A value that isn't taken over, such as 95 degrees, falls
// back to the listed one and isn't reported.
test.each([
  ['its settings', { temp: '60', goodNight: '1', delayTime: '90' }, false, { temp: '60', goodNight: '0' }, ['temp']],
  [
    'a value that it lacks by now',
    { temp: '95', spinSpeed: '800' },
    false,
    { temp: '40', spinSpeed: '800' },
    ['spinSpeed'],
  ],
  ['the way it dried', { dryLevel: '1' }, false, { dryLevel: '1' }, ['dryLevel']],
  ['drying, for washing only', { dryLevel: '1' }, true, { dryLevel: '0' }, []],
  ['no drying, for washing and drying', { dryLevel: '0' }, false, { dryLevel: '3' }, []],
])('a listed program was last run with %s', (_, parameters, isOnlyWashing, shown, told) => {
  const listed = { programName, parameters: { temp: '40', dryLevel: isOnlyWashing ? '0' : '3' } };
  // Another program, an older run of the same one and a null must not affect the result.
  const others = [
    { command: { programName: 'PROGRAMS.WM_WD.MIXED' } },
    { command: { programName, parameters: { temp: '20', stainType: '1' } } },
    null,
  ];
  const command = asLastRun(listed, [...others, { command: { programName, parameters } }], isOnlyWashing);
  const draft = openDraft(machineOf(washerDryers.kormelPro), { command, listed }, { isOnlyWashing });
  expect(draft?.command.parameters).toMatchObject(shown);
  expect(draft?.setLastTime).toEqual(told);
});
