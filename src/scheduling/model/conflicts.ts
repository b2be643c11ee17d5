import { isoDay, minutesOfTime } from '@/app/core/dates';
import { DAY_MS } from '@/app/core/durations';
import { isOnce } from './frequency';
import { isSwitchedOn, type Timed } from './Timed';

type Times = { startTime?: string; endTime?: string };

/** NaN for a missing time, so that every comparison with it is false. */
const minutes = (time: string | null | undefined) => minutesOfTime(time ?? '');

/** Whether the new times begin or end within an active schedule. A range that encloses another one is no conflict. */
export function checkConflictSchedule(
  { startTime, endTime }: Times,
  days: readonly (number | string)[],
  schedules: readonly Timed[],
  editedId?: Timed['id'],
): boolean {
  const [from, until] = [minutes(startTime), minutes(endTime)];
  return schedules.some((other) => {
    if (!other.isActive || isEdited(other, editedId) || !other.days?.some((day) => days.includes(day))) return false;
    const [start, end] = [minutes(other.start), minutes(other.end)];
    const isWithin = (time: number) => time > start && time < end;
    if (endTime && other.end) return isWithin(from) || isWithin(until) || (from === start && until === end);
    return isWithin(from) || from === start;
  });
}

const isEdited = ({ id }: Timed, editedId: Timed['id']) => editedId !== undefined && String(id) === String(editedId);

/** The active schedules that overlap the form's times on one of its days, or start in the same minute. */
export function matchSameTimeSchedule<Schedule extends Timed>(
  schedules: readonly Schedule[],
  form: { days: readonly number[]; startTime?: string; time?: Times },
  isRange: boolean,
  editedId?: Timed['id'],
): Schedule[] {
  const from = minutes(isRange ? form.time?.startTime : form.startTime);
  const until = minutes(isRange ? form.time?.endTime : undefined);
  return schedules.filter((other) => {
    if (!(isRange ? other.isActive : other.active) || isEdited(other, editedId)) return false;
    const [start, end] = [minutes(other.start), minutes(other.end)];
    const overlaps =
      (from >= start && from < end) || (until > start && until <= end) || (from <= start && until >= end);
    return (overlaps || from === start) && other.days?.some((day) => form.days.includes(Number(day)));
  });
}

/** Splits a schedule at midnight, as the rules above only compare times within one day. */
function withinDays({ start, end, days = [] }: Timed) {
  const own = days.map(Number);
  const whole = { start, end: end ?? undefined, days: own, isActive: true };
  if (!(minutes(end) < minutes(start))) return [whole];
  const morning = { ...whole, start: '00:00', days: own.map((day) => (day + 1) % 7) };
  return [{ ...whole, end: '24:00' }, ...(minutes(end) > 0 ? [morning] : [])];
}

/** Two one-time schedules on the same weekday don't collide if they are in different weeks. */
const areWeeksApart = (one: Timed, other: Timed) =>
  [one, other].every(({ frequency, dateISOstart }) => isOnce(frequency) && dateISOstart) &&
  Math.abs(Date.parse(isoDay(one.dateISOstart ?? '')) - Date.parse(isoDay(other.dateISOstart ?? ''))) > DAY_MS;

/** Whether one is over, by its last day, before the other begins to run. */
function areSeasonsApart(one: Timed, other: Timed) {
  const today = isoDay(new Date());
  const endsBefore = ({ endDate }: Timed, { startDate = '' }: Timed) =>
    !!endDate && endDate < (startDate > today ? startDate : today);
  return endsBefore(one, other) || endsBefore(other, one);
}

/** A schedule without an end has no range, but its start may be within the range of the other one. */
function meets(one: Timed, other: Timed) {
  const [own, others] = [withinDays(one), withinDays(other)];
  return (
    own.some(
      ({ start, end, days }) =>
        matchSameTimeSchedule(others, { days, time: { startTime: start, endTime: end } }, true)[0],
    ) || others.some(({ start, days }) => checkConflictSchedule({ startTime: start }, days, own))
  );
}

/** The schedules that would run at the same time as this one, also over midnight. */
export const collisionsOf = <Schedule extends Timed>(schedule: Timed, others: readonly Schedule[]): Schedule[] =>
  others.filter(
    (other) =>
      isSwitchedOn(other) &&
      !isEdited(other, schedule.id) &&
      !areWeeksApart(schedule, other) &&
      !areSeasonsApart(schedule, other) &&
      meets(schedule, other),
  );
