/*
 * Finds the start that comes next among a heater's schedules, and puts a schedule into words. Each
 * schedule that is switched on yields one candidate per chosen day, and the one with the fewest
 * minutes since the start of Monday wins, after past ones have moved on by a week. Without
 * candidates the result is undefined.
 */
import {
  MINUTES_OF_DAY,
  minutesOfTime,
  timeOfDay,
  timeText,
  weekdayName,
  weekdayOf,
  type Moment,
} from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { startOfProgram } from '@/scheduling/model/firings';
import { WhFrequency } from '@/scheduling/model/frequency';
import { isSwitchedOn } from '@/scheduling/model/Timed';
import type { ScheduledProgram } from '@/services/model/records/schedules';

export interface NextSchedule {
  item: ScheduledProgram;
  /** The weekday of its next start; Monday is 0. */
  day: number;
  /** "HH:mm". */
  start: string;
  /**
   * False also for a start on today's weekday that has already passed, as it's a week away.
   */
  isToday: boolean;
}

/** The next start. The cloud switches a schedule for once off after its run, so one that is still on lies ahead. */
export function extractWHNextSchedule(schedules: readonly ScheduledProgram[], now: Moment): NextSchedule | undefined {
  const minuteOfWeek = (day: number, time: string) => day * MINUTES_OF_DAY + minutesOfTime(time);
  const today = weekdayOf(now);
  const present = minuteOfWeek(today, timeOfDay(now));
  // On Wednesday at 12:00, `present` is 2 × 1440 + 720 = 3600. A start on Wednesday at 11:00 is at
  // 3540, so it moves to 13620 and comes after one on Thursday at 11:00, at 4980.
  return schedules
    .filter(isSwitchedOn)
    .flatMap((item) => (item.days ?? []).map((day) => ({ item, day: Number(day), start: startOfProgram(item) })))
    .map((next) => ({ ...next, minute: minuteOfWeek(next.day, next.start) }))
    .map(({ minute, ...next }) => ({
      ...next,
      minute: minute < present ? minute + 7 * MINUTES_OF_DAY : minute,
      isToday: minute >= present && next.day === today,
    }))
    .sort((a, b) => a.minute - b.minute)[0];
}

const sentences: Readonly<Record<string, string | undefined>> = {
  [WhFrequency.ONCE]: 'PROGRAMS.WH.ONCE_SCHEDULE',
  [WhFrequency.EVERYDAY]: 'PROGRAMS.WH.EVERYDAY_SCHEDULE',
  [WhFrequency.FROM_MONDAY_TO_FRIDAY]: 'PROGRAMS.WH.FROM_MONDAY_TO_FRIDAY_SCHEDULE',
  [WhFrequency.WEEKEND]: 'PROGRAMS.WH.WEEKEND_SCHEDULE',
};

/** "Every day at 07:05", "Every Monday, Wednesday at 07:05". */
export function getScheduleTextWH({ item, day, start }: NextSchedule): string {
  const { frequency = '', frequencyName = frequency, days = [] } = item;
  const named = frequencyName === WhFrequency.CUSTOM_WEEK ? days.map(Number) : [day];
  return translate(sentences[frequencyName] ?? 'PROGRAMS.WH.EVERY_SCHEDULE', {
    day: named.map((each) => weekdayName(each)).join(', '),
    time: timeText(start),
  });
}
