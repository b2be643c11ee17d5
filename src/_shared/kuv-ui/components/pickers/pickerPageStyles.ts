import { StyleSheet } from 'react-native';
import { colors, shadows, sizes } from '@/_shared/design-system/model/legacyTheme';

/** The look of a page whose tabs hold wheels. */
export const pickerPageStyles = StyleSheet.create({
  tabBar: { margin: 0, borderWidth: 0, backgroundColor: colors.solidWhite, ...shadows.medium },
  tabBarPampas: { borderWidth: 0, backgroundColor: colors.pampas },
  tabBarText: { fontSize: sizes.smallish, textAlign: 'center', textTransform: 'uppercase' },
  buttonSelected: { flexGrow: 1, borderBottomWidth: 4, borderBottomColor: colors.veniceBlu },
  textSelected: { color: colors.veniceBlu },
  indicatorStyle: { height: 4, backgroundColor: colors.veniceBlu },
  pickerContainer: { flexGrow: 2, height: 300 },
  slotMachine: { marginHorizontal: 44 },
  maxWidth: { width: '100%' },
});
