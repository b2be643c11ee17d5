import type { AppState } from '@/app/core/AppState';
import { isLC } from '@/appliances/model/ApplianceType';
import { getApplianceStatus } from '@/appliances/model/phases/getApplianceStatus';
import { runsProgram } from '@/appliances/model/phases/runsProgram';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/**
 * Whether the open appliance has a program that an update could interrupt. A laundry centre's status only tells of the
 * unit in sight, so both are asked.
 */
export function isActiveBusy(state: AppState) {
  const appliance = appliancesSlice.selectors.getActiveAppliance(state);
  const type = appliance?.applianceTypeName;
  if (!appliance || !isLC(type)) return runsProgram(type, activeApplianceStatus(state));
  const phaseOf = (unitName: 'WM' | 'TD') =>
    getApplianceStatus(undefined, appliance.lastShadow?.parameters ?? {}, { ...appliance, unitName });
  return runsProgram(type, phaseOf('WM')) || runsProgram(type, phaseOf('TD'));
}
