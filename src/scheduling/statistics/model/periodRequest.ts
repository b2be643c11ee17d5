import { dateOf } from '@/app/core/dates';
import type { DayRange, PeriodRequest } from '@/services/model/records/statistics';

/** The timezone offset makes the service use the phone's days, as they were at that time of the year. */
export const periodRequest = (macAddress: string, { from, to }: DayRange): PeriodRequest => ({
  macAddress,
  from,
  to,
  timezoneOffset: dateOf(from).getTimezoneOffset(),
});
