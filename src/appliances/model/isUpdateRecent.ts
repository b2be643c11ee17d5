import type { ShadowParameters } from './Appliance';

const MINUTE_MS = 60_000;
const RECENT_MINUTES = 17;
/** Sums of a day. The cloud writes them, whether the appliance speaks or not. */
const sums = new Set(['dailyProduction', 'dailyConsumption']);

/** Whether an appliance has reported anything in the last quarter of an hour. */
export const isUpdateRecent = (parameters: ShadowParameters | undefined, now: number): boolean =>
  Object.entries(parameters ?? {}).some(([name, parameter]) => {
    if (sums.has(name) || !parameter?.lastUpdate) return false;
    return Math.trunc((now - Date.parse(parameter.lastUpdate)) / MINUTE_MS) <= RECENT_MINUTES;
  });
