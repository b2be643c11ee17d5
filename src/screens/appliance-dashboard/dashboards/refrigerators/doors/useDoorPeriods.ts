/*
 * Turns the selected day in the store into a week or half-year for the door chart, and lets the
 * user step through those periods. Periods are counted from today, so a date is first turned into
 * an offset and then into a range. Steps write a new day back to the store, and the range follows
 * from it on the next render.
 */
import { differenceInCalendarISOWeeks, differenceInCalendarMonths } from 'date-fns';
import { useState } from 'react';
import { periodOf, type PeriodUnit } from '@/_shared/blocks/statistics/model/periods';
import type { Periods } from '@/_shared/blocks/statistics/usePeriods';
import { dateOf, isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { statisticsSlice } from '@/scheduling/statistics/state/statisticsSlice';
import { FridgeDoorPeriods, getDisabledArrows, getMockOpenDoorData, modifyDate } from './model/barChartUtils';

const { actions, selectors } = statisticsSlice;
const MONDAY = 0;
/** The service stores the openings of the last two years. */
const KEPT_MONTHS = 24;

function offsetOf(unit: PeriodUnit, date: string, today: string) {
  // Past dates give negative offsets: last week is -1, the current week 0.
  if (unit === 'week') return differenceInCalendarISOWeeks(dateOf(date), dateOf(today));
  const startOf = (day: string) => dateOf(periodOf(unit, 0, day).from);
  // Both starts lie a multiple of 6 months apart, so the division gives whole numbers. From a
  // period starting in July back to one starting in January is -6 / 6 = -1.
  return differenceInCalendarMonths(startOf(date), startOf(today)) / 6;
}

/** The week or half-year that contains the selected date. The date is kept after the page was closed. */
export function useDoorPeriods() {
  const dispatch = useAppDispatch();
  const today = useNow(isoDay);
  const date = useAppSelector(selectors.openDoorSelectedDate) ?? today;
  const [unit, chooseUnit] = useState<PeriodUnit>('week');

  const around = (day: string, steps = 0) => periodOf(unit, offsetOf(unit, day, today) + steps, today, MONDAY);
  const period = around(date);
  function move(steps: number) {
    // In half-year mode the last day of the neighbouring period becomes the selected date.
    const next = unit === 'week' ? modifyDate(steps < 0 ? 'left' : 'right', date) : around(date, steps).to;
    // ISO days sort as text in date order. A step past today ends on today, so no future day is
    // stored.
    dispatch(actions.setOpenDoorDate(next < today ? next : today));
  }

  const kept = getMockOpenDoorData(KEPT_MONTHS, FridgeDoorPeriods.MONTH, today);
  // Today is added so that the current period also counts as a start.
  const starts = [...kept, { date: today }].map((point) => ({ date: around(point.date).from }));
  const periods: Periods = { units: ['week', 'halfYear'], period, chooseUnit, move };
  return { periods, today, previous: around(date, -1), hasEarlier: !getDisabledArrows(starts, period.from).left };
}
