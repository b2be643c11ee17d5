/*
 * Builds the entries of the action wheel with one small factory and groups them by kind of
 * appliance. An entry is one shared object, so the groups and `starts` can hold the same
 * reference. `withoutStarts` relies on this: it compares by identity, and a copy with equal fields
 * would not be filtered out.
 */
import { MixpanelWowFeatures as Wow } from '@/app/frame/analytics/model/vocabulary';
import { Camera } from '@/generated/icons/signs';
import type { ActionWheelItem } from '../../frame/model/ActionWheelItem';
import type { MenuIcon } from '../../frame/model/MenuIcon';

/**
 * `param` is undefined without a `wowFeature`, as for `snapAndWash`, so those entries navigate
 * without a parameter.
 */
const feature = (
  navigation: ActionWheelItem['navigation'],
  svg: MenuIcon,
  title: string,
  wowFeature?: string,
): ActionWheelItem => ({
  navigation,
  svg,
  title,
  param: wowFeature ? { wowFeature } : undefined,
});

const snapAndWash = feature('SnapAndWash', Camera, 'LAUNDRY_MENU.SNAP_AND_WASH');
const snapAndDry = feature('SnapAndDry', Camera, 'LAUNDRY_MENU.SNAP_AND_DRY');
const guidedWashing = feature(
  'GuidedWashing',
  'IconWandSpecialFeature',
  'LAUNDRY_MENU.GUIDED_WASHING',
  Wow.GUIDED_WASHING,
);
/**
 * Opens the same screen with the same `param` as guided washing, since that screen tells drying by
 * the appliance's type. The spread makes a new object, which therefore needs its own place in
 * `starts`.
 */
const guidedDrying = { ...guidedWashing, title: 'LAUNDRY_MENU.GUIDED_DRYING' };
const starCycle = feature('JollyCycleList', 'icon.cross.diamond', 'LAUNDRY_MENU.STAR_CYCLE', Wow.STAR_CYCLE);
const wardrobe = feature('Wardrobe', 'icon.wash.cabinet', 'LAUNDRY_MENU.WARDROBE', Wow.VIRTUAL_WARDROBE);
const labelScan = feature('GarmentLabelScan', 'IconInventory', 'LAUNDRY_MENU.LABEL_SCAN', Wow.SCAN_TO_CARE);
const dishPlacer = feature('CrockerySelection', 'IconApplianceDW', 'LAUNDRY_MENU.DISH_PLACER');

const starts: readonly ActionWheelItem[] = [snapAndWash, snapAndDry, guidedWashing, guidedDrying, starCycle];

/** Without those that end in a program to start. */
export const withoutStarts = (features: readonly ActionWheelItem[]) => features.filter((one) => !starts.includes(one));

/** The special features of washers, dryers and dishwashers, for the dashboard's action wheel. */
export const specialFeatures = {
  washing: [wardrobe, snapAndWash, guidedWashing, starCycle, labelScan],
  drying: [wardrobe, snapAndDry, guidedDrying, labelScan],
  dishes: [snapAndWash, guidedWashing, dishPlacer],
};
