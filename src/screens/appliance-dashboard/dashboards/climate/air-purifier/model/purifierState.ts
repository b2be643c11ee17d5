/*
 * Ranks the facts: a lost connection hides everything else, being off hides faults, and only hard
 * faults make a running purifier faulty.
 */
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { isHardError } from './faults';
import { OFF, ON } from './parameters';

/** Undefined if `onOffStatus` is neither on nor off. */
export function purifierStateOf(
  onOffStatus: string | undefined,
  isConnected: boolean,
  errorCode: string,
): ApplianceState | undefined {
  if (!isConnected) return 'offline';
  if (onOffStatus === OFF) return 'idle';
  if (onOffStatus !== ON) return undefined;
  return isHardError(errorCode) ? 'faulty' : 'working';
}
