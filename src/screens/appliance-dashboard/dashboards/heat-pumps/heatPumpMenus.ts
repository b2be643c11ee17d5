import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { ApplianceMenu } from '../../menus/model/ApplianceMenu';
import { sectionsOf, statisticsEntry } from '../../menus/model/commonEntries';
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
import { getConfiguration } from './state/getConfiguration';

const modesTab = tab(Screen.DomesticWaterTankModes, 'IconCommonPrograms', 'ATW.WT.DASHBOARD_MENU.MODES');

/** A heat pump that only heats water has the modes of its tank in place of the statistics, which are under More. */
const OnOffApplianceMenu: ApplianceMenu<PowerState & { isTank: boolean }> = {
  select: (state) => ({ ...getPowerState(state), isTank: getConfiguration(state).isTank }),
  tabs(facts) {
    function toggle() {
      // The demo's heat pump is switched too, so that its card and its dashboard show the same.
      facts.dispatch(togglePower());
      const params = { applianceOffDemoMode: facts.isOn };
      if (facts.isDemoMode) NavigationService.navigate(Screen.ApplianceDashboardWithTab, { params });
    }
    return [
      applianceTab(facts.isTank ? 'IconApplianceWT' : 'IconApplianceAW'),
      facts.isTank ? modesTab : tab('HeatPumpStatistics', 'IconCommonStatistics', 'HPWH.DASHBOARD_MENU.STATISTICS'),
      powerTab(facts, toggle, whileInReach(facts)),
      discoverTab(facts),
      moreTab(facts),
    ];
  },
  more: (facts) => sectionsOf('Hvac', facts, { refstatistics: facts.isTank && statisticsEntry('HeatPumpStatistics') }),
};

const WaterTankMenu: ApplianceMenu = {
  tabs: (facts) => [applianceTab('IconApplianceWT'), modesTab, discoverTab(facts), moreTab(facts)],
  more: (facts) => sectionsOf('Hvac', facts),
};

export const menus = { AW: OnOffApplianceMenu, WT: WaterTankMenu };
