import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getWashProgramDetailRoute } from './model/getWashProgramDetailRoute';
import { configSlice } from '@/services/configuration/state/configSlice';
import { searchApplianceSection } from '@/appliances/model/searchApplianceSection';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';

/** The configuration decides which of the program details a type of appliance has. */
export const openProgramEpics = [
  defineEpic('openProgramEpic', selectedCommandSlice.actions.openProgram, 'latest', ({ payload }, state) => {
    const { selectedCommandValues, program, isOnlyWashing = false } = payload;
    const activeAppliance = appliancesSlice.selectors.getActiveAppliance(state);
    const sections = configSlice.selectors.getApplianceConfigurations(state);
    const isNew = searchApplianceSection({
      activeAppliance,
      sections,
      section: SECTION_ENUM.ENABLE_NEW_PROGRAM_DETAIL,
    });
    if (isNew) return NavigationService.navigate(Screen.NewProgramCycleDetails, { isOnlyWashing });
    const route = getWashProgramDetailRoute(getMappedAttributes(state).platform, activeAppliance?.brand);
    NavigationService.navigate(route, { program, selectedCommandValues, isOnlyWashing });
  }),
];
