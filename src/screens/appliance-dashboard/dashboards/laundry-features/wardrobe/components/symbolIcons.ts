import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import * as icons from '@/generated/icons/careLabels';
import type { CareSymbol, SymbolGroup } from '../model/careSymbols';

/** The icon of a group is the symbol without a value. */
export const symbolIcons: Record<CareSymbol | SymbolGroup, AnyIcon> = {
  WASHING: icons.LabelWash,
  WASH_30: icons.LabelWash30,
  WASH_40: icons.LabelWash40,
  WASH_60: icons.LabelWash60,
  WASH_95: icons.LabelWash95,
  WASH_40_MILD: icons.LabelWashMild,
  WASH_30_GENTLE: icons.LabelWashGentle,
  HAND_WASH: icons.LabelHandWash,
  NO_WASH: icons.LabelNoWash,
  BLEACHING: icons.LabelBleach,
  BLEACH: icons.LabelBleach,
  OXYGEN_BLEACH: icons.LabelOxygenBleach,
  NO_BLEACH: icons.LabelNoBleach,
  DRYING: icons.LabelTumble,
  TUMBLE_NORMAL: icons.LabelTumbleNormal,
  TUMBLE_LOW: icons.LabelTumbleLow,
  NO_TUMBLE: icons.LabelNoTumble,
  LINE_DRY: icons.LabelLineDry,
  DRY_FLAT: icons.LabelDryFlat,
  IRONING: icons.LabelIron,
  IRON_LOW: icons.LabelIronLow,
  IRON_MEDIUM: icons.LabelIronMedium,
  IRON_HIGH: icons.LabelIronHigh,
  NO_IRON: icons.LabelNoIron,
  CLEANING: icons.LabelCleaning,
  DRY_CLEAN: icons.LabelDryClean,
  WET_CLEAN: icons.LabelWetClean,
  NO_DRY_CLEAN: icons.LabelNoDryClean,
};
