import type { AppState } from '@/app/core/AppState';
import { isLC } from '../model/ApplianceType';
import { reportedPhaseOf } from '../model/phases/reportedPhaseOf';
import { runsProgram } from '../model/phases/runsProgram';
import { appliancesSlice } from './appliancesSlice';

/**
 * Whether an appliance has a program that could be interrupted. A laundry centre's status only tells of one unit, so both
 * are asked.
 */
export function isBusy(state: AppState, macAddress: string) {
  const { getAppliance, getStatusOf } = appliancesSlice.selectors;
  const appliance = getAppliance(state, macAddress);
  const type = appliance?.applianceTypeName;
  if (!appliance || !isLC(type)) return runsProgram(type, getStatusOf(state, macAddress));
  const phaseOf = (unitName: 'WM' | 'TD') => reportedPhaseOf({ ...appliance, unitName });
  return runsProgram(type, phaseOf('WM')) || runsProgram(type, phaseOf('TD'));
}

/** The same for the appliance whose pages are open: nothing that can wait opens by itself above its "Stop". */
export const isActiveBusy = (state: AppState) =>
  isBusy(state, appliancesSlice.selectors.getActiveApplianceId(state) ?? '');
