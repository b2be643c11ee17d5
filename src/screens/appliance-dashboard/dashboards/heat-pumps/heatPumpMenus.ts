import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { ApplianceMenu } from '../../menus/model/ApplianceMenu';
import { sectionsOf } from '../../menus/model/commonEntries';
import {
  applianceTab,
  discoverTab,
  moreTab,
  powerTab,
  tab,
  whileInReach,
  type PowerState,
} from '../../menus/model/commonTabs';
import { getPowerState, togglePower } from '../../menus/power';

const OnOffApplianceMenu: ApplianceMenu<PowerState> = {
  select: getPowerState,
  tabs(facts) {
    function toggle() {
      // The demo's heat pump is switched too, so that its card and its dashboard show the same.
      facts.dispatch(togglePower());
      const params = { applianceOffDemoMode: facts.isOn };
      if (facts.isDemoMode) NavigationService.navigate(Screen.ApplianceDashboardWithTab, { params });
    }
    return [
      applianceTab('IconApplianceAW'),
      tab('HeatPumpStatistics', 'IconCommonStatistics', 'HPWH.DASHBOARD_MENU.STATISTICS'),
      powerTab(facts, toggle, whileInReach(facts)),
      discoverTab(facts),
      moreTab(facts),
    ];
  },
  more: (facts) => sectionsOf('Hvac', facts),
};

const WaterTankMenu: ApplianceMenu = {
  tabs: (facts) => [
    applianceTab('IconApplianceWT'),
    tab(Screen.DomesticWaterTankModes, 'IconCommonPrograms', 'ATW.WT.DASHBOARD_MENU.MODES'),
    discoverTab(facts),
    moreTab(facts),
  ],
  more: (facts) => sectionsOf('Hvac', facts),
};

export const menus = { AW: OnOffApplianceMenu, WT: WaterTankMenu };
