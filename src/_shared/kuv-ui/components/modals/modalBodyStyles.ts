import { StyleSheet } from 'react-native';
import { colors, families, sizes } from '@/_shared/design-system/model/legacyTheme';

/** The look of a dialog's body with a picture above it, or an icon beside its title. */
export const modalBodyStyles = StyleSheet.create({
  children: { maxHeight: 500 },
  upperImage: { alignSelf: 'center', width: '100%', height: 120 },
  titleRow: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.alto },
  title: { fontFamily: families.bold, fontSize: sizes.littleMedium, lineHeight: 25, color: colors.mineShaft },
  subtitle: { fontFamily: families.regular, fontSize: sizes.smallish, lineHeight: 20, color: colors.mineShaft },
  icon: { fontSize: sizes.mediumIcon },
  wrapper: { position: 'absolute', justifyContent: 'center', maxHeight: 400 },
  titleWithDrawing: { flexDirection: 'row', justifyContent: 'flex-start' },
});
