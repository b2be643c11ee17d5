import { MINUTES_OF_DAY, minutesOfTime, timeOfMinutes, timeText, WEEKDAYS } from '@/app/core/dates';

/** A time range within a day. If the end is before the start, it runs past midnight. */
export interface TimeSlot {
  /** "HH:mm". */
  start: string;
  end: string;
  /** The weekdays on which it starts; every day if undefined. */
  days?: readonly number[];
}

export type SlotProblem = { kind: 'noLength' } | { kind: 'endsBeforeStart' } | { kind: 'overlaps'; other: TimeSlot };

const MINUTES_OF_WEEK = 7 * MINUTES_OF_DAY;

/** In minutes. */
const lengthOf = ({ start, end }: TimeSlot) => {
  const length = minutesOfTime(end) - minutesOfTime(start);
  return length < 0 ? length + MINUTES_OF_DAY : length;
};

/** In minutes since the start of Monday. */
const startsOf = ({ start, days = WEEKDAYS }: TimeSlot) =>
  days.map((day) => day * MINUTES_OF_DAY + minutesOfTime(start));

const startsWithin = (slot: TimeSlot, other: TimeSlot) =>
  lengthOf(slot) > 0 &&
  startsOf(slot).some((start) =>
    startsOf(other).some((from) => (start - from + MINUTES_OF_WEEK) % MINUTES_OF_WEEK < lengthOf(other)),
  );

/** Also over midnight, and from Sunday into Monday. Slots that only touch don't overlap. */
export const overlaps = (one: TimeSlot, other: TimeSlot): boolean =>
  startsWithin(one, other) || startsWithin(other, one);

export const passesMidnight = (slot: TimeSlot): boolean => minutesOfTime(slot.start) + lengthOf(slot) > MINUTES_OF_DAY;

/** Why a slot conflicts with the others; undefined if it doesn't. */
export function slotProblem(slot: TimeSlot, others: readonly TimeSlot[]): SlotProblem | undefined {
  if (!(lengthOf(slot) > 0)) return { kind: 'noLength' };
  // This also rejects an end at 00:00: appliances without night slots read it as the morning of the same day.
  if (minutesOfTime(slot.end) < minutesOfTime(slot.start)) return { kind: 'endsBeforeStart' };
  const other = others.find((known) => overlaps(slot, known));
  return other && { kind: 'overlaps', other };
}

/** Moves the slot by whole hours until it doesn't overlap the others. Without a free time it's returned unchanged. */
export function inFreeTime<Slot extends TimeSlot>(
  slot: Slot,
  others: readonly TimeSlot[],
  isFree: (candidate: Slot) => boolean = () => true,
): Slot {
  const later = (time: string, hours: number) => timeOfMinutes(minutesOfTime(time) + hours * 60);
  const moved = Array.from({ length: 24 }, (_, hours) => ({
    ...slot,
    start: later(slot.start, hours),
    end: later(slot.end, hours),
  }));
  return moved.find((candidate) => !slotProblem(candidate, others) && isFree(candidate)) ?? slot;
}

export const byStart = <Slot extends TimeSlot>(slots: readonly Slot[]): Slot[] =>
  [...slots].sort((a, b) => minutesOfTime(a.start) - minutesOfTime(b.start));

/** "07:00 – 09:30". */
export const slotText = ({ start, end }: TimeSlot): string => `${timeText(start)} – ${timeText(end)}`;
