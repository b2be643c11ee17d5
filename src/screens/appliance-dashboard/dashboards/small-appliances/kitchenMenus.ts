/*
 * Assembles the tabs and the "more" page for each type of small kitchen appliance. `kitchenMenus`
 * maps a type to a menu whose tabs are worked out from the facts when asked for, while the
 * sections of the "more" page come from `ksdaSections` for all types. Blenders, kettles and
 * toasters have their own lists with recipes and programs; the other types have just an appliance
 * tab and a "more" tab.
 */
import { Screen } from '@/app/core/Screen';
import { BlenderSeries } from '@/appliances/model/series';
import type { MenuIcon } from '../../frame/model/MenuIcon';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { commonEntries, sectionsOf, statisticsEntry } from '../../menus/model/commonEntries';
import { applianceTab, asScreen, comingSoonIf, moreTab, programsTab, recipesTab } from '../../menus/model/commonTabs';
import { getCMShoppingLink } from '../../menus/model/shopLinks';
import { visibleCondition } from '../../menus/model/visibleCondition';
import { ksdaApplianceFeatureNotAvaible } from './model/ksdaApplianceFeatureNotAvaible';

const appliance = (icon: MenuIcon) => applianceTab(icon, 'OV.DASHBOARD_MENU.APPLIANCE');
/**
 * Doesn't depend on the facts, so three menus share this one object. A change to it in one of them
 * would show in the others.
 */
const programs = programsTab(Screen.KsdaProgramList);
const more = (facts: MenuFacts) => moreTab(facts, { ...asScreen, label: 'OV.DASHBOARD_MENU.MORE' });

/**
 * The recipes count as coming soon for each series but `KIVRA7`, and also while no appliance is
 * known, as its series is then `undefined`.
 */
export const getBlTabNavigatorData = (facts: MenuFacts) => [
  appliance('IconApplianceBL'),
  recipesTab(Screen.KsdaRecipesScreen, comingSoonIf(facts.appliance?.series !== BlenderSeries.KIVRA7, facts)),
  programs,
  more(facts),
];

/**
 * `name` has to follow the spread, or the name from `more` would replace it.
 */
export const getKtTabNavigatorData = (facts: MenuFacts) => [
  appliance('IconApplianceKT'),
  recipesTab(Screen.KsdaRecipesScreen),
  programs,
  { ...more(facts), name: Screen.More },
];

export const getToasterTabNavigatorData = (facts: MenuFacts) => [
  appliance('IconApplianceTO'),
  recipesTab(Screen.KsdaRecipesScreen),
  programs,
  more(facts),
];

/**
 * Adjusts the common entries to the type. A 'CM' gets a shopping address for the country and
 * language, and other types keep the common one. Maintenance isn't removed where it is
 * unavailable: for a 'BL' the entry carries the function that shows a toast, for a 'KT' it carries
 * `undefined`.
 */
function ksdaSections(facts: MenuFacts) {
  const { shopping, maintenance } = commonEntries(facts);
  const type = facts.appliance?.applianceTypeName;
  // Needs both a reach beyond the contents and a matching type. Otherwise `statistics` is `false`
  // instead of an entry.
  const hasStatistics =
    facts.reach !== 'CONTENTS_ONLY' && visibleCondition(facts.appliance, { applianceType: ['KT', 'TO'] });
  return sectionsOf('Ksda', facts, {
    shopping: type === 'CM' ? { ...shopping, address: getCMShoppingLink(facts.country, facts.language) } : shopping,
    statistics: hasStatistics && statisticsEntry('CommonsStatistics', { showBadgeNew: facts.hasNewStatistics }),
    maintenance: {
      ...maintenance,
      unavailable: ksdaApplianceFeatureNotAvaible(type, maintenance) ? facts.showFeatureNotAvailableToast : undefined,
    },
  });
}

const ksdaMenu = (tabs: ApplianceMenu['tabs']): ApplianceMenu => ({ tabs, more: ksdaSections });
/**
 * The icon is fixed when the menu is defined, but the tabs are still built from the facts on each
 * call.
 */
const withoutPrograms = (icon: MenuIcon) => ksdaMenu((facts) => [appliance(icon), more(facts)]);

export const kitchenMenus = {
  BL: ksdaMenu(getBlTabNavigatorData),
  KT: ksdaMenu(getKtTabNavigatorData),
  TO: ksdaMenu(getToasterTabNavigatorData),
  CH: withoutPrograms('IconApplianceCH'),
  HB: withoutPrograms('icon.cook.handblender'),
  MB: withoutPrograms('IconApplianceMB'),
  AF: withoutPrograms('IconApplianceAF'),
  MAF: withoutPrograms('IconApplianceAF'),
  CM: withoutPrograms('IconApplianceCM'),
};
