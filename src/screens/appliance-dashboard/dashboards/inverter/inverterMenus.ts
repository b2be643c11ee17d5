/*
 * Defines the tabs and further menu entries for the key `IN`. Both are functions of the menu
 * facts, so they're worked out on each call, and the further entries are those that `sectionsOf`
 * gives for 'Hvac'.
 */
import { Screen } from '@/app/core/Screen';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { sectionsOf } from '../../menus/model/commonEntries';
import { applianceTab, moreTab, tab } from '../../menus/model/commonTabs';

export const getInverterTabNavigatorData = (facts: MenuFacts) => [
  applianceTab('IconApplianceIN'),
  tab(Screen.InverterStatistics, 'IconCommonStatistics', 'HPWH.DASHBOARD_MENU.STATISTICS', { testID: 'Statistics' }),
  tab(Screen.ScenarioInverter, 'IconScenarios', 'GENERAL.SOLAR_ENERGY.SMART_ENERGY', { testID: 'Smart energy' }),
  moreTab(facts),
];

const IN: ApplianceMenu = { tabs: getInverterTabNavigatorData, more: (facts) => sectionsOf('Hvac', facts) };

export const menus = { IN };
