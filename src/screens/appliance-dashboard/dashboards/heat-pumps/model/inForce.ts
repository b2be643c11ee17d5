import { isoDay, timeOfDay } from '@/app/core/dates';
import type { ParameterName } from '@/appliances/model/ParameterName';

export type Values = { readonly [Name in ParameterName]?: string };

/** The end belongs to the window; it may lie after midnight. */
function isWithin(time: string, start = '', end = '') {
  if (!start || !end) return false;
  return start <= end ? start <= time && time <= end : start <= time || time <= end;
}

/** Which of the heat pump's special modes work right now, and not only wait for their time. */
export function modesInForce(values: Values, now = new Date()) {
  const today = isoDay(now);
  return {
    ecoModeStatus: values.ecoMode === '1' && isWithin(timeOfDay(now), values.startTimeEcoMode, values.endTimeEcoMode),
    onGoingTurboMode: values.turboMode === '1',
    onGoingQuietMode: values.quietMode1 === '1' || values.quietMode2 === '1',
    /** The last day is the one of the return, and doesn't count. */
    onGoingHolidayMode:
      values.holidayMode === '1' &&
      (values.startTimeHolidayMode ?? '') <= today &&
      today < (values.endTimeHolidayMode ?? ''),
  };
}
