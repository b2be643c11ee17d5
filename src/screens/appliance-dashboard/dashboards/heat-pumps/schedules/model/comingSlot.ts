import { timeOfDay, timeText, weekdayName, weekdayOf } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { homeClock } from '@/scheduling/model/homeClock';
import { WEEK_DAYS, type DayPlan, type TimeSlot, type WeeklySchedule } from '@/services/model/records/heatPump';

export interface ComingSlot extends TimeSlot {
  /** The weekday as in the schedule; empty for today. */
  day: DayPlan['day'] | '';
}

type Week = Pick<WeeklySchedule, 'days' | 'timezone'>;

/** The schedule's next slot by its own clock, today or within the next week. */
export function comingSlotOf({ days, timezone }: Week, moment: Date): ComingSlot | undefined {
  const now = homeClock(timezone, moment).read(moment);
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

/** A text with the slot's temperature and start time, and with the weekday unless it's today. */
export function whenText({ temperature, startTime, day }: ComingSlot, key: string): string {
  const text = translate(key, { temp: numberText(temperature), time: timeText(startTime) });
  return day ? `${text} · ${weekdayName(WEEK_DAYS.indexOf(day))}` : text;
}

export const nextSlotText = (slot: ComingSlot) => whenText(slot, 'ATW.THERMOSTAT_TEMP_SEL.SCHEDULING_NEXT');
