/*
 * Builds the tabs and the entries under "more" for each type of laundry appliance, and maps the
 * type codes to them in `menus`. A menu's `select` reads extra facts from the store, which its
 * `tabs` and `more` then find among the general ones. Washers, dryers and dishwashers share one
 * tab builder and differ in icon and special features. A laundry centre has no entries of its own
 * but hands the facts to the washer's or the dryer's menu.
 */
import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { isInTankPass } from '@/appliances/model/tankPass';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ActionWheelItem } from '../../frame/model/ActionWheelItem';
import type { MenuIcon } from '../../frame/model/MenuIcon';
import { programListScreenOf } from '../../frame/model/programListScreenOf';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { entry, sectionsOf, smartCheckUpEntry, statisticsEntry } from '../../menus/model/commonEntries';
import {
  applianceTab,
  discoverTab,
  moreHasDot,
  moreTab,
  programsTab,
  startableProgramsTab,
  wheelTab,
} from '../../menus/model/commonTabs';
import { specialFeatures, withoutStarts } from '../laundry-features/specialFeatures';
import { openTankPass } from './openTankPass';

/**
 * With the reach `CONTENTS_ONLY` the wheel stays, but without the features that start something.
 */
export const getWashTabNavigatorData = (facts: MenuFacts, icon: MenuIcon, features: readonly ActionWheelItem[]) => [
  applianceTab(icon),
  ...startableProgramsTab(
    facts,
    programListScreenOf(facts.appliance?.applianceTypeName, facts.search(SECTION_ENUM.ENABLE_NEW_PROGRAM_LIST)),
    { testID: 'Programs' },
  ),
  wheelTab('IconWandSpecialFeature', facts.reach === 'CONTENTS_ONLY' ? withoutStarts(features) : features),
  discoverTab(facts),
  moreTab(facts),
];

/**
 * With the reach `CONTENTS_ONLY` both values are `false` instead of an entry.
 */
const washSections = (facts: MenuFacts) =>
  sectionsOf('Wash', facts, {
    statistics:
      facts.reach !== 'CONTENTS_ONLY' && statisticsEntry('LaundryStatistics', { showBadgeNew: facts.hasNewStatistics }),
    smartCheckUp: facts.reach !== 'CONTENTS_ONLY' && smartCheckUpEntry,
  });

/**
 * Laundry centres use this too: they need `unit` to choose a menu, and `hasTankPass` because the
 * washer's `more` reads it.
 */
function select(state: AppState) {
  const appliance = appliancesSlice.selectors.getActiveAppliance(state);
  return { unit: unitInSight(appliance), hasTankPass: isInTankPass(appliance) };
}
type Own = ReturnType<typeof select>;

/** Washing machines and washer-dryers. */
const WashApplianceMenu: ApplianceMenu<Own> = {
  select,
  tabs: (facts) => getWashTabNavigatorData(facts, 'IconApplianceWM', specialFeatures.washing),
  // Without the tank pass the first group stays in the list and holds only a falsy item.
  more: (facts) => [
    [
      facts.hasTankPass &&
        entry('TankPass', 'icon.wash.special-detergent', 'LAUNDRY_MENU.TANK_PASS', {
          prompt: () => void facts.dispatch(openTankPass()),
        }),
    ],
    ...washSections(facts),
  ],
};

/** Tumble dryers. */
const PlombApplianceMenu: ApplianceMenu = {
  tabs: (facts) => getWashTabNavigatorData(facts, 'icon.wash.dry', specialFeatures.drying),
  more: washSections,
};

const DishwasherMenu: ApplianceMenu = {
  tabs: (facts) => getWashTabNavigatorData(facts, 'IconApplianceDW', specialFeatures.dishes),
  more: washSections,
};

/**
 * Any unit other than `TD` gets the washer's menu.
 */
const menuOfUnit = (unit: string) => (unit === 'TD' ? PlombApplianceMenu : WashApplianceMenu);

/** The menu for the unit of the laundry centre that is currently shown. */
const LaundryCentreMenu: ApplianceMenu<Own> = {
  select,
  tabs: (facts) => menuOfUnit(facts.unit).tabs(facts),
  more: (facts) => menuOfUnit(facts.unit).more(facts),
};

/**
 * Cabinets have no wheel and no discover tab, and their program list is a fixed screen. The dot on
 * the last tab is the blue one, never the red.
 */
export const getCabTabNavigatorData = (facts: MenuFacts) => [
  applianceTab('IconApplianceNCMenu'),
  programsTab(Screen.CabinetProgramList, { testID: 'Programs' }),
  moreTab(facts, { name: Screen.More, isMoreMenu: false, withRedDot: false, withBlueDot: moreHasDot(facts) }),
];

const CabinetApplianceMenu: ApplianceMenu = {
  tabs: getCabTabNavigatorData,
  more: (facts) => sectionsOf('Wash', facts),
};

export const menus = {
  WM: WashApplianceMenu,
  WD: WashApplianceMenu,
  TD: PlombApplianceMenu,
  DW: DishwasherMenu,
  LC: LaundryCentreMenu,
  NC: CabinetApplianceMenu,
};
