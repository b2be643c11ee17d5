/*
 * Builds the robot's tabs and its menu from the current facts. The wheel's entries are made anew
 * from the facts at each call, so they follow the robot's reach, and the menu puts the robot's own
 * section before the shared ones.
 */
import { Screen } from '@/app/core/Screen';
import type { ActionWheelItem } from '../../frame/model/ActionWheelItem';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry, sectionsOf } from '../../menus/model/commonEntries';
import { applianceTab, helpTab, moreTab, programsTab, wheelTab } from '../../menus/model/commonTabs';
import { sendMenuCommand } from '../../menus/power';
import { canDrive } from '../../model/reach';

function robotWheel({ appliance, reach, dispatch }: MenuFacts): ActionWheelItem[] {
  // One flag for the whole wheel: if the robot can't be driven, both entries are disabled.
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
      // Without an appliance a press sends nothing, as there is no macAddress to send it to.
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

const RVC: ApplianceMenu = {
  tabs: getRvcTabNavigatorData,
  more: (facts) => [
    [
      entry('CleaningHistoryView', 'icon.cross.time', 'SMALL_APPLIANCE_MENU.CLEANING_HISTORY'),
      entry('RobotSettings', 'IconApplianceRvc', 'SMALL_APPLIANCE_MENU.ROBOT_SETTINGS'),
    ],
    ...sectionsOf('Ksda', facts),
  ],
};

export const menus = { RVC };
