import { Screen } from '@/app/core/Screen';
import { isDW, isTD, isWD, isWM } from '@/appliances/model/ApplianceType';
import type { SmartSolar } from '@/services/configuration/model/Configuration';

export interface EnergyFacts {
  /** Of a laundry centre, the unit. */
  type: string;
  isDemoMode: boolean;
  smartSolar?: SmartSolar;
  /** The appliance takes part in a smart grid. */
  isEnrolled: boolean;
  ecoStartDelayAppliances?: object;
  ecoDelayConfig?: { isActive?: boolean };
}

/** Where a later start is chosen: by the energy provider's offer, by the cheap hours, or by the clock. */
export function scheduleRoute(facts: EnergyFacts) {
  const { type, smartSolar, ecoStartDelayAppliances = {}, ecoDelayConfig } = facts;
  const hasProvider = Number(smartSolar?.count) > 0 || facts.isEnrolled;
  if (hasProvider && [isWM, isWD, isTD, isDW].some((is) => is(type))) return Screen.StandardSmartPrograms;
  const hasEcoDelay = Object.keys(ecoStartDelayAppliances ?? {}).length > 0 && ecoDelayConfig?.isActive !== false;
  return facts.isDemoMode || hasEcoDelay ? Screen.ProgramSchedule : Screen.NewScheduleProgram;
}
