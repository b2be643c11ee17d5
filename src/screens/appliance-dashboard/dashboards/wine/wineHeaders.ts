/*
 * Builds the headers of the wine screens as plain data with a kind, a title and press handlers.
 * The profile, cellar value and history headers are fixed, while the list's header is chosen from
 * the route's parameters.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { otherGrapeType } from './model/wineEnums';

const { goBack, navigate } = NavigationService;
const toDashboard = () => navigate(Screen.ApplianceDashboardWithTab);

export const wineProfile: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'WC.HEADER_NAME.WINE_PROFILE',
  goBack: true,
  onPressLeft: toDashboard,
  hideRightSlot: true,
});
export const cellarValue: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'WC.VIRTUAL_WINE_CELLAR_VALUE.TITLE_HEADER',
  onPressInfo: () => navigate(Screen.WineStatsCaption),
  onPressLeft: () => navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard, tabView: 0 }),
});
export const wineHistory: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'WC.HEADER_NAME.WINE_HISTORY',
  onPressLeft: goBack,
  hideRightSlot: true,
});

/** If opened from a statistic or the rack, the title is its country, grape or shelf. Otherwise it's the whole list with tabs. */
export const wineList: RouteHeader = (params) => {
  // The empty defaults keep String() from turning a missing country or grape into the text
  // "undefined".
  const { fromCountryStats, selectedCountry = '', countryName, fromGrapesStats, selectedGrape = '', shelf } = params;
  // A shelf wins over both statistics. An empty shelf or 0 is falsy, so it falls through to the
  // checks below.
  if (shelf) return { kind: 'DefaultHeader', back: true, title: String(shelf) };
  if (!fromCountryStats && !fromGrapesStats) return { kind: 'TabViewHeader' };
  const grape = selectedGrape === otherGrapeType ? translate(otherGrapeType) : String(selectedGrape);
  // If both flags are set, the country wins. Without a countryName, a selectedCountry of 'fr'
  // gives the key WC.WINE_COUNTRIES.FR.
  return {
    kind: 'DefaultHeader',
    back: true,
    title: fromCountryStats
      ? String(countryName ?? `WC.WINE_COUNTRIES.${String(selectedCountry).toUpperCase()}`)
      : translate('WC.VIRTUAL_WINE_LIST.HEADER_GRAPE_TITLE', { grape }),
  };
};
