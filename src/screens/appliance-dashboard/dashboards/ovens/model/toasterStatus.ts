/*
 * Turns a toaster's phase and last status into a text key. A missing or READY phase gives the
 * resting key; other phases try the table `own`, then the shared phase title, and fall back to the
 * resting key.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { TOMachineMode } from '@/appliances/model/machineModes';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import type { Phase } from '@/appliances/model/phases/Phase';

const own: Partial<Record<Phase, string>> = {
  PROCESSING: 'TO.APPLIANCE_STATUS.PROCESSING',
  END: 'TO.APPLIANCE_STATUS.END_HEATING',
};

/** The text key for what a toaster oven does, on its card and on its dashboard. */
export function toasterStatus(toaster: Pick<Appliance, 'lastShadow'> | undefined, phase: Phase | undefined): string {
  const { onOffStatus, machMode } = toaster?.lastShadow?.parameters ?? {};
  // Without a status both comparisons are false, so the result is READY, not OFF.
  const isOff = onOffStatus?.parNewVal === '0' || machMode?.parNewVal === TOMachineMode.STANDBY_MODE;
  const resting = `TO.APPLIANCE_STATUS.${isOff ? 'OFF' : 'READY'}`;
  if (!phase || phase === 'READY') return resting;
  return own[phase] ?? getAppliancePhase(phase, undefined, 'TO').title ?? resting;
}
