import { isoDay, timeOfDay } from '@/app/core/dates';
import type { ParameterName } from '@/appliances/model/ParameterName';

type Values = { readonly [Name in ParameterName]?: string };

/** The end time is inclusive, and may be after midnight. */
function isWithin(time: string, start = '', end = '') {
  if (!start || !end) return false;
  return start <= end ? start <= time && time <= end : start <= time || time <= end;
}

/**
 * The heat pump's special modes that are active right now. Enabled modes outside of their scheduled time don't count.
 */
export function modesInForce(values: Values, now = new Date()) {
  const today = isoDay(now);
  const time = timeOfDay(now);
  return {
    ecoModeStatus: values.ecoMode === '1' && isWithin(time, values.startTimeEcoMode, values.endTimeEcoMode),
    onGoingTurboMode: values.turboMode === '1',
    /** Whether quiet hours are set, also outside of them. */
    onGoingQuietMode: values.quietMode1 === '1' || values.quietMode2 === '1',
    /** The last day is the day of the return, so it's exclusive. */
    onGoingHolidayMode:
      values.holidayMode === '1' &&
      (values.startTimeHolidayMode ?? '') <= today &&
      today < (values.endTimeHolidayMode ?? ''),
  };
}
