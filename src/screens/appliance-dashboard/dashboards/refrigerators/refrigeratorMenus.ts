/*
 * Builds the tabs and the "more" entries of refrigerators and freezers with one factory,
 * `coolMenu`. `select` takes the extra facts from the state, and `tabs` and `more` turn them,
 * together with the general menu facts, into entries. Whether a feature appears is mostly decided
 * by `offers`, which weighs the switched-off sections, the upright build and the brand. The two
 * families differ in their icon, their fourth tab and whether they have profiles.
 */
import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { getIsUpright } from '@/appliances/state/applianceFacts';
import type { TabNavigatorItem } from '../../frame/model/TabNavigatorItem';
import type { MenuIcon } from '../../frame/model/MenuIcon';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { commonEntries, entry, sectionsOf, smartCheckUpEntry, statisticsEntry } from '../../menus/model/commonEntries';
import { applianceTab, asScreen, helpTab, moreTab, recipesTab, tab, wheelTab } from '../../menus/model/commonTabs';
import { drinkTimersSlice } from './drinks/state/drinkTimersSlice';
import { menuWheelElements, menuWheelElementsContentsOnly } from './menuWheelElements';
import { getDisabledPath, MenuItems, RefrigeratorPath, UprightUnavailableFridgeFeatures } from './model/menuPaths';
import { refrigeratorSlice } from './state/refrigeratorSlice';

/**
 * What these menus need beyond the general facts. The result is merged into `Facts`, so its names
 * mustn't clash with those of `MenuFacts`.
 */
const select = (state: AppState) => ({
  isUpright: getIsUpright(state),
  hasTimers: drinkTimersSlice.selectors.hasDrinkTimers(state),
  privacyAgreed: refrigeratorSlice.selectors.getProfileTemperaturePrivacyAgreed(state),
});
type Own = ReturnType<typeof select>;
type Facts = MenuFacts & Own;

/**
 * True if `getDisabledPath` finds no reason against the path. It gets `isOff` as a callback,
 * because it is the one that knows which sections belong to a path.
 */
function offers({ search, isUpright, appliance }: Facts, path: string) {
  // Upright appliances lose the sections that are keys of `UprightUnavailableFridgeFeatures`, even
  // where the section itself isn't switched off.
  const isOff = (section: SECTION_ENUM) =>
    (isUpright && section in UprightUnavailableFridgeFeatures) || search(section);
  return !getDisabledPath(path, isOff, appliance?.brand);
}

/** Opens the privacy terms until they are accepted. */
export const myPersonalTemperatureTemp = (privacyAgreed: boolean) =>
  entry(
    privacyAgreed ? Screen.MyPersonalTemperature : Screen.ProfileTemperaturePrivacy,
    'icon.cross.temperature',
    'REFRIGERATOR_MENU.PERSONAL_TEMPERATURE',
    {
      ctaType: MixpanelCtaTypes.ACCESS_MY_PROFILE,
      withDotUntilPressed: !privacyAgreed,
    },
  );

const proactiveTemperature = entry(
  Screen.REFProactiveTemperatureSection,
  'icon.cool.proactive-temperature',
  'REFRIGERATOR_MENU.PROACTIVE_TEMPERATURE',
  {
    ctaType: MixpanelCtaTypes.ACTIVATE_PROACTIVE_TEMPERATURE,
  },
);

/**
 * `fourth` is a function rather than a tab, since the choice can depend on facts that are known
 * only when the tabs are built.
 */
function coolMenu(
  icon: MenuIcon,
  fourth: (facts: Facts) => TabNavigatorItem,
  hasProfiles: boolean,
): ApplianceMenu<Own> {
  return {
    select,
    tabs(facts) {
      const { appliance, hasTimers, reach } = facts;
      // With a reach of 'CONTENTS_ONLY' the wheel is built from the list of contents; in other
      // cases from the full list.
      const wheelOf = reach === 'CONTENTS_ONLY' ? menuWheelElementsContentsOnly : menuWheelElements;
      const features = wheelOf(hasTimers, appliance?.connectionStatus?.category, appliance?.brand);
      // One tab serves both inventory and shopping list, so either of them is enough to show it.
      const hasStorage = offers(facts, MenuItems.INVENTORY) || offers(facts, MenuItems.SHOPPING_LIST);
      return [
        applianceTab(icon),
        ...(hasStorage ? [tab(MenuItems.SMART_STORAGE, 'icon.cool.inventory', 'REFRIGERATOR_MENU.STORAGE')] : []),
        wheelTab(
          'IconWandSpecialFeature',
          features.filter(({ navigation }) => offers(facts, navigation)),
        ),
        fourth(facts),
        moreTab(facts, asScreen),
      ];
    },
    more(facts) {
      // Fixes the facts, so that the entries below can be checked by path alone.
      const has = (path: string) => offers(facts, path);
      // Stricter than `has`: statistics, personal temperature and proactive temperature are also
      // dropped when the reach is 'CONTENTS_ONLY'.
      const reports = (path: string) => facts.reach !== 'CONTENTS_ONLY' && has(path);
      const shoppingList = entry(RefrigeratorPath.SHOPPING_LIST, 'IconCommonTasks', 'REFRIGERATOR_MENU.SHOPPING_LIST');
      // An entry that isn't offered becomes false instead of being removed, so the lists keep a
      // fixed shape. The checks come first in each `&&` chain, which means that an entry is built
      // only if it is offered.
      return [
        [has(shoppingList.path) && shoppingList],
        ...sectionsOf('Cool', facts, {
          tipsHints: has(RefrigeratorPath.HINTS_TIPS) && {
            ...commonEntries(facts).tipsHints,
            path: RefrigeratorPath.HINTS_TIPS,
          },
          refstatistics: reports(RefrigeratorPath.STATISTICS) && statisticsEntry(RefrigeratorPath.STATISTICS),
          myProfileTemperature:
            hasProfiles && reports(RefrigeratorPath.MY_PERSONAL_TEMP) && myPersonalTemperatureTemp(facts.privacyAgreed),
          proactiveTemperature:
            hasProfiles && !facts.isUpright && reports(RefrigeratorPath.PROACTIVE) && proactiveTemperature,
          smartCheckUp: has(RefrigeratorPath.SMART_CHECK_UP) && smartCheckUpEntry,
          inspireMe:
            has(RefrigeratorPath.INSPIRE_ME) &&
            entry(RefrigeratorPath.INSPIRE_ME, 'icon.cool.inspire-me', 'WINE_MENU.INSPIRE_ME'),
        }),
      ];
    },
    itemsToDisableForDemoMode: [proactiveTemperature.path],
  };
}

const help = ({ hasNewHints }: Facts) => helpTab({ withRedDot: hasNewHints });
/**
 * Keeps the fourth place filled: where recipes aren't offered, help takes it, including its red
 * dot for new hints.
 */
const recipesElseHelp = (facts: Facts) =>
  offers(facts, MenuItems.RECIPES) ? recipesTab(MenuItems.RECIPES) : help(facts);

const RefrigeratorMenu = coolMenu('IconApplianceREF', recipesElseHelp, true);
/**
 * Without profiles, neither the personal nor the proactive temperature is listed for freezers.
 */
const FreezerMenu = coolMenu('icon.cool.fre-appliance', help, false);

export const menus = { REF: RefrigeratorMenu, FRE: FreezerMenu };
