/*
 * Picks the program list's route from the active appliance's type and a section flag, and
 * navigates to the dashboard with that route as its `screen`.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteParams } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { useApplianceSection } from '@/appliances/hooks/useApplianceSection';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { programListScreenOf } from './model/programListScreenOf';

/** The tab with the open appliance's programs, and the way there. */
export function useNavigateToProgramList() {
  const type = useAppSelector(getActiveApplianceType);
  const programListScreen = programListScreenOf(
    type,
    useApplianceSection().search(SECTION_ENUM.ENABLE_NEW_PROGRAM_LIST),
  );
  // The parameters are nested, as they are meant for the list's screen and not for the dashboard
  // around it.
  const goToProgramList = (params?: RouteParams) =>
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: programListScreen, params });
  return { programListScreen, goToProgramList };
}
