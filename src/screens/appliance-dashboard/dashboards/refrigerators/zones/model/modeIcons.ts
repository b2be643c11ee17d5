/*
 * Maps mode names to icons, with several names sharing one icon. The lookup always ends in an
 * icon, so callers needn't handle a missing one.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import {
  Cheese,
  ModeDrink,
  ModeEco,
  ModeFish,
  ModeFruit,
  ModeHoliday,
  ModeNone,
  ModeSoftFreeze,
  ModeTea,
  MilkAndEggs,
  QuickCoolV2,
  Vegetables,
} from '@/generated/icons/refrigerator';

/**
 * Each entry has its icon first and then the modes that use it. A mode should occur once, as the
 * first entry found wins.
 */
const icons: readonly (readonly [AnyIcon, ...modes: string[]])[] = [
  ['icon.cool.quick-cool', 'SUPER_COOL', 'QUICK_COOL', 'CHILLER'],
  ['icon.cool.super-freezing-cool', 'SUPER_FREEZE', 'SUPER_FREEZE_UZ', 'SUPER_FREEZE_LZ'],
  ['icon.cool.shock-freezing-cool', 'SHOCK_FREEZE', 'DEEP_FREEZE'],
  ['icon.cool.auto-set', 'AUTO_SET', 'SMART_MODE'],
  ['icon.cool.zero-fresh', 'ZERO_FRESH', 'KEEP_FRESH'],
  ['icon.cool.freezer', 'FREEZER_UZ', 'FREEZER_LZ'],
  ['icon.cool.fridge', 'FRIDGE_UZ'],
  [ModeSoftFreeze, 'SOFT_FREEZE', 'SOFT_FROZEN'],
  [ModeEco, 'ECO', 'ECO_MODE'],
  [ModeHoliday, 'HOLIDAY'],
  [ModeDrink, 'COOL_DRINK', 'COLD_DRINKS'],
  [ModeTea, 'TEA'],
  [ModeFish, 'SEA_FOOD', 'FISH_AND_MEAT'],
  [ModeFruit, 'FRUIT_AND_VEG', 'FRUITS'],
  [Vegetables, 'VEGETABLES'],
  [Cheese, 'CHEESE'],
  [MilkAndEggs, 'MILK_AND_EGGS'],
];

export function modeIconOf(mode = 'NO_MODE_SELECTED', isUpright = false): AnyIcon {
  // Checked before the table, which has a different icon for the same mode.
  if (isUpright && mode === 'QUICK_COOL') return QuickCoolV2;
  // Unknown modes, and the default for an undefined one, end at `ModeNone`.
  return icons.find(([, ...modes]) => modes.includes(mode))?.[0] ?? ModeNone;
}
