/*
 * Looks up which configuration section governs a screen's route and tells whether that section
 * disables it. The route constants below serve as keys of the lookup table, and `getDisabledPath`
 * reads that table. The configuration itself comes in through the caller's `search` function.
 */
import { Brand } from '@/appliances/model/Brand';
import { members } from '@/appliances/model/phases/members';
import type { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';

/** The routes of a refrigerator's tabs. */
export const MenuItems = {
  APPLIANCE: 'ApplianceDashboard',
  INVENTORY: 'SmartInventory',
  SMART_STORAGE: 'SmartStorage',
  RECIPES: 'RefrigeratorGroupedRecipes',
  HELP: 'Help',
  MORE: 'MORE',
  SHOPPING_LIST: 'ShoppingList',
} as const;

export const MenuWheelItems = {
  SMART_DRINK: 'smart_drink',
  WEBCAM: 'webcam',
  FOOD_LOCATOR: 'food_locator',
  PROACTIVE_TEMPERATURE: 'proactive_temperature',
  PERSONAL_TEMPERATURE: 'personal_temperature',
} as const;

export const RefrigeratorPath = {
  SHOPPING_LIST: 'ShoppingListWithoutMenu',
  INSPIRE_ME: 'InspireMe',
  HINTS_TIPS: 'HintTipsShared',
  MY_PERSONAL_TEMP: 'MyPersonalTemperature',
  PROACTIVE: 'ProactiveTemperatureSection',
  HABITS: 'ProfileHabitRefrigerator',
  SMART_DRINK: 'SmartDrinkTimers',
  SMART_DRINK_TYPE: 'SmartDrinkType',
  FOOD_LOCATOR: 'FoodLocatorRefrigerator',
  INSIDE_VIEW: 'Webcam',
  SMART_CHECK_UP: 'SmartCheckUp',
  STATISTICS: 'RefStatistics',
} as const;

export const UprightUnavailableFridgeFeatures = members('ASSISTED_RECIPES', 'ADVANCED_DRINK_ASSISTANT');

/**
 * Several routes can share one section: HABITS follows the switch for PROACTIVE, and both drink
 * routes follow SMART_DRINK_ASSISTANT. A route that isn't listed here can't be disabled.
 */
const sections = new Map<string, SECTION_ENUM>([
  [RefrigeratorPath.SHOPPING_LIST, 'SHOPPING_LIST'],
  [MenuItems.SHOPPING_LIST, 'SHOPPING_LIST'],
  [RefrigeratorPath.HINTS_TIPS, 'HINTS'],
  [RefrigeratorPath.INSPIRE_ME, 'INSPIRE_ME'],
  [RefrigeratorPath.MY_PERSONAL_TEMP, 'MY_PROFILE_TEMPERATURE'],
  [RefrigeratorPath.PROACTIVE, 'PROACTIVE_TEMPERATURE'],
  [RefrigeratorPath.HABITS, 'PROACTIVE_TEMPERATURE'],
  [MenuItems.INVENTORY, 'MY_INVENTORY'],
  [MenuItems.RECIPES, 'ASSISTED_RECIPES'],
  [RefrigeratorPath.SMART_DRINK, 'SMART_DRINK_ASSISTANT'],
  [RefrigeratorPath.SMART_DRINK_TYPE, 'SMART_DRINK_ASSISTANT'],
  [RefrigeratorPath.FOOD_LOCATOR, 'FOOD_LOCATOR'],
  [RefrigeratorPath.INSIDE_VIEW, 'INSIDE_VIEW'],
  [RefrigeratorPath.SMART_CHECK_UP, 'SMART_CHECK_UP'],
  [RefrigeratorPath.STATISTICS, 'DOOR_OPENING_STATISTICS'],
]);

/** Whether the configuration disables an entry: for these sections `true` means disabled. */
export function getDisabledPath(
  path: string,
  search: (section: SECTION_ENUM) => boolean | null | undefined,
  brand?: Brand,
) {
  const section = sections.get(path);
  // For a path without a section, such as 'Help', `search` isn't called at all.
  if (!section) return false;
  // For this brand a second section can disable the drink screens: if ADVANCED_DRINK_ASSISTANT is
  // true, the result is true even when SMART_DRINK_ASSISTANT is false.
  const isAdvancedOff =
    section === 'SMART_DRINK_ASSISTANT' && brand === Brand.tresk && search('ADVANCED_DRINK_ASSISTANT');
  // A null or undefined answer becomes false, so the entry stays enabled.
  return !!(isAdvancedOff || search(section));
}
