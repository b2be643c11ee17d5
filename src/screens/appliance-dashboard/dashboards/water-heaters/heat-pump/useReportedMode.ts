/*
 * Gathers the starting values of the mode page from two sources: the heater's parameters and the
 * options stored for its energy plan. The plan's temperature comes before the heater's only in eco
 * mode, and the solar choice is preselected only if there is both a plan and a provider.
 */
import { useAppSelector } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { useSmartGridOptions } from '@/scheduling/smart-energy/useSmartGridOptions';
import { getSolarProvider } from '../../energy/state/getSolarProvider';
import type { HeaterMode } from '../model/heaterModes';
import { valuesOf } from '../model/heaterPhaseOf';
import { ecoPlanOf } from './model/ecoPlan';
import type { ModeDraft } from './model/ModeDraft';
import { solarPlanOf, solarTemperature } from './model/solarPlan';

/** The initial values of the mode page: the heater's settings, and its plan with the energy provider. */
export function useReportedMode(macAddress: string, modes: readonly HeaterMode[]): ModeDraft {
  // A code that none of the given modes has leaves programName undefined, and useModeSaving then
  // saves nothing.
  const machMode = useParameter('machMode', macAddress);
  const tempSel = numberOf(useParameter('tempSel', macAddress));
  // Keeps just the names that begin with "opp", such as opp1EcoDays and opp1EcoStartTime1, which
  // are the ones ecoPlanOf works with.
  const ecoValues = useFromAppliance((heater) => {
    const values = Object.entries(valuesOf(heater));
    return Object.fromEntries(values.filter(([name]) => name.startsWith('opp')));
  }, macAddress);
  // The solar form is filled from the options and not from the plan, so stored times can appear
  // there even when no plan is found.
  const { options, plan } = useSmartGridOptions(macAddress);
  const hasSolar = useAppSelector((state) => !!getSolarProvider(state));
  return {
    programName: modes.find((mode) => mode.machMode === machMode)?.programName,
    temperature: plan && machMode === HPWHMachMode.ECO ? solarTemperature(plan) : tempSel,
    ecoKind: plan && hasSolar ? 'SMART_SOLAR' : 'TIMES',
    ecoPlan: ecoPlanOf(ecoValues),
    solarPlan: solarPlanOf(options),
  };
}
