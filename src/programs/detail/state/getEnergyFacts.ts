/*
 * Collects the demo, solar, grid and delay settings from several parts of the state into one plain
 * object for a given appliance type.
 */
import type { AppState } from '@/app/core/AppState';
import { demoSlice } from '@/appliances/state/demoSlice';
import { getEcoDelayStartConfiguration } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getSmartGridOptions } from '@/services/configuration/state/getSmartGridOptions';
import type { EnergyFacts } from '../model/scheduleRoute';

/**
 * Each call builds a new object, so two results are never equal by reference. Enrolment is reduced
 * to whether the smart grid options name a provider; without options it's false.
 */
export const getEnergyFacts = (state: AppState, type: string): EnergyFacts => ({
  type,
  isDemoMode: demoSlice.selectors.getIsDemoMode(state),
  smartSolar: configSlice.selectors.getSmartSolar(state),
  isEnrolled: Boolean(getSmartGridOptions(state)?.provider),
  ecoStartDelayAppliances: configSlice.selectors.getEcoStartDelayAppliances(state),
  ecoDelayConfig: getEcoDelayStartConfiguration(state),
});
