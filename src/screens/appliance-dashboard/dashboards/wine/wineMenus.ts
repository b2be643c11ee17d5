/*
 * Describes the tabs and the "more" menu of the wine cellar's dashboard, and exports them under
 * the key WC. Both are functions of the facts about the appliance, so their entries can depend on
 * the active cellar. Shared helpers turn the screen names, icons and text keys into menu data.
 */
import { Screen } from '@/app/core/Screen';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry, sectionsOf } from '../../menus/model/commonEntries';
import { isVirtualCellar } from './model/cellarKinds';
import { applianceTab, moreTab, tab, wheelTab } from '../../menus/model/commonTabs';

/**
 * The wheel opens AddBottle without parameters, whereas the "more" menu opens the same screen with
 * isByHand set.
 */
export const getWcTabNavigatorData = (facts: MenuFacts) => [
  applianceTab('IconApplianceWC', 'WC.DASHBOARD_MENU.WINE_LIST'),
  tab(Screen.Blog, 'IconCommonDiscover', 'WC.DASHBOARD_MENU.EXPLORE'),
  wheelTab('IconWcSpecialFeature', [
    { navigation: 'MyTaste', svg: 'icon.common.favorite-outline', title: 'WINE_MENU.MY_TASTE' },
    { navigation: Screen.AddBottle, svg: 'icon.cool.add', title: 'WINE_MENU.ADD_BOTTLE' },
    { navigation: 'InspireMe', svg: 'icon.cool.inspire-me', title: 'WINE_MENU.INSPIRE_ME' },
  ]),
  tab(Screen.EStore, 'IconWcShopping', 'WC.DASHBOARD_MENU.E_STORE', { testID: 'EStoreBtn' }),
  moreTab(facts, { label: 'WC.DASHBOARD_MENU.MORE' }),
];

const WineCellarMenu: ApplianceMenu = {
  tabs: getWcTabNavigatorData,
  // Spreading a falsy value adds nothing, so the maintenance key is absent for other cellars and
  // sectionsOf is told nothing about it. The appliance may be undefined, in which case the history
  // gets an undefined brand.
  more: (facts) =>
    sectionsOf('Cool', facts, {
      // A list without an appliance.
      ...(isVirtualCellar(facts.appliance) && { maintenance: false }),
      manuallyAddBottle: entry(Screen.AddBottle, 'icon.cool.add', 'WINE_MENU.ADD_BY_HAND', {
        params: { isByHand: true },
        ctaType: MixpanelCtaTypes.ADD_WINE,
      }),
      history: entry('WineHistoryList', 'icon.cross.time', 'WINE_MENU.HISTORY', {
        params: { brand: facts.appliance?.brand },
      }),
      wineProfile: entry('WineProfile', 'IconCommonPerson', 'WINE_MENU.PROFILE'),
      exportWineList: entry('ExportWineList', 'icon.common.arrow-outward-right', 'WINE_MENU.EXPORT'),
      restoreWineList: entry('RestoreWineList', 'IconsReset', 'WINE_MENU.RESTORE'),
      inspireMe: entry('InspireMe', 'icon.cool.inspire-me', 'WINE_MENU.INSPIRE_ME'),
    }),
};

export const menus = { WC: WineCellarMenu };
