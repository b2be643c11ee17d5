import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** What a cycle has saved, and the sections of a statistics page. */
export const statistics = iconFamily(
  { size: 48, viewBox: true, paint: { from: 'fill', or: colors.lightGreen } },
  {
    EnergyConsumptionLow: 'energy_savings_leaf',
    TimeEfficiencyIcon: 'timer',
    WaterEfficiencyIcon: 'water_drop',
    DetergentEfficiencyIcon: 'household_supplies',
    BarChartIcon: { motif: 'bar_chart', size: 24, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
    PiggyBank: { motif: 'savings', size: 40, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  },
);
