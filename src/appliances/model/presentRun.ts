import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import type { Appliance } from './Appliance';
import { isLC } from './ApplianceType';
import { isAtRest, isTransitional } from './phases/laundryPhases';
import type { Phase } from './phases/Phase';

/** What tells the program under way from the next one. Not every appliance reports both. */
export interface Run {
  /** When this was known, by the phone's clock; in milliseconds, like the next one. */
  seenAt: number;
  begunAt?: number;
  prCode?: string;
  /** The last record is about one that has ended. That of the present one may come late. */
  isUnrecorded?: boolean;
}

/** Reported by laundry centres and hobs, which run several programs at once, but have one record for all of them. */
const OF_SEVERAL = /^(WM|TD)machMode$|^(onOffStatus|prCode|power)Z\d$/;

/** Nothing is known of it at rest, and until the appliance has answered a start. */
export function presentRun(appliance: Appliance | undefined, phase: Phase | undefined): Run {
  const seenAt = Date.now();
  const { applianceTypeName, lastActivity, lastShadow } = appliance ?? {};
  const reported = lastShadow?.parameters ?? {};
  const hasSeveral = isLC(applianceTypeName) || Object.keys(reported).some((name) => OF_SEVERAL.test(name));
  if (hasSeveral || isAtRest(phase) || isTransitional(phase)) return { seenAt };
  const { activityStarted, activityEnded } = lastActivity ?? {};
  return {
    seenAt,
    begunAt: activityEnded ? undefined : timeOf(activityStarted) || undefined,
    prCode: reported.prCode?.parNewVal,
    isUnrecorded: !!activityEnded,
  };
}

const differ = (one: unknown, other: unknown) => one !== undefined && other !== undefined && one !== other;

/** Whether a run has certainly begun after a moment: its record may come late, and by another clock. */
export const hasBegunSince = (moment: number, { begunAt = 0 }: Run) => begunAt - moment > MINUTE_MS;

/** Whether a change that was meant for one run would reach another. */
export function isOtherRun(meant: Run, present: Run) {
  if (differ(meant.prCode, present.prCode)) return true;
  if (meant.begunAt === undefined) return hasBegunSince(meant.seenAt, present);
  return !!present.isUnrecorded || differ(meant.begunAt, present.begunAt);
}

/** The same for a stop or a pause, which goes through in any doubt. */
export const isSurelyOtherRun = (meant: Run, present: Run) =>
  differ(meant.begunAt, present.begunAt) && hasBegunSince(meant.seenAt, present);
