/*
 * Chooses the route of the program detail screen from the active appliance, its configured
 * sections and its platform.
 */
import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import { searchApplianceSection } from '@/appliances/model/searchApplianceSection';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getWashProgramDetailRoute } from '../model/getWashProgramDetailRoute';

/** Which of the three detail screens the active appliance uses: by configuration, else by platform and brand. */
export function programDetailRoute(state: AppState) {
  const activeAppliance = appliancesSlice.selectors.getActiveAppliance(state);
  const sections = configSlice.selectors.getApplianceConfigurations(state);
  // The configured section is looked up first and, if found, settles the route; platform and brand
  // count only without it. The brand may be undefined, as there may be no active appliance.
  return searchApplianceSection({ activeAppliance, sections, section: SECTION_ENUM.ENABLE_NEW_PROGRAM_DETAIL })
    ? Screen.NewProgramCycleDetails
    : getWashProgramDetailRoute(getMappedAttributes(state).platform, activeAppliance?.brand);
}
