import type { Period, PeriodRequest } from '@/services/model/records/statistics';

/** The service cuts its days where the phone's clock does. */
export const periodRequest = (macAddress: string, { from, to }: Period): PeriodRequest => ({
  macAddress,
  from,
  to,
  timezoneOffset: new Date().getTimezoneOffset(),
});
