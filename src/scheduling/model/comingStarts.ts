import { addDays } from 'date-fns/addDays';
import { weekdayOf } from '@/app/core/dates';
import type { HolidayMode } from '@/services/model/records/schedules';
import { nextRunOutside } from './holiday';
import { isEndTimer, type Timed } from './Timed';

/** Schedules for a card: leaves out past ones, and gives a time only to those that start within a day. */
export const comingStarts = (schedules: readonly Timed[] | undefined, now: number, holiday?: HolidayMode) =>
  (schedules ?? []).flatMap((schedule) => {
    const next = !isEndTimer(schedule) && nextRunOutside(holiday, schedule, new Date(now));
    if (!next) return [];
    const start = next < addDays(now, 1) ? schedule.start : undefined;
    return [{ isActive: schedule.isActive, start, days: [weekdayOf(next)] }];
  });
