import type { TimeSlot } from '@/_shared/blocks/schedule/model/timeSlots';
import { WEEKDAYS, weekdayName } from '@/app/core/dates';
import { WEEK_DAYS, type DayPlan } from '@/services/model/records/heatPump';

export interface HeatingSlot extends TimeSlot {
  /** °C. */
  temperature: number;
}

/** 0: every day alike. 1: Monday to Friday alike, Saturday and Sunday by themselves. 2: each day by itself. */
export type WeekType = 0 | 1 | 2;

export const WEEK_TYPES: readonly WeekType[] = [0, 1, 2];

/** The days that are planned together. */
const dayGroups: Readonly<Record<WeekType, readonly (readonly number[])[]>> = {
  0: [WEEKDAYS],
  1: [[0, 1, 2, 3, 4], [5], [6]],
  2: WEEKDAYS.map((day) => [day]),
};

/** The slots of seven days, from Monday. */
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

/** Days without slots are left out. */
export const daysOfWeek = (week: Week): DayPlan[] =>
  WEEK_DAYS.map((day, index) => ({
    day,
    timeSlots: (week[index] ?? []).map(({ start, end, temperature }) => ({
      startTime: start,
      endTime: end,
      temperature,
    })),
  })).filter(({ timeSlots }) => timeSlots.length > 0);

/** Each day of a group as its first one: that is what the editor shows of them. */
export const aligned = (week: Week, weekType: WeekType): Week =>
  dayGroups[weekType].flatMap((group) => group.map(() => week[group[0] ?? 0] ?? []));

/** The simplest type that tells the whole week. */
export const getWeekType = (week: Week): WeekType =>
  WEEK_TYPES.find((type) => JSON.stringify(aligned(week, type)) === JSON.stringify(week)) ?? 2;

/** A slot gives way to a new one that it overlaps or only touches. */
export const givesWay = (other: TimeSlot, added: TimeSlot): boolean =>
  other.start <= added.end && added.start <= other.end;

/** Days that share their slots. */
export interface DayRow {
  label: string;
  slots: readonly HeatingSlot[];
  change: (slots: readonly HeatingSlot[]) => Week;
}

const named = (day: number) => {
  const name = weekdayName(day);
  return name.charAt(0).toLocaleUpperCase() + name.slice(1);
};

const spanned = (group: readonly number[], name: (day: number) => string) =>
  [...new Set([group[0] ?? 0, group.at(-1) ?? 0])].map(name).join('-');

export const getDays = (week: Week, weekType: WeekType): DayRow[] =>
  dayGroups[weekType].map((group) => ({
    label: spanned(group, named),
    slots: week[group[0] ?? 0] ?? [],
    change: (slots) => week.map((before, day) => (group.includes(day) ? slots : before)),
  }));

/** "Mon-Fri, Sat, Sun". */
export const weekDescription = (weekType: WeekType): string =>
  dayGroups[weekType].map((group) => spanned(group, (day) => weekdayName(day, 'short'))).join(', ');
