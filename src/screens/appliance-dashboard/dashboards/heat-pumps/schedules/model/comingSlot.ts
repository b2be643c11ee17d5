import { timeOfDay, weekdayOf } from '@/app/core/dates';
import { WEEK_DAYS, type DayPlan, type TimeSlot } from '@/services/model/records/heatPump';

export interface ComingSlot extends TimeSlot {
  /** As the schedule names it; empty for today. */
  day: string;
}

/** The slot that a schedule starts next, today or up to a week from now. */
export function comingSlotOf(days: readonly DayPlan[], now: Date): ComingSlot | undefined {
  const today = weekdayOf(now);
  const time = timeOfDay(now);
  const slotsOf = (name: string) => days.find(({ day }) => day === name)?.timeSlots ?? [];
  const later = slotsOf(WEEK_DAYS[today] ?? '').find(({ startTime }) => startTime > time);
  if (later) return { ...later, day: '' };

  const following = [...WEEK_DAYS.slice(today + 1), ...WEEK_DAYS.slice(0, today + 1)];
  return following.flatMap((day) =>
    slotsOf(day)
      .slice(0, 1)
      .map((slot) => ({ ...slot, day })),
  )[0];
}
