/*
 * Checks the inverter's model functions without rendering: the energy balance, the story told
 * about it, the formatting of readings and the battery's state. Readings go in as strings, the way
 * the functions expect them, and missing ones are part of the cases.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { inverterReadings } from '@/services/clients/usage/model/inverterReadings';
import { batteryOf } from './model/battery';
import { energyNow, energyStory, ownShare } from './model/energyNow';
import { formatInverterValue } from './model/readings';
import { batteryRows, phaseTable } from './model/readingRows';

// Each share is 100 * (1 - bought / home): 500 W bought of 1000 W gives 50, and feeding in counts
// as buying nothing. In the sixth row the sun's 4 W are below the noise limit of 10, so the story
// is 'GRID'.
test.each([
  [{ sun: 2600, grid: -600, battery: 700, home: 1300 }, 'SUN_SELLS', 100],
  [{ sun: 2600, grid: 0, battery: 1300, home: 1300 }, 'SUN_STORES', 100],
  [{ sun: 500, grid: 500, battery: 0, home: 1000 }, 'SUN_HELPS', 50],
  [{ sun: 0, grid: 0, battery: -400, home: 400 }, 'BATTERY', 100],
  [{ sun: 0, grid: 300, battery: -100, home: 400 }, 'BATTERY_HELPS', 25],
  [{ sun: 4, grid: 400, battery: 0, home: 400 }, 'GRID', 0],
  [{}, 'UNKNOWN', undefined],
])('%o is told as %s, with %s%% of its own energy', (now, story, share) => {
  expect([energyStory(now), ownShare(now)]).toEqual([story, share]);
});

test('the home uses what comes in and isn’t stored', () => {
  const readings = { pvInput1Power: '2000', gridPhase1Power: '-300', batteryVoltage: '50', batteryCurrent: '10' };
  // The battery takes 50 V * 10 A = 500 W, so the home is left with 2000 - 300 - 500 = 1200 W.
  expect(energyNow(readings)).toEqual({ sun: 2000, grid: -300, battery: 500, home: 1200 });
  // Without a grid value the home's use can't be worked out, so it's undefined and not 2000.
  expect(energyNow({ pvInput1Power: '2000' }).home).toBeUndefined();
  // The date has no zone and is read as local time, so it's 13:00 wherever the test runs.
  const summer = energyNow(inverterReadings(new Date('2026-06-21T13:00')));
  expect(summer.home).toBeGreaterThan(100);
});

test('readings in words', () => {
  expect(formatInverterValue('1234', 'POWER')).toBe('1.2\u00A0kW');
  expect(formatInverterValue('-999', 'POWER')).toBe('-999\u00A0W');
  expect(formatInverterValue('230.44', 'VOLTAGE')).toBe('230.4\u00A0V');
  // A third argument of false gives '--' even though there is a value.
  expect([formatInverterValue(undefined, 'AMPERE'), formatInverterValue('5', 'AMPERE', false)]).toEqual(['--', '--']);
  expect(phaseTable('SOLAR_ENERGY', { pvInput2Power: '500' }, true)?.rows[1]).toEqual(['2', '--', '500\u00A0W', '--']);
  expect(phaseTable('HOME', {}, true)).toBeUndefined();
});

test('a battery that says nothing counts as empty, but not as low', () => {
  expect(batteryRows({}, true)[0]?.[1]).toBe('0%');
  // The limit is 20, so 19 is low, while a missing charge isn't.
  expect([batteryOf({}).isLow, batteryOf({ batterySOC: '19' }).isLow]).toEqual([false, true]);
  expect(batteryOf({ batterySOC: '50', batteryCapacity: '3500' }).remaining).toBe(1750);
});

test('a battery’s status is a code, a word, or follows from its current', () => {
  // A status word counts only if it has a text, so the text must be added before 'charging' is
  // looked up.
  addTexts({ 'INVERTER.DETAIL.BATTERY_PACK.CHARGING': 'Charging' });
  const statusOf = (batteryStatus?: string, batteryCurrent?: string) =>
    batteryOf({ batteryStatus, batteryCurrent }).status;
  // The code '2' wins over a positive current. '7' is neither a code nor a word with a text, so
  // the sign of -3 decides, and without a current nothing is left to go by.
  expect([statusOf('2', '5'), statusOf('charging'), statusOf('7', '-3'), statusOf('7')]).toEqual([
    'DISCHARGING',
    'CHARGING',
    'DISCHARGING',
    undefined,
  ]);
});
