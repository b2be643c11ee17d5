/*
 * Holds the colours for reached and missed goals and for the levels of average intake.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { AverageIntakeLevel } from './statistics';

/** A day on which the goal was missed is the same blue at 30%. */
export const goalColors = { achieved: colors.veniceBlu, missed: `${colors.veniceBlu}4D` };

/**
 * `Record` makes the compiler demand a pair for every level, so a new level can't be left without
 * colours.
 */
export const averageIntakeChartColor: Record<AverageIntakeLevel, { primary: string; secondary: string }> = {
  LOW: { primary: colors.orangeYellow, secondary: colors.lightOrangeYellow },
  MEDIUM: { primary: colors.veniceBlu, secondary: colors.bluLight },
  HIGH: { primary: '#1E7145', secondary: '#C4E5CC' },
};

/**
 * Keyed by the same levels as the chart colours, so add a new level to both.
 */
export const averageIntakeDescriptionBackgroundColor: Record<AverageIntakeLevel, string> = {
  LOW: colors.lightYellow,
  MEDIUM: '#DDEFFA',
  HIGH: '#E0F2E4',
};
