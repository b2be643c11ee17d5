/*
 * Builds the tab bars and the "more" lists of two cooking appliances, exported under the keys HO
 * and IH. Both are functions of the facts passed in, so the entries follow the appliance's current
 * situation. The tab builders set the order of the tabs, and sectionsOf supplies the shared part
 * of the "more" list.
 */
import { Screen } from '@/app/core/Screen';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry, sectionsOf, statisticsEntry, walkthroughEntry } from '../../menus/model/commonEntries';
import {
  applianceTab,
  discoverTab,
  moreTab,
  recipesTab,
  startableProgramsTab,
  tab,
} from '../../menus/model/commonTabs';

const APPLIANCE = 'GLOBALS.GENERAL.APPLIANCE';

export const getHoodTabNavigatorData = (facts: MenuFacts) => [
  applianceTab('IconApplianceHOOD', APPLIANCE),
  discoverTab(facts),
  tab(Screen.Support, 'IconCommonSupport', 'HO.DASHBOARD_MENU.SUPPORT'),
  moreTab(facts),
];

const HoodMenu: ApplianceMenu = {
  tabs: getHoodTabNavigatorData,
  more: (facts) => sectionsOf('Cook', facts, { support: false }),
};

const HobMenu: ApplianceMenu = {
  tabs: (facts) => [
    applianceTab('icon.cook.coil', APPLIANCE),
    ...startableProgramsTab(facts, Screen.HobPrograms),
    recipesTab(Screen.Recipes),
    discoverTab(facts),
    moreTab(facts),
  ],
  more(facts) {
    // Every reach except CONTENTS_ONLY counts as connected. Otherwise the power limit entry and
    // the refstatistics override are both false, while the walkthrough stays.
    const isConnected = facts.reach !== 'CONTENTS_ONLY';
    return [
      [
        isConnected && entry('HobsPowerManagment', 'IconPowerSpecialFeature', 'COOKING_MENU.POWER_LIMIT'),
        walkthroughEntry('HOBWalkthrough'),
      ],
      ...sectionsOf('Cook', facts, { refstatistics: isConnected && statisticsEntry('HobsStatistics') }),
    ];
  },
};

export const menus = { HO: HoodMenu, IH: HobMenu };
