import { StyleSheet } from 'react-native';
import { colors, families, spacing } from '@/_shared/design-system/model/legacyTheme';

/** The look of a drawer with wheels in it. */
export const pickerDrawerStyles = StyleSheet.create({
  drawerSubtitle: { padding: spacing.l, fontFamily: families.regular, color: colors.mineShaft },
  slotMachine: { marginHorizontal: spacing.xxl, marginBottom: spacing.xl },
  confirmButton: { flexGrow: 1, marginStart: 16 },
  backIcon: { color: colors.veniceBlu },
  containerAlertIcon: { backgroundColor: colors.pampas },
  warnIcon: { color: colors.orangeYellow },
  alertMessage: { fontFamily: families.regular, color: colors.mineShaft },
});
