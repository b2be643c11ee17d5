/*
 * Checks the pure rules of the pet model with fixed inputs: how complete a profile is, how a
 * weight falls on two wheels, which day a birthday is, how a pie chart is cut and which tasks are
 * still to come. Tests that depend on the time zone set TZ themselves.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Pet } from '@/services/model/records/Pet';
import { birthDateOf, dayOfBirth } from './birthday';
import { getCircleSlices } from './circleSlices';
import { comingTasks } from './comingTasks';
import {
  completionTagPropsValues,
  getCompiledParamsLength,
  getCompletionTagProps,
  getNotCompletedPet,
  getPetProfileCompletionPercentage,
} from './completion';
import { gramsOf, weightParts } from './weight';

// Without this, the zone of one test would still hold in the next.
afterEach(() => void vi.unstubAllEnvs());

const pet: Pet = { id: 'p', name: 'Luna' };
const full: Pet = {
  ...pet,
  image: 'photo',
  type: 'dog',
  gender: 'female',
  dob: '2021-04-12T00:00:00.000+02:00',
  weight: 9000,
  isHalfBreed: false,
  breed: 'Beagle',
  particularSigns: 'A white paw',
  microchipCode: '1',
  medicalInfo: {},
  professionals: [],
};

// Eleven fields count, and a zero weight or an empty breed is missing: 3 of 11 is about 27 %. For
// a cross-breed the breed doesn't count either way, so type, gender and isHalfBreed make 3 of 10.
test.each<[string, Pet, number, keyof typeof completionTagPropsValues]>([
  ['nothing', pet, 0, 'LOW'],
  ['all', full, 100, 'HIGH'],
  ['3 of 11', { ...pet, type: 'dog', gender: 'male', image: 'photo', weight: 0, breed: '' }, 300 / 11, 'LOW'],
  ['3 of a cross-breed’s 10', { ...pet, type: 'dog', gender: 'male', isHalfBreed: true, breed: 'x' }, 30, 'MEDIUM'],
  ['a no and an empty list', { ...pet, isHalfBreed: false, professionals: [] }, 200 / 11, 'LOW'],
])('a profile with %s is so far complete', (_, given, percentage, band) => {
  expect(getPetProfileCompletionPercentage(given)).toBeCloseTo(percentage);
  expect(getCompletionTagProps(given)).toBe(completionTagPropsValues[band]);
});

test('the pet that has waited longest is to be completed first', () => {
  const [old, young] = [20, 30].map((createdAtUnix) => ({ ...pet, createdAtUnix }));
  // The complete pet is the oldest, with 10, but is passed over. The pet without a creation time
  // stands first in the list and still yields to the one with 20.
  expect(getNotCompletedPet([pet, young!, { ...full, createdAtUnix: 10 }, old!])).toBe(old);
  expect(getNotCompletedPet([pet, full])).toBeNull();
  expect(getCompiledParamsLength(undefined)).toBe(0);
});

// The wheels hold steps of 100 g, so the way back may round. For 1960 g, 0.96 kg rounds to 10
// tenths, and 1 * 1000 + 10 * 100 gives 2000.
test.each([
  [12_300, { kg: 12, hg: 3 }, 12_300],
  [1960, { kg: 1, hg: 10 }, 2000],
  [1940, { kg: 1, hg: 9 }, 1900],
  [50, { kg: 0, hg: 1 }, 100],
  [0, { kg: 0, hg: 0 }, 0],
])('%i grams stand on the wheels as %o', (grams, parts, turned) => {
  expect(weightParts(grams)).toEqual(parts);
  expect(gramsOf(parts)).toBe(turned);
});

test.each(['Pacific/Auckland', 'Europe/Rome', 'America/Los_Angeles'])('a birthday stays the same day in %s', (zone) => {
  vi.stubEnv('TZ', zone);
  // In Los Angeles this instant still falls on 11 April, yet the day written in the text must
  // count.
  expect(dayOfBirth('2021-04-12T00:00:00.000+02:00')).toBe('2021-04-12');
  expect(birthDateOf('2021-03-15')).toMatch(/^2021-03-15T00:00:00\.000[+-]\d\d:\d\d$/);
  expect(dayOfBirth(birthDateOf('2021-03-15'))).toBe('2021-03-15');
});

test('the segment of a pie chart ends at its share, even at 100 %', () => {
  // Item 7 of the path is the large-arc flag, which must be 1 for a segment of more than half the
  // circle.
  const flagsAt = (percent: number) => getCircleSlices(percent, 'a', 'b').map(({ path }) => path.split(' ')[7]);
  expect([100, 75, 50, 15].map(flagsAt)).toEqual([
    ['1', '0'],
    ['1', '0'],
    ['0', '0'],
    ['0', '1'],
  ]);
  const [first, rest] = getCircleSlices(15, 'a', 'b');
  // 15 % of a full turn of 2π is 0.3π.
  expect(first?.path).toBe(`M 1 0 A 1 1 0 0 1 ${Math.cos(0.3 * Math.PI)} ${Math.sin(0.3 * Math.PI)} L 0 0`);
  expect(rest?.color).toBe('b');
});

test('of the coming tasks the soonest stands first, and what is done or past is gone', () => {
  const task = (id: string, nextNotificationDate: string, isDone = false) => ({
    id,
    taskName: id,
    category: '',
    nextNotificationDate,
    isDone,
  });
  const stored = [
    task('late', '2031-03-09'),
    task('done', '2031-03-05', true),
    task('soon', '2031-03-02'),
    task('past', '2031-02-27'),
  ];
  expect(comingTasks(stored, '2031-03-01').map(({ id }) => id)).toEqual(['soon', 'late']);

  // The first minute of 1 March in Berlin.
  vi.stubEnv('TZ', 'Europe/Berlin');
  expect(comingTasks([task('today', '2031-02-28T23:00:00.000Z')], '2031-03-01')).toHaveLength(1);
});
