import { Screen } from '@/app/core/Screen';

/** What can be arranged on the home screen, each on a page of its own. */
export const homeSettings = [
  { titleKey: 'GENERAL_SETTINGS.EDIT_APPLIANCES.TITLE', route: Screen.HubApplianceList },
  { titleKey: 'HUBS.SETTINGS.ORDER_WIDGET', route: Screen.HubWidgetsOrderEdit },
  { titleKey: 'HUBS.HEADERS.UNIT_OF_MEASURE', route: Screen.HubMeasureUnitEdit },
] as const;
