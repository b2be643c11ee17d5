/*
 * Tests the pure functions behind the home screen: which cards a list of appliances yields, how
 * air conditioners are grouped, and when a countdown appears. No store or component is involved,
 * and translation is replaced, so the expected strings show keys instead of real texts.
 */
import { describe, expect, test, vi } from 'vitest';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Phase } from '@/appliances/model/phases/Phase';
import { activityTime } from './activityTime';
import { ADD_APPLIANCE, ALL_PROBES, cardIdsOf } from './cardIdsOf';
import { ALL_AIR_CONDITIONERS, groupAirConditioner } from './groupAirConditioner';

// Vitest hoists this call above the imports, so the modules under test already get the
// replacement. Without values it returns the last part of the key, such as `TO_START`; with values
// it returns the time followed by "left".
vi.mock('@/app/core/translate', () => ({
  spokenLanguage: () => 'en',
  translate: (key: string, values?: { time: string }) => (values ? `${values.time}left` : key.split('.').at(-1)),
}));

const a = (applianceTypeName: Appliance['applianceTypeName'], macAddress: string, more?: Partial<Appliance>) => ({
  applianceTypeName,
  macAddress,
  ...more,
});
const [oven, hall, attic] = [a('OV', 'oven'), a('AC', 'hall'), a('AC', 'attic')];

describe('the cards of a list', () => {
  const probes = [a('SP', 'p1'), oven, a('SP', 'p2')];

  // The columns are the listed appliances, all appliances, whether one can be added, and the
  // expected ids. In the third row both air conditioners are missing from the list, yet their card
  // appears, because `cardIdsOf` adds them back when there is more than one. In the last row the
  // folded probes keep the place of the first, ahead of the oven.
  test.each([
    ['one air conditioner stays', [hall, oven], [hall, oven], false, ['hall', 'oven']],
    ['two become one, at the end', [hall, oven, attic], [hall, oven, attic], false, ['oven', ALL_AIR_CONDITIONERS]],
    ['also when both are pinned', [oven], [hall, oven, attic], false, ['oven', ALL_AIR_CONDITIONERS]],
    ['the only one isn’t listed when it’s pinned', [oven], [hall, oven], false, ['oven']],
    ['probes become one, and one can be added', probes, probes, true, [ALL_PROBES, 'oven', ADD_APPLIANCE]],
  ])('%s', (_, listed, all, canAdd, ids) => expect(cardIdsOf(listed, all, canAdd)).toEqual(ids));

  test('with groups there is an entry for each, and none for anything else', () => {
    const groups = [
      { id: 'up', name: 'Upstairs', appliances: ['attic'] },
      { id: 'all', name: 'House', appliances: ['hall', 'attic'] },
    ];
    // `toMatchObject` ignores fields that aren't named, but the array's length must match, which
    // proves that the oven is gone. Neither unit has a connection status, so the groups count as
    // disconnected.
    expect(groupAirConditioner([oven, hall, attic], groups)).toMatchObject([
      { SK: 'group#AC_GROUP#0', macAddress: 'up', nickName: 'Upstairs', applianceGroupNumber: 1 },
      { SK: 'group#AC_GROUP#1', macAddress: 'all', connectionStatus: { category: 'DISCONNECTED' } },
    ]);
  });
});

describe('the countdown', () => {
  // Has no `activityEnded`, so `currentProgramOf` returns the name.
  const running = (programName: string) => ({ lastActivity: { programName } });
  const commands = { startProgram: { COTTON: { remainingTimes: { remainingTime: { fixedValue: 60 } } } } };

  // The optional last column is the delay. The row with COTTON leaves it out, so the wait is 200 -
  // 60 = 140 minutes. The row of 25 hours checks that hours aren't turned into days.
  test.each<[Phase, number | null, Partial<Appliance>, string | undefined, delayLeft?: number | null]>([
    ['SPIN', 95, {}, '1h 35m left'],
    ['COOKING', 25 * 60, {}, '25h left'],
    ['WASHING', 0, {}, undefined],
    ['WASHING', 5, running('PROGRAMS.WM_WD.CHECKUP'), undefined],
    ['READY', 30, {}, undefined],
    ['READY', 30, { series: 'wq5' }, '30m left'],
    ['SCHEDULED', 200, {}, '1h 20m TO_START', 80],
    ['SCHEDULED', 200, running('COTTON'), '2h 20m TO_START'],
    ['SCHEDULED', null, {}, undefined, 80],
    ['SCHEDULED', 60, {}, undefined, 0],
  ])('%s with %s minutes, %j', (phase, minutesLeft, more, text, delayLeft = null) => {
    const moment = { phase, minutesLeft, delayLeft, commands };
    expect(activityTime(a('WM', 'washer', more), moment)).toBe(text);
  });
});
