import { MINUTES_OF_DAY, minutesOfTime, timeOfMinutes, timeText, WEEKDAYS } from '@/app/core/dates';

/** A stretch of the day. One that ends before it starts runs over midnight. */
export interface TimeSlot {
  /** "HH:mm". */
  start: string;
  end: string;
  /** On which it starts; without them, every day. */
  days?: readonly number[];
}

export type SlotProblem = { kind: 'noLength' } | { kind: 'endsBeforeStart' } | { kind: 'overlaps'; other: TimeSlot };

const MINUTES_OF_WEEK = 7 * MINUTES_OF_DAY;

/** In minutes. */
const lengthOf = ({ start, end }: TimeSlot) => {
  const length = minutesOfTime(end) - minutesOfTime(start);
  return length < 0 ? length + MINUTES_OF_DAY : length;
};

/** In minutes since Monday began. */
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

/** Why a slot can't stand beside the others; nothing when it can. */
export function slotProblem(
  slot: TimeSlot,
  others: readonly TimeSlot[],
  mayPassMidnight = false,
): SlotProblem | undefined {
  if (!(lengthOf(slot) > 0)) return { kind: 'noLength' };
  // Also an end at 00:00: appliances that know no night slots read it as the morning of the same day.
  if (!mayPassMidnight && minutesOfTime(slot.end) < minutesOfTime(slot.start)) return { kind: 'endsBeforeStart' };
  const other = others.find((known) => overlaps(slot, known));
  return other && { kind: 'overlaps', other };
}

/** The slot, moved on by whole hours until it fits between the others; as it is where there's no room. */
export function inFreeTime<Slot extends TimeSlot>(
  slot: Slot,
  others: readonly TimeSlot[],
  mayPassMidnight = false,
  isFree: (candidate: Slot) => boolean = () => true,
): Slot {
  const later = (time: string, hours: number) => timeOfMinutes(minutesOfTime(time) + hours * 60);
  const moved = Array.from({ length: 24 }, (_, hours) => ({
    ...slot,
    start: later(slot.start, hours),
    end: later(slot.end, hours),
  }));
  return moved.find((candidate) => !slotProblem(candidate, others, mayPassMidnight) && isFree(candidate)) ?? slot;
}

export const byStart = <Slot extends TimeSlot>(slots: readonly Slot[]): Slot[] =>
  [...slots].sort((a, b) => minutesOfTime(a.start) - minutesOfTime(b.start));

/** "07:00 – 09:30". */
export const slotText = ({ start, end }: TimeSlot): string => `${timeText(start)} – ${timeText(end)}`;
