import type { DayRange, PeriodRequest } from '@/services/model/records/statistics';

/** The timezone offset makes the service use the phone's days. */
export const periodRequest = (macAddress: string, { from, to }: DayRange): PeriodRequest => ({
  macAddress,
  from,
  to,
  timezoneOffset: new Date().getTimezoneOffset(),
});
