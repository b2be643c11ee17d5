import type { Appliance } from '@/appliances/model/Appliance';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isToasterInPendingStatus } from './toasterCommands';

const own: Partial<Record<Phase, string>> = {
  PROCESSING: 'TO.APPLIANCE_STATUS.PROCESSING',
  END: 'TO.APPLIANCE_STATUS.END_HEATING',
};

/** The text key for what a toaster oven does, on its card and on its dashboard. */
export function toasterStatus(toaster: Pick<Appliance, 'lastShadow'> | undefined, phase: Phase | undefined): string {
  const resting = `TO.APPLIANCE_STATUS.${isToasterInPendingStatus(toaster) ? 'READY' : 'OFF'}`;
  if (!phase || phase === 'READY') return resting;
  return own[phase] ?? getAppliancePhase(phase, undefined, 'TO').title ?? resting;
}
