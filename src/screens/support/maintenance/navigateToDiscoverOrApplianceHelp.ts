/*
 * Opens the page that explains filter cleaning, choosing between the hints list and the cordless
 * vacuum help by type and series.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { Appliance } from '@/appliances/model/Appliance';
import { isCVC } from '@/appliances/model/ApplianceType';
import { CVCSeries } from '@/appliances/model/series';

type Helped = Pick<Appliance, 'applianceTypeName' | 'series'>;

const filterHints = new Map<string | undefined, string>([
  [CVCSeries.TX2, 'CVC_TX2_MAINTENANCE_FILTERS'],
  [CVCSeries.TR7, 'CVC_TR7_FILTERS_MAINTENANCE'],
]);

/**
 * The type is checked first, so a series of the same name on another kind of appliance finds no
 * hint.
 */
const hintOf = ({ applianceTypeName, series }: Helped) =>
  isCVC(applianceTypeName) ? filterHints.get(series) : undefined;

/** Shows how a filter is cleaned. For two series of cordless vacuums that stands among the hints. */
export function navigateToDiscoverOrApplianceHelp(appliance: Helped, filterCleaningName?: string) {
  const { applianceTypeName: applianceType } = appliance;
  const hintId = hintOf(appliance);
  // The hint wins over `filterCleaningName`, which is then not passed on. An appliance that is no
  // cordless vacuum and has no such name navigates nowhere.
  if (hintId) NavigationService.navigate('HintsList', { hintId, applianceType });
  else if (isCVC(applianceType) || filterCleaningName)
    NavigationService.navigate(Screen.ApplianceHelpCvc, { filterCleaningName });
}
