import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';

/** The look of curves with marked points, such as the report on a roast. */
export const curveChartStyles = StyleSheet.create({
  chartContainer: { marginHorizontal: 12 },
  monthText: { fontFamily: families.bold, fontSize: sizes.littleMedium, color: colors.mineShaft },
  tickLabels: { fontFamily: families.bold, fontSize: sizes.small, color: colors.mineShaft },
  polygon: {
    width: 8,
    height: 8,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: colors.pampas,
    backgroundColor: colors.veniceBlu,
  },
  circle: {
    width: 14,
    height: 14,
    borderWidth: 3,
    borderStyle: 'solid',
    borderColor: colors.solidWhite,
    borderRadius: 7,
    backgroundColor: colors.veniceBlu,
  },
});
