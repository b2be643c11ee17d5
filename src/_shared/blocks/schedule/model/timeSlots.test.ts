/*
 * Checks overlaps, the order of a slot's problems and the search for a free time, with slots
 * written as short texts.
 */
import { expect, test } from 'vitest';
import { inFreeTime, overlaps, slotProblem, type TimeSlot } from './timeSlots';

/**
 * No days become undefined, which means every day; an empty list would mean no day at all and
 * never overlap.
 */
const slot = (times: string, ...days: number[]): TimeSlot => {
  const [start = '', end = ''] = times.split('-');
  return { start, end, days: days.length > 0 ? days : undefined };
};

// From Sunday into Monday, 23:00 is minute 10020 of the week and 00:30 is minute 30. Around the
// week's 10080 minutes they are 90 apart, less than the first slot's 120.
test.each([
  ['by one minute', slot('08:00-10:00'), slot('09:59-12:00'), true],
  ['only touching', slot('08:00-10:00'), slot('10:00-12:00'), false],
  ['one within the other', slot('08:00-18:00'), slot('10:00-11:00'), true],
  ['on other days', slot('08:00-10:00', 0, 2), slot('08:00-10:00', 1, 3), false],
  ['over midnight', slot('22:00-06:00'), slot('05:00-07:00'), true],
  ['up to midnight', slot('22:00-00:00'), slot('00:00-07:00'), false],
  ['a night and the morning after', slot('22:00-06:00', 0), slot('05:00-07:00', 1), true],
  ['a night and the morning before', slot('22:00-06:00', 0), slot('05:00-07:00', 0), false],
  ['from Sunday into Monday', slot('23:00-01:00', 6), slot('00:30-02:00', 0), true],
  ['with a slot that is not set', slot('00:00-00:00'), slot('22:00-06:00'), false],
  ['with a slot without times', slot('-'), slot('22:00-06:00'), false],
])('overlap %s', (_, one, other, expected) => {
  // The order of the two slots must not matter.
  expect([overlaps(one, other), overlaps(other, one)]).toEqual([expected, expected]);
});

test.each([
  ['09:00-09:00', 'noLength'],
  ['22:00-06:00', 'endsBeforeStart'],
  ['05:00-06:00', undefined],
  ['05:00-06:01', 'overlaps'],
])('%s beside 06:00-08:00', (times, kind) => {
  expect(slotProblem(slot(times), [slot('06:00-08:00')])?.kind).toBe(kind);
});

test('a new slot is proposed in a free period', () => {
  expect(inFreeTime(slot('07:00-09:00'), [slot('06:00-10:30')])).toEqual(slot('11:00-13:00'));
  // 22:00 and 23:00 are passed over because their ends, 00:00 and 01:00, come before the start.
  expect(inFreeTime(slot('20:00-22:00'), [slot('19:00-22:00')])).toEqual(slot('00:00-02:00'));
});
