/*
 * Builds the entries of the dashboard's action wheel. One function returns the full set, the other
 * a reduced set for appliances of which only the contents are known. Both share the drink and food
 * locator entries and add their own ids. Nothing is filtered here: availableFor is only data, and
 * titles are text keys.
 */
import { MixpanelWowFeatures } from '@/app/frame/analytics/model/vocabulary';
import type { ApplianceConnectionState } from '@/appliances/model/Appliance';
import { Brand } from '@/appliances/model/Brand';
import { RefrigeratorSeriesVersion as version, REFSeries } from '@/appliances/model/series';
import { SmartDrink, Webcam } from '@/generated/icons/signs';
import type { ActionWheelItem } from '../../frame/model/ActionWheelItem';
import { getSmartDrinkAssistantName } from './model/getSmartDrinkAssistantName';
import { MenuWheelItems, RefrigeratorPath } from './model/menuPaths';

/**
 * Both variants have this signature, so they can be swapped for each other.
 */
type Wheel = (hasTimers: boolean, category?: ApplianceConnectionState, brand?: Brand) => ActionWheelItem[];

/**
 * With timers running the entry leads to SMART_DRINK, otherwise to SMART_DRINK_TYPE. The title
 * depends on the brand.
 */
const drink = (hasTimers: boolean, brand?: Brand) => ({
  title: getSmartDrinkAssistantName(brand),
  navigation: hasTimers ? RefrigeratorPath.SMART_DRINK : RefrigeratorPath.SMART_DRINK_TYPE,
  param: { wowFeature: MixpanelWowFeatures.SMART_DRINK_ASSISTANT },
  svg: SmartDrink,
  disabled: false,
});

/**
 * The analytics parameter isn't part of the shared entry; only the full wheel adds it.
 */
const foodLocator = {
  title: 'REF.FOOD_LOCATOR.TITLE',
  navigation: RefrigeratorPath.FOOD_LOCATOR,
  svg: 'icon.common.search',
  disabled: false,
} as const;

const { quantelo, mordan, pelva, soltra, feldarin, tresk, pimbrook, telvoza } = Brand;

/**
 * The ids and availableFor follow the spread, so they belong to this wheel alone. availableFor
 * mixes brands, a series and series versions in one list. Only the webcam depends on the
 * connection: 'DISCONNECTED' disables it, while an undefined category leaves it enabled.
 */
export const menuWheelElements: Wheel = (hasTimers, category, brand) => [
  {
    ...drink(hasTimers, brand),
    id: MenuWheelItems.SMART_DRINK,
    availableFor: [quantelo, mordan, pelva, soltra, feldarin, tresk, pimbrook, telvoza],
  },
  {
    id: MenuWheelItems.WEBCAM,
    title: 'REF.DASHBOARD_MENU.WEBCAM',
    navigation: RefrigeratorPath.INSIDE_VIEW,
    svg: Webcam,
    disabled: category === 'DISCONNECTED',
    availableFor: [version.multidoorBrik90kivra9],
  },
  {
    ...foodLocator,
    id: MenuWheelItems.FOOD_LOCATOR,
    param: { wowFeature: MixpanelWowFeatures.FOOD_LOCATOR },
    availableFor: [
      quantelo,
      mordan,
      pelva,
      telvoza,
      pimbrook,
      REFSeries.VELMORA,
      version.multidoorBrik83Kivra7,
      version.multidoorBrik83Kivra5,
      version.multidoorBrik83Kivra1,
      version.multidoorfd,
      version.multidoor3d,
      version.tirrovaneUpright,
      version.multidoorBrik90kivra9,
      version.multidoorqv90,
      version.multidoorqv90b,
      version.sd60Kivra1,
      version.multidoorfd83,
      version.upright306Kivra1,
      version.multidoorBrik90kivra7Iw,
      version.brik90Kivra10Iw,
    ],
  },
];

/**
 * The connection is ignored, as neither entry needs the appliance to be reachable. The ids differ
 * from those of the full wheel.
 */
export const menuWheelElementsContentsOnly: Wheel = (hasTimers, _category, brand) => [
  { ...drink(hasTimers, brand), id: 'only_smart_drink', availableFor: [] },
  { ...foodLocator, id: 'only_food_locator', availableFor: [] },
];
