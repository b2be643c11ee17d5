import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** The helpers of the home screen. */
export const widgets = iconFamily(
  { size: 28, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    WidgetDrinkAssistant: 'local_bar',
    WidgetStains: 'laundry',
    WidgetVirtualLibra: 'tabler:scale',
    WidgetVirtualScale: 'weight',
    WidgetScanToCare: 'tabler:wash-temperature-2',
    WidgetFoodLocator: 'kitchen',
    WidgetSmartStorage: 'grocery',
    WidgetWalletReceipt: 'receipt_long',
    WidgetWaterTracking: 'water_medium',
    WidgetPets: 'pets',
  },
);
