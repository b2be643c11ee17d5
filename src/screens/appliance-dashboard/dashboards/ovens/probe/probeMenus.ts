/*
 * Builds the tab bar and the "more" entries for the SP key. Facts drive both: `select` derives
 * `hasOthers` from the store, and `more` reads it back to decide whether the list of probes is
 * offered.
 */
import { Screen } from '@/app/core/Screen';
import { MenuEnum } from '../../../frame/model/MenuEnum';
import type { ApplianceMenu, MenuFacts } from '../../../menus/model/ApplianceMenu';
import { commonEntries, entry } from '../../../menus/model/commonEntries';
import { applianceTab, moreTab, recipesTab, tab } from '../../../menus/model/commonTabs';
import { offInDemo } from '../../../menus/offInDemo';
import { getProbeIds } from './state/activeProbe';

export const getSpTabNavigatorData = (facts: MenuFacts) => [
  applianceTab('IconAccessorieProbe', 'OV.DASHBOARD_MENU.APPLIANCE'),
  recipesTab(MenuEnum.RECIPES, { testID: 'RecipesBtn', path: Screen.Recipes }),
  tab(MenuEnum.ACTION_BUTTON, 'IconWandSpecialFeature', 'GENERAL.SPECIAL_FEATURE', { path: 'CookingProbeStandAlone' }),
  tab(Screen.StandaloneProbeHistory, 'IconsCommonScheduled', 'NOTIFICATIONS.ALL_NOTIFICATIONS_TITLE', {
    testID: 'StandaloneProbeHistoryBtn',
    ...offInDemo(facts),
  }),
  moreTab(facts, { label: 'WC.DASHBOARD_MENU.MORE' }),
];

const ProbeApplianceMenu: ApplianceMenu<{ hasOthers: boolean }> = {
  // The list is only worth an entry from the second probe on: with one id, 1 > 1 is false.
  select: (state) => ({ hasOthers: getProbeIds(state).length > 1 }),
  tabs: getSpTabNavigatorData,
  more(facts) {
    const { notifications, maintenance, settings, support } = commonEntries(facts);
    // Without other probes this is `false`, not an entry, and it still takes the first place in
    // the group below.
    const all = facts.hasOthers && entry('ProbeList', 'IconAccessorieProbe', 'PROBE.LIST.TITLE');
    return [[all, notifications, maintenance, settings, support]];
  },
};

export const menus = { SP: ProbeApplianceMenu };
