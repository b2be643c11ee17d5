import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import type { Appliance } from './Appliance';
import { isIH, isLC } from './ApplianceType';
import { isTransitional } from './phases/laundryPhases';
import type { Phase } from './phases/Phase';
import { runsProgram } from './phases/runsProgram';

/** What tells the program under way from the next one. Not every appliance reports both. */
export interface Run {
  /** When this was known, in milliseconds, like the next one. The phone's clock may be behind what was reported. */
  seenAt: number;
  begunAt?: number;
  prCode?: string;
  /** The last record is about one that has ended. That of the present one may come late. */
  isUnrecorded?: boolean;
}

/**
 * Nothing is known of it without a program, until the appliance has answered a start, and of laundry centres and hobs,
 * which run several at once, but have one record for all of them.
 */
export function presentRun(appliance: Appliance | undefined, phase: Phase | undefined): Run {
  const { applianceTypeName: type, lastActivity, lastShadow } = appliance ?? {};
  const { machMode, prCode } = lastShadow?.parameters ?? {};
  const seenAt = Math.max(Date.now(), timeOf(machMode?.lastUpdate) || 0);
  if (!runsProgram(type, phase) || isTransitional(phase) || isLC(type) || isIH(type)) return { seenAt };
  const { activityStarted, activityEnded } = lastActivity ?? {};
  return {
    seenAt,
    begunAt: activityEnded ? undefined : timeOf(activityStarted) || undefined,
    prCode: prCode?.parNewVal,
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
