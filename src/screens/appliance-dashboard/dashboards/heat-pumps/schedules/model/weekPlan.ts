import type { TimeSlot } from '@/_shared/blocks/schedule/model/timeSlots';
import { WEEKDAYS, weekdayName, weekdaysText } from '@/app/core/dates';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { WEEK_DAYS, type DayPlan } from '@/services/model/records/heatPump';

export interface HeatingSlot extends TimeSlot {
  /** In °C. */
  temperature: number;
}

/**
 * 0: the same for all days. 1: the same from Monday to Friday, separate for Saturday and Sunday. 2: separate for each
 * day.
 */
export type WeekType = 0 | 1 | 2;

export const WEEK_TYPES: readonly WeekType[] = [0, 1, 2];

/** The days that share their slots. */
const dayGroups: Readonly<Record<WeekType, readonly (readonly number[])[]>> = {
  0: [WEEKDAYS],
  1: [[0, 1, 2, 3, 4], [5], [6]],
  2: WEEKDAYS.map((day) => [day]),
};

/** The slots of the seven days, starting with Monday. */
export type Week = readonly (readonly HeatingSlot[])[];

export const emptyWeek: Week = WEEKDAYS.map(() => []);

export const weekOfDays = (days: readonly DayPlan[]): Week =>
  WEEK_DAYS.map((name) =>
    (days.find(({ day }) => day === name)?.timeSlots ?? []).map(({ startTime, endTime, temperature }) => ({
      start: startTime,
      end: endTime,
      temperature,
    })),
  );

/** Converts a week to the cloud's format. Days without slots are left out. */
export const daysOfWeek = (week: Week): DayPlan[] =>
  WEEK_DAYS.map((day, index) => ({
    day,
    timeSlots: (week[index] ?? []).map(({ start, end, temperature }) => ({
      startTime: start,
      endTime: end,
      temperature,
    })),
  })).filter(({ timeSlots }) => timeSlots.length > 0);

/** Copies the slots of each group's first day to its other days, as the editor only shows the first one. */
export const aligned = (week: Week, weekType: WeekType): Week =>
  dayGroups[weekType].flatMap((group) => group.map(() => week[group[0] ?? 0] ?? []));

/** The simplest type that represents the week without loss. */
export const getWeekType = (week: Week): WeekType =>
  WEEK_TYPES.find((type) => JSON.stringify(aligned(week, type)) === JSON.stringify(week)) ?? 2;

/** Whether an existing slot is replaced by a new one, because they overlap or are adjacent. */
export const givesWay = (other: TimeSlot, added: TimeSlot): boolean =>
  other.start <= added.end && added.start <= other.end;

/** A group of days with the same slots. */
export interface DayRow {
  label: string;
  slots: readonly HeatingSlot[];
  change: (slots: readonly HeatingSlot[]) => Week;
}

export const getDays = (week: Week, weekType: WeekType): DayRow[] =>
  dayGroups[weekType].map((group) => ({
    label: capitalizeFirstLetter(weekdaysText(group)),
    slots: week[group[0] ?? 0] ?? [],
    change: (slots) => week.map((before, day) => (group.includes(day) ? slots : before)),
  }));

/** "Mon–Fri, Sat, Sun". */
export const weekDescription = (weekType: WeekType): string =>
  dayGroups[weekType]
    .map((group) => [...new Set([group[0] ?? 0, group.at(-1) ?? 0])].map((day) => weekdayName(day, 'short')).join('–'))
    .join(', ');
