/*
 * Tests the rules of the eco, holiday and quiet mode models without rendering a page. The current
 * day or time is passed in wherever a result depends on it, so the results don't vary with the
 * clock. Most quiet mode cases build their values with slots().
 */
import { expect, it } from 'vitest';
import { ecoParameters, ecoProblem } from './model/ecoMode';
import { earliestEnd, holidayOf, holidayParameters, holidaySections } from './model/holidayMode';
import {
  endProblem,
  quietChanges,
  quietProblem,
  quietQuestion,
  startProblem,
  type QuietValues,
} from './model/quietMode';

const OVERLAPS = 'ATW.QUIET_MODE.OVERLAPS';
const TOO_EARLY = 'BLOCKS.SCHEDULE.ENDS_BEFORE_START';
const NO_CHANGE = 'BLOCKS.SETTINGS.NO_CHANGE';

/** "10:00-12:00" is on, "(10:00-12:00)" off; "-" has no times. */
function slots(first: string, second: string): QuietValues {
  const [one, two] = [first, second].map((slot) => {
    // "10:00-" gives an empty end and "-" two empty times, as in a draft that isn't filled in yet.
    const [start = '', end = ''] = slot.replace(/[()]/g, '').split('-');
    return { isOn: slot.startsWith('(') ? '0' : '1', start, end };
  });
  return {
    quietMode1: one!.isOn,
    startTimeQuietMode1: one!.start,
    endTimeQuietMode1: one!.end,
    quietMode2: two!.isOn,
    startTimeQuietMode2: two!.start,
    endTimeQuietMode2: two!.end,
  };
}

it('refuses a quiet time that collides or ends too early', () => {
  // Slot 1 may be given an end equal to its start here, slot 2 may not; quietProblem refuses both
  // on saving. The other slot's limits count as occupied, so 13:00 collides with 13:00-14:00, but
  // not if that slot is off.
  const cases = [
    [endProblem, 1, '09:59', slots('10:00-', '(-)'), TOO_EARLY],
    [endProblem, 1, '10:00', slots('10:00-', '(-)'), undefined],
    [endProblem, 2, '10:00', slots('(-)', '10:00-'), TOO_EARLY],
    [endProblem, 2, '11:00', slots('(-)', '10:00-'), undefined],
    [endProblem, 1, '13:00', slots('10:00-', '13:00-14:00'), OVERLAPS],
    [endProblem, 1, '13:00', slots('10:00-', '(13:00-14:00)'), undefined],
    [startProblem, 1, '14:00', slots('-', '13:00-14:00'), OVERLAPS],
    [startProblem, 2, '10:30', slots('10:00-12:00', '-'), OVERLAPS],
    // A new start empties the end.
    [startProblem, 2, '15:00', slots('(-)', '13:00-14:00'), undefined],
    [startProblem, 2, '15:00', slots('10:00-12:00', '13:00-14:00'), undefined],
  ] as const;
  for (const [problemOf, slot, time, values, expected] of cases)
    expect(problemOf(slot, time, values), `${problemOf.name} ${slot} ${time}`).toBe(expected);
});

it('saves quiet slots that are whole, apart and new, and sends only what is new', () => {
  // Both slots are off but keep their times, so switching one on without touching its times is a
  // single change.
  const reported = slots('(10:00-12:00)', '(13:00-14:00)');
  // Slots that merely touch at 12:00 can be saved, since 12:00 < 12:00 is false. In the last case
  // the times of slot 1 differ, but the slot is off, so nothing counts as changed.
  const cases = [
    [slots('10:00-12:00', '11:00-13:00'), OVERLAPS],
    [slots('10:00-12:00', '12:00-13:00'), undefined],
    [slots('10:00-10:00', '(13:00-14:00)'), 'BLOCKS.SCHEDULE.NO_LENGTH'],
    [slots('10:00-', '13:00-14:00'), 'ATW.QUIET_MODE.TIMES_MISSING'],
    [reported, NO_CHANGE],
    [slots('(08:00-09:00)', '(13:00-14:00)'), NO_CHANGE],
  ] as const;
  for (const [values, expected] of cases) expect(quietProblem(values, reported), JSON.stringify(values)).toBe(expected);

  // The times of slot 1 equal the reported ones and those of slot 2 belong to a disabled slot, so
  // only the switch is left.
  expect(quietChanges(slots('10:00-12:00', '(15:00-16:00)'), reported)).toEqual({ quietMode1: '1' });
});

