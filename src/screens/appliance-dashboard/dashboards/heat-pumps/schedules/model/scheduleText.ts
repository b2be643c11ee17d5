/*
 * Turns stored schedules into short texts and row data for display: weekRow and temperaturesText
 * serve weekly schedules, and periodRow those for the whole heat pump.
 */
import { dayText, WEEKDAYS } from '@/app/core/dates';
import { numberText, temperatureText } from '@/app/core/units';
import type { GlobalSchedule, WeeklySchedule } from '@/services/model/records/heatPump';
import { comingSlotOf } from './comingSlot';
import { weekOfDays } from './weekPlan';

/** A weekly schedule as a row: its next slot, and the days that have slots. */
export function weekRow(schedule: WeeklySchedule, now: Date) {
  const { days } = schedule;
  const week = weekOfDays(days);
  const coming = comingSlotOf(schedule, now) ?? days[0]?.timeSlots[0];
  return {
    start: coming?.startTime ?? '',
    end: coming?.endTime,
    days: WEEKDAYS.filter((day) => week[day]?.length),
  };
}

/** Its lowest and highest temperature: "17–21 °C". */
export function temperaturesText({ days }: WeeklySchedule): string {
  const temperatures = days.flatMap(({ timeSlots }) => timeSlots.map(({ temperature }) => temperature));
  const [lowest, highest] = [Math.min(...temperatures), Math.max(...temperatures)];
  // 17 and 21 give both ends, while equal temperatures give just the one, without a dash.
  return (lowest < highest ? `${numberText(lowest)}–` : '') + temperatureText(highest);
}

/**
 * The Set merges equal ends, so a period of a single day shows that day once instead of as a
 * range.
 */
export const periodRow = ({ timeSlots, period, once }: GlobalSchedule, now: Date) => ({
  start: timeSlots.startTime,
  end: timeSlots.endTime,
  days: [...new Set(once ? [once] : [period.startDate, period.endDate])].map((day) => dayText(day, now)).join(' – '),
});
