import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** What is cleaned, emptied and checked in an appliance. */
export const care = iconFamily(
  { size: 24, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    CareAir: 'air',
    CareBrush: 'cleaning_services',
    CareCheckUp: 'stethoscope',
    CareDrawer: 'inbox',
    CareDrum: 'local_laundry_service',
    CareFilter: 'filter_alt',
    CareFrost: 'ac_unit',
    CareSparkles: 'tabler:sparkles',
    CareTabs: 'tabler:box',
    CareWater: 'water_drop',
  },
);