it('asks before it interferes with turbo or a running quiet slot', () => {
  // The second slot passes midnight: at 23:00, 23:00 < 06:00 is false, so it doesn't count as
  // running.
  const reported = slots('10:00-12:00', '22:00-06:00');
  // Without an offset, this is parsed as local time.
  const at = (time: string) => new Date(`2026-03-09T${time}`);
  // Cuts off "ATW.QUIET_MODE.", which has 15 characters.
  const asked = (changes: Partial<QuietValues>, now: Date, onGoingTurboMode = false) =>
    quietQuestion(changes, { reported, onGoingTurboMode, onGoingQuietMode: true, now })?.description.slice(15);
  const off = { quietMode1: '0', quietMode2: '0' };
  expect(asked(off, at('11:00'))).toBe('MODE_ACTIVE_DESCRIPTION_1');
  // Switching the slot off takes precedence over its new start.
  expect(asked({ ...off, startTimeQuietMode1: '09:00' }, at('11:00'))).toBe('MODE_ACTIVE_DESCRIPTION_1');
  expect(asked({ startTimeQuietMode1: '09:00' }, at('11:00'))).toBe('MODE_ACTIVE_DESCRIPTION_2');
  expect(asked({ endTimeQuietMode1: '13:00' }, at('11:00'))).toBeUndefined();
  expect(asked(off, at('12:00')), 'at its very end').toBeUndefined();
  expect(asked(off, at('23:00')), 'over midnight').toBeUndefined();
  // Turbo mode is checked first and asks even without a change.
  expect(asked({}, at('23:00'), true)).toBe('TURBO_MODE_ACTIVE_DESCRIPTION');
});

it('sends eco mode with its times, and ends sterilisation', () => {
  const eco = { ecoMode: '1', startTimeEcoMode: '09:00', endTimeEcoMode: '16:00' };
  expect(ecoParameters(eco)).toEqual({ ...eco, sterilizationMode: '0' });
  // The times are left out when eco mode is switched off.
  expect(ecoParameters({ ...eco, ecoMode: '0' })).toEqual({ ecoMode: '0', sterilizationMode: '0' });
  expect(ecoProblem({ ...eco, endTimeEcoMode: '' })).toBeDefined();
  expect(ecoProblem({ ...eco, ecoMode: '0', endTimeEcoMode: '' })).toBeUndefined();
});

it('plans a holiday from today on, and ends turbo and quiet mode only with one that begins today', () => {
  const holiday = { holidayMode: '1', startTimeHolidayMode: '2026-03-20', endTimeHolidayMode: '2026-03-27' };
  const none = { holidayMode: '0', startTimeHolidayMode: '', endTimeHolidayMode: '' };
  // The last day still belongs to the holiday; the day after, it counts as none.
  expect(holidayOf(holiday, '2026-03-27')).toEqual(holiday);
  expect(holidayOf(holiday, '2026-03-28')).toEqual(none);
  // The day after 31 March rolls over into April. For a start on 1 March, the next day is already
  // past, so today is used.
  expect(earliestEnd('2026-03-31', '2026-03-09')).toBe('2026-04-01');
  expect(earliestEnd('2026-03-01', '2026-03-09')).toBe('2026-03-09');
  // The second row is the start date. It must lie before the end, so the 27th is refused and the
  // 26th accepted.
  const start = holidaySections[0]?.rows[1];
  expect(start?.problemOf?.('2026-03-27', holiday)).toBeDefined();
  expect(start?.problemOf?.('2026-03-26', holiday)).toBeUndefined();

  const inForce = { onGoingTurboMode: true, onGoingQuietMode: true };
  const sentOn = (today: string, values = holiday) => holidayParameters(values, inForce, today);
  const ended = { turboMode: '0', quietMode1: '0', quietMode2: '0' };
  // Only a start equal to today adds the values that end the other modes: neither the day before
  // nor the day after does. Switching the holiday off sends nothing else, even on its first day.
  expect(sentOn('2026-03-19')).toEqual(holiday);
  expect(sentOn('2026-03-20')).toEqual({ ...holiday, ...ended });
  expect(sentOn('2026-03-21'), 'with another last day').toEqual(holiday);
  expect(sentOn('2026-03-20', { ...holiday, holidayMode: '0' })).toEqual({ holidayMode: '0' });
});
