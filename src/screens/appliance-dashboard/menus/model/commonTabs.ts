import { Screen } from '@/app/core/Screen';
import type { ActionWheelItem } from '../../frame/model/ActionWheelItem';
import { MenuEnum } from '../../frame/model/MenuEnum';
import type { MenuIcon } from '../../frame/model/MenuIcon';
import type { TabNavigatorItem } from '../../frame/model/TabNavigatorItem';
import { canDrive } from '../../model/reach';
import type { MenuFacts } from './ApplianceMenu';

type Rest = Partial<TabNavigatorItem>;

export const tab = (
  name: TabNavigatorItem['name'],
  iconName: MenuIcon,
  label: string,
  rest?: Rest,
): TabNavigatorItem => ({
  name,
  iconName,
  label,
  ...rest,
});

export const applianceTab = (iconName: MenuIcon, label = 'WASHING_CMD&CTRL.DASHBOARD_MENU.APPLIANCE') =>
  tab(Screen.ApplianceDashboard, iconName, label, { testID: 'GoToApplianceBtn' });

export const programsTab = (name: TabNavigatorItem['name'], rest?: Rest) =>
  tab(name, 'IconCommonPrograms', 'WASHING_CMD&CTRL.DASHBOARD_MENU.PROGRAMS', rest);

/** No tab for an appliance without a connection: the app can't start its programs. */
export const startableProgramsTab = ({ reach }: MenuFacts, name: TabNavigatorItem['name'], rest?: Rest) =>
  reach === 'CONTENTS_ONLY' ? [] : [programsTab(name, rest)];

export const recipesTab = (name: TabNavigatorItem['name'], rest?: Rest) =>
  tab(name, 'IconRecipes', 'OV.DASHBOARD_MENU.RECIPES', { testID: 'Recipes', ...rest });

export const discoverTab = ({ hasNewHints }: MenuFacts, rest?: Rest) =>
  tab(Screen.Discover, 'IconCommonDiscover', 'GLOBALS.GENERAL.DISCOVER', { withRedDot: hasNewHints, ...rest });

export const helpTab = (rest?: Rest) => tab(Screen.Help, 'IconCommonHelp', 'GLOBALS.GENERAL.HELP', rest);

export const moreHasDot = ({ isOtaAvailable, unreadNotifications }: MenuFacts) =>
  isOtaAvailable || unreadNotifications > 0;

/** Opens the drawer; with `asScreen` it shows the More screen. */
export const moreTab = (facts: MenuFacts, rest?: Rest) =>
  tab(MenuEnum.MORE, 'IconCommonMore', 'WASHING_CMD&CTRL.DASHBOARD_MENU.MORE', {
    testID: MenuEnum.MORE,
    isMoreMenu: true,
    withRedDot: moreHasDot(facts),
    ...rest,
  });
export const asScreen = { screen: Screen.More } satisfies Rest;

export const wheelTab = (iconName: MenuIcon, menuElements: readonly ActionWheelItem[]) =>
  tab(MenuEnum.ACTION_BUTTON, iconName, 'GENERAL.SPECIAL_FEATURE', { isActionButton: true, menuElements });

/** The tab is visible, but a press only shows a toast that it's coming soon. */
export const comingSoonIf = (isOff: boolean, { showFeatureNotAvailableToast }: MenuFacts): Rest =>
  isOff ? { screen: null, onPress: showFeatureNotAvailableToast } : {};

/** Disables the tab, with the reason, while the appliance can't be controlled. */
export const whileInReach = ({ reach }: MenuFacts): Rest =>
  canDrive(reach) ? {} : { disabled: true, disabledReason: `APPLIANCE_DASHBOARD.${reach}_TITLE` };

export interface PowerState {
  isOn: boolean;
  isWaiting: boolean;
  hasFailed?: boolean;
}

/** The middle button as a power switch. Presses are ignored while its command is pending. */
export const powerTab = ({ isOn, isWaiting, hasFailed }: PowerState, toggle: () => void, rest?: Rest) =>
  tab(MenuEnum.ACTION_BUTTON, 'icon.cross.power-settings', isOn ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF', {
    isActionButton: true,
    labelToUpperCase: true,
    isOn,
    isWaiting,
    hasFailed,
    onPress: isWaiting ? undefined : toggle,
    buttonColor: isOn ? 'blue-400' : 'white-100',
    insetShadow: isOn,
    hasShadow: !isOn,
    ...rest,
  });
