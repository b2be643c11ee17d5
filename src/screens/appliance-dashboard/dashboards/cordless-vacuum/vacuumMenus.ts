/*
 * Builds the menu of the CVC type from the current facts about the appliance. The tabs are
 * computed anew from these facts, so the red dot follows hasNewHints and the maintenance tab
 * depends on whether the series is TBK6.
 */
import { Screen } from '@/app/core/Screen';
import { CVCSeries } from '@/appliances/model/series';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { sectionsOf } from '../../menus/model/commonEntries';
import { applianceTab, comingSoonIf, moreTab, tab } from '../../menus/model/commonTabs';

const getCvcTabNavigatorData = (facts: MenuFacts) => [
  applianceTab('IconApplianceCvc', 'OV.DASHBOARD_MENU.APPLIANCE'),
  tab(Screen.CvcDiscover, 'IconDiscovery', 'WASHING_CMD&CTRL.DASHBOARD_MENU.DISCOVER', {
    withRedDot: facts.hasNewHints,
  }),
  tab(
    Screen.MaintenanceCVC,
    'IconCommonMaintenanceNew',
    'AC.DASHBOARD.MAINTENANCE',
    comingSoonIf(facts.appliance?.series === CVCSeries.TBK6, facts),
  ),
  moreTab(facts),
];

const CvcApplianceMenu: ApplianceMenu = {
  tabs: getCvcTabNavigatorData,
  // Maintenance is turned off here because it already has its own tab.
  more: (facts) => sectionsOf('Ksda', facts, { maintenance: false }),
};

export const menus = { CVC: CvcApplianceMenu };
