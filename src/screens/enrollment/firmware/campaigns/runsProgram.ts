import type { AppState } from '@/app/core/AppState';
import { isLC } from '@/appliances/model/ApplianceType';
import { getApplianceStatus } from '@/appliances/model/phases/getApplianceStatus';
import type { Phase } from '@/appliances/model/phases/Phase';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** These work in programs, which a restart would end. The others are on all the time, or as long as somebody likes. */
const withPrograms = new Set<string | undefined>([
  ...(['WM', 'WD', 'LC', 'TD', 'DW', 'NC'] as const),
  ...(['OV', 'MW', 'AF', 'TO', 'KT', 'BL', 'IH', 'RVC'] as const),
]);

/** Turning the drum now and then against creases is all that a washer or dryer still does after its program. */
const atRest = new Set<Phase | undefined>([
  ...(['READY', 'END', 'END_MODE', 'EMPTY_TANK', 'KEEP_FRESH_MODE', 'TUMBLING_TD', 'STANDBY', 'CHARGING'] as const),
  ...(['ERROR', 'ERROR_FULL_TANK', 'UNKNOWN_STATUS', 'NOTCONNECTED', 'NOT_CONNECTED', undefined] as const),
]);

/** Whether an appliance has a program that an update could interrupt, also one that is paused or waits for its start. */
export const runsProgram = (type: string | undefined, phase: Phase | undefined) =>
  withPrograms.has(type) && !atRest.has(phase);

/** The same for the open appliance. A laundry centre's status only tells of the unit in sight, so both are asked. */
export function isActiveBusy(state: AppState) {
  const appliance = appliancesSlice.selectors.getActiveAppliance(state);
  const type = appliance?.applianceTypeName;
  if (!appliance || !isLC(type)) return runsProgram(type, activeApplianceStatus(state));
  const phaseOf = (unitName: 'WM' | 'TD') =>
    getApplianceStatus(undefined, appliance.lastShadow?.parameters ?? {}, { ...appliance, unitName });
  return runsProgram(type, phaseOf('WM')) || runsProgram(type, phaseOf('TD'));
}
