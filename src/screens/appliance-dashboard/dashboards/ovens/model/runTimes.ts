import { timeOf as momentOf } from '@/app/core/timeOf';
import type { Appliance } from '@/appliances/model/Appliance';
import { MachineMode } from '@/appliances/model/machineModes';

type Time = string | number | undefined;

const timeOf = (time: Time) => new Date(time ?? Number.NaN).getTime();

/** The remaining whole seconds; 0 if the end has passed or is unknown. */
export const secondsUntil = (end: Time, now: number) => Math.max(0, Math.floor((timeOf(end) - now) / 1000)) || 0;

/** The progress from 1 to 100. Undefined if a time is missing. */
export function percentDone(start: Time, end: Time, now: number) {
  const percent = Math.round((100 * (now - timeOf(start))) / (timeOf(end) - timeOf(start)));
  return Number.isFinite(percent) ? Math.max(1, Math.min(100, percent)) : undefined;
}

const underWay = new Set<string | undefined>([MachineMode.EXECUTION_MODE, MachineMode.PAUSE_MODE]);

/**
 * When the program of a toaster oven or a blender was started. The mode is reported again after a pause or a lost
 * connection. Only then the record counts: that of an earlier program may lack its end.
 */
export function startOf({ lastActivity, lastShadow }: Partial<Appliance> = {}): Time {
  const { machMode } = lastShadow?.parameters ?? {};
  const { activityStarted, activityEnded } = lastActivity ?? {};
  const isRecorded = underWay.has(machMode?.parOldVal) && activityStarted && !activityEnded;
  return isRecorded ? momentOf(activityStarted) : machMode?.lastUpdate;
}
