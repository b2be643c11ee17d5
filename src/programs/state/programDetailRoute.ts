import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import { Brand } from '@/appliances/model/Brand';
import { PlaftormWashing } from '@/appliances/model/PlaftormWashing';
import { searchApplianceSection } from '@/appliances/model/searchApplianceSection';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';

const goToProgramDetailTresk = ({ platform, brand }: { platform?: string; brand?: string }) =>
  platform === PlaftormWashing.VQP && brand === Brand.tresk;

/** The screen that shows a washing program of a model. */
const getWashProgramDetailRoute = (platform: string | undefined, brand: string | undefined) =>
  goToProgramDetailTresk({ platform, brand }) ? Screen.ProgramDetailTresk : Screen.ProgramCycleDetails;

/** Which of the three detail screens the active appliance uses: by configuration, else by platform and brand. */
export function programDetailRoute(state: AppState) {
  const activeAppliance = appliancesSlice.selectors.getActiveAppliance(state);
  const sections = configSlice.selectors.getApplianceConfigurations(state);
  return searchApplianceSection({ activeAppliance, sections, section: SECTION_ENUM.ENABLE_NEW_PROGRAM_DETAIL })
    ? Screen.NewProgramCycleDetails
    : getWashProgramDetailRoute(getMappedAttributes(state).platform, activeAppliance?.brand);
}
