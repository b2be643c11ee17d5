import type { AppState } from '@/app/core/AppState';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { isLC } from '../model/ApplianceType';
import { isOfUnit, type LaundryUnit } from '../model/laundryUnits';
import { appliancesSlice } from './appliancesSlice';

/** The key of the program that a plan starts, as far as it tells. */
export const programOfPlan = (plan: SmartGridOptions | undefined) =>
  plan?.programName || plan?.scheduledCommand?.scheduledProgram;

/**
 * Whether an energy plan starts this unit of a laundry centre: by default the one whose page is open, or either. A plan
 * that doesn't tell its program may start both.
 */
export function isPlanOfUnit(state: AppState, plan: SmartGridOptions, unit?: LaundryUnit) {
  const appliance = appliancesSlice.selectors.getAppliance(state, plan.macAddress);
  const program = programOfPlan(plan);
  return !program || !isLC(appliance?.applianceTypeName) || isOfUnit(program, unit ?? appliance?.unitName ?? '');
}

/** An appliance's energy plan, unless it's for the unit of a laundry centre that isn't shown. */
export function getPlanInSight(state: AppState, macAddress: string) {
  const plan = configSlice.selectors.getSmartGridPlan(state, macAddress);
  return plan && isPlanOfUnit(state, plan) ? plan : undefined;
}
