import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import type { ShadowParameters } from './Appliance';

const RECENT_MINUTES = 17;
/** Daily totals. The cloud computes them, so they don't show that the appliance is connected. */
const sums = new Set(['dailyProduction', 'dailyConsumption']);

/** Whether an appliance has sent a value within the last quarter of an hour. */
export const isUpdateRecent = (parameters: ShadowParameters | undefined, now: number): boolean =>
  Object.entries(parameters ?? {}).some(([name, parameter]) => {
    if (sums.has(name) || !parameter?.lastUpdate) return false;
    return Math.trunc((now - timeOf(parameter.lastUpdate)) / MINUTE_MS) <= RECENT_MINUTES;
  });
