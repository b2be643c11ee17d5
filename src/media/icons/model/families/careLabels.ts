import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** The symbols of a garment's care label. */
export const careLabels = iconFamily(
  { size: 24, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    LabelWash: 'tabler:wash',
    LabelWash30: 'tabler:wash-temperature-1',
    LabelWash40: 'tabler:wash-temperature-2',
    LabelWash60: 'tabler:wash-temperature-4',
    LabelWash95: 'tabler:wash-temperature-6',
    LabelWashMild: 'tabler:wash-press',
    LabelWashGentle: 'tabler:wash-gentle',
    LabelHandWash: 'tabler:wash-hand',
    LabelNoWash: 'tabler:wash-off',
    LabelBleach: 'tabler:bleach',
    LabelOxygenBleach: 'tabler:bleach-no-chlorine',
    LabelNoBleach: 'tabler:bleach-off',
    LabelTumble: 'tabler:wash-tumble-dry',
    LabelTumbleLow: 'tabler:wash-dry-1',
    LabelTumbleNormal: 'tabler:wash-dry-2',
    LabelNoTumble: 'tabler:wash-tumble-off',
    LabelLineDry: 'tabler:wash-dry-hang',
    LabelDryFlat: 'tabler:wash-dry-flat',
    LabelIron: 'tabler:ironing',
    LabelIronLow: 'tabler:ironing-1',
    LabelIronMedium: 'tabler:ironing-2',
    LabelIronHigh: 'tabler:ironing-3',
    LabelNoIron: 'tabler:ironing-off',
    LabelCleaning: 'tabler:wash-dryclean',
    LabelDryClean: 'tabler:wash-dry-p',
    LabelWetClean: 'tabler:wash-dry-w',
    LabelNoDryClean: 'tabler:wash-dryclean-off',
  },
);
