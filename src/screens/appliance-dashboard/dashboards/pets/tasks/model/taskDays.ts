import type { PetTaskTiming } from '@/services/model/records/PetTask';

/** Dates are calculated in UTC, so that time zones and daylight saving time have no effect. */
const dayOf = (...parts: [year: number, month: number, date: number]) =>
  new Date(Date.UTC(...parts)).toISOString().slice(0, 10);

export function movedDay(day: string, days: number): string {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return dayOf(year, month - 1, date + days);
}

/** If the new month is too short, its last day is used. */
function movedMonth(day: string, months: number) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  const last = new Date(Date.UTC(year, month + months, 0)).getUTCDate();
  return dayOf(year, month - 1 + months, Math.min(date, last));
}

/** From "0" (Sunday) to "6" (Saturday). */
export const weekdayValue = (day: string) => String(new Date(day).getUTCDay());

/** Converts it to an index, where Monday is 0. */
const placeInWeek = (value: string) => (Number(value) + 6) % 7;

const rounds: Readonly<Record<string, (start: string, step: number, weekdays: readonly string[]) => string[]>> = {
  DAILY: (start, step) => [movedDay(start, step)],
  MONTHLY: (start, step) => [movedMonth(start, step)],
  WEEKLY(start, step, weekdays) {
    const monday = movedDay(start, 7 * step - placeInWeek(weekdayValue(start)));
    const places = (weekdays.length > 0 ? weekdays : [weekdayValue(start)]).map(placeInWeek);
    return places.sort((a, b) => a - b).map((place) => movedDay(monday, place));
  },
};

/** The dates of a task's next occurrences, starting with `from`; at most `count`. */
export function taskDays(timing: PetTaskTiming, from: string, count: number): string[] {
  const start = timing.startDate?.slice(0, 10);
  if (!start || Number.isNaN(Date.parse(start))) return [];
  const round = rounds[timing.frequencyType ?? ''];
  if (!round) return start < from ? [] : [start];
  const every = Number(timing.frequency) || 1;
  const end = timing.endsAt?.slice(0, 10) || '9999-12-31';
  const days: string[] = [];
  for (let step = 0; ; step += every) {
    for (const day of round(start, step, timing.frequencyDays ?? [])) {
      if (day > end || days.length === count) return days;
      if (day >= start && day >= from) days.push(day);
    }
  }
}
