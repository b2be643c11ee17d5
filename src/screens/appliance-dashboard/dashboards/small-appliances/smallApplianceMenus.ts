/*
 * Defines the tabs and further entries of the CVC, RVC and TV menus and joins them with the
 * kitchen menus in one table, keyed by appliance code. Tabs and entries are functions of the menu
 * facts, so they follow the appliance, its reach and its state as given in each call. Commands go
 * out through the dispatch in the same facts.
 */
import { Screen } from '@/app/core/Screen';
import { CVCSeries } from '@/appliances/model/series';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ActionWheelItem } from '../../frame/model/ActionWheelItem';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry, sectionsOf, walkthroughEntry } from '../../menus/model/commonEntries';
import {
  applianceTab,
  comingSoonIf,
  helpTab,
  moreTab,
  powerTab,
  programsTab,
  tab,
  wheelTab,
} from '../../menus/model/commonTabs';
import { sendMenuCommand } from '../../menus/power';
import { canDrive } from '../../model/reach';
import { kitchenMenus } from './kitchenMenus';
import { isTvWorking } from './model/TvStatus';
import { toggleTv } from './toggleTv';

/**
 * The discover tab has its red dot while there are new hints, and the maintenance tab is treated
 * as coming soon for the TBK6 series.
 */
export const getCvcTabNavigatorData = (facts: MenuFacts) => [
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
  // Maintenance is switched off here because it already has a tab of its own.
  more: (facts) => sectionsOf('Ksda', facts, { maintenance: false }),
};

function robotWheel({ appliance, reach, dispatch }: MenuFacts): ActionWheelItem[] {
  // Evaluated once for both entries, so they are enabled and disabled together.
  const disabled = !canDrive(reach);
  return [
    {
      navigation: 'ManualCleaning',
      svg: 'IconRobotSpecialFeature',
      title: 'ROBOT_CMD&CTRL.DASHBOARD_MENU.MANUAL_CLEAN',
      disabled,
    },
    {
      navigation: 'FindMe',
      svg: 'icon.cross.pin-outlined',
      title: 'ROBOT_CMD&CTRL.DASHBOARD_MENU.FIND_ROBOT',
      disabled,
      // Without an appliance a press sends nothing. The value is the text '1', not a number.
      action: () => appliance && dispatch(sendMenuCommand(appliance.macAddress, { findSound: '1' })),
    },
  ];
}

export const getRvcTabNavigatorData = (facts: MenuFacts) => [
  applianceTab('IconApplianceRvc'),
  programsTab(Screen.ProgramsList),
  wheelTab('IconRobotSpecialFeature', robotWheel(facts)),
  helpTab(),
  moreTab(facts),
];

const RobotMenu: ApplianceMenu = {
  tabs: getRvcTabNavigatorData,
  // The robot's own two entries form a section that stands before the common ones.
  more: (facts) => [
    [
      entry('CleaningHistoryView', 'icon.cross.time', 'SMALL_APPLIANCE_MENU.CLEANING_HISTORY'),
      entry('RobotSettings', 'IconApplianceRvc', 'SMALL_APPLIANCE_MENU.ROBOT_SETTINGS'),
    ],
    ...sectionsOf('Ksda', facts),
  ],
};

const TvMenu: ApplianceMenu<{ isOn: boolean }> = {
  isRaised: true,
  // Adds isOn to the facts, which the power tab reads. The type argument of ApplianceMenu ties the
  // two together, so both must change if the name does.
  select: (state) => ({ isOn: isTvWorking(appliancesSlice.selectors.getActiveAppliance(state)) }),
  tabs: (facts) => [
    applianceTab('icon.hvac.tv'),
    powerTab({ isOn: facts.isOn, isWaiting: false }, () =>
      facts.dispatch(toggleTv(facts.appliance?.macAddress ?? '', facts.toast)),
    ),
    moreTab(facts),
  ],
  // The walkthrough gets a section to itself at the top, and maintenance is switched off as for
  // CVC.
  more: (facts) => [[walkthroughEntry(Screen.TVWalkthrough)], ...sectionsOf('Ksda', facts, { maintenance: false })],
};

/**
 * These three come after the spread, so they would replace kitchen menus with the same code.
 */
export const menus = { ...kitchenMenus, CVC: CvcApplianceMenu, RVC: RobotMenu, TV: TvMenu };
