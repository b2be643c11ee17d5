/*
 * Defines the tabs of the pet dashboard and the entries of its further menu, and exports both
 * under the key PET. The entries name the screens they lead to, except that the last one comes
 * with a prompt: a popup whose primary button switches the pet widget off and goes home.
 */
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { goHome } from '@/app/frame/navigation/goHome';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry } from '../../menus/model/commonEntries';
import { moreTab, tab } from '../../menus/model/commonTabs';
import { deactivatePetWidget } from './deactivatePetWidget';

export const getPetTabNavigatorData = (facts: MenuFacts) => [
  tab(Screen.PetDashboard, 'IconDashboardPet', 'PET.DASHBOARD_MENU.DASHBOARD', { testID: 'GoToPetBtn' }),
  tab(Screen.Blog, 'IconCommonDiscover', 'PET.DASHBOARD_MENU.EXPLORE', { testID: 'BlogBtn' }),
  tab(Screen.PetTasks, 'IconCommonTasks', 'PET.DASHBOARD_MENU.TASKS', { testID: 'PetTasksBtn' }),
  tab(Screen.EStore, 'IconCommonCart', 'PET.DASHBOARD_MENU.E_STORE', { testID: 'EStoreBtn' }),
  moreTab(facts, { label: 'WC.DASHBOARD_MENU.MORE' }),
];

const askToSwitchOff = ({ notify, dispatch }: MenuFacts) =>
  notify.immersivePopup('', {
    title: translate('PET_MENU.SWITCH_OFF_TITLE'),
    description: translate('PET_MENU.SWITCH_OFF_DESCRIPTION'),
    primaryButtonText: translate('PET_MENU.SWITCH_OFF'),
    // Dispatches before navigating, so the switch-off is already under way when the home screen
    // opens.
    onPressPrimaryButton() {
      dispatch(deactivatePetWidget());
      goHome();
    },
    secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
  });

const PetMenu: ApplianceMenu = {
  isRaised: true,
  tabs: getPetTabNavigatorData,
  // The inner lists are groups; switching off stands in one of its own, apart from the everyday
  // entries.
  more: (facts) => [
    [
      entry(Screen.AddPet, 'icon.pet.pets', 'PET_MENU.ADD_PET'),
      entry('PetDefaultTasks', 'icon.pet.task', 'PET_MENU.SUGGESTED_TASKS'),
      entry('ApplianceNotificationSettings', 'icon.cross.settings', 'GLOBALS.DASHBOARD_MENU_DRAWER.GENERAL_SETTINGS', {
        params: { isPet: true },
      }),
    ],
    [
      entry(Screen.PetDashboard, 'icon.cross.power-settings', 'PET_MENU.SWITCH_OFF', {
        // Wrapped in a function, as a direct call would open the popup while the menu is being
        // built.
        prompt: () => askToSwitchOff(facts),
      }),
    ],
  ],
};

export const menus = { PET: PetMenu };
