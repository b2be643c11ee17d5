/*
 * Defines the tabs and the drawer menu for both types of water heater. They share the tabs and the
 * way the power state is selected, while `WaterHeaterMenu` takes what differs: the statistics page
 * and a section of entries of their own. Tabs and drawer are functions of the facts, so they're
 * built from the state at the time of the call.
 */
import { Screen } from '@/app/core/Screen';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry, sectionsOf, statisticsEntry } from '../../menus/model/commonEntries';
import {
  applianceTab,
  helpTab,
  moreTab,
  powerTab,
  tab,
  whileInReach,
  type PowerState,
} from '../../menus/model/commonTabs';
import type { MenuSection } from '../../menus/model/MenuDrawerItem';
import { getPowerState, togglePower } from '../../menus/power';

/**
 * The array's order is the order of the tabs. In the power tab, `whileInReach` is spread last, so
 * its properties would override those written before it.
 */
export const getWhTabNavigatorData = (facts: MenuFacts & PowerState) => [
  applianceTab('IconApplianceWH'),
  tab(Screen.ProgramsScheduled, 'IconsCommonScheduled', 'WH.DASHBOARD_MENU.SCHEDULES'),
  powerTab(facts, () => facts.dispatch(togglePower()), { iconName: 'IconPowerSpecialFeature', ...whileInReach(facts) }),
  helpTab({ label: 'WH.DASHBOARD_MENU.HELP' }),
  moreTab(facts, { label: 'AP.FOOTER_MENU.MORE' }),
];

const WaterHeaterMenu = (
  statistics: 'WaterHeaterStatistics' | 'HPWHStatistics',
  own: MenuSection = [],
): ApplianceMenu<PowerState> => ({
  select: getPowerState,
  tabs: getWhTabNavigatorData,
  // The type's own entries come before the common ones. For WH that first section is empty.
  more: (facts) => [own, ...sectionsOf('Hvac', facts, { refstatistics: statisticsEntry(statistics) })],
});

export const menus = {
  WH: WaterHeaterMenu('WaterHeaterStatistics'),
  HW: WaterHeaterMenu('HPWHStatistics', [
    entry('VacModePeriod', 'icon.cross.sun', 'WATER_HEATER_MENU.HOLIDAY'),
    entry('HpwhOptionSettings', 'icon.cross.filter', 'WATER_HEATER_MENU.OPTIONS'),
  ]),
};
