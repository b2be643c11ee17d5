/*
 * Colours for header icons, and a text style that capitalizes the first letter of each word.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyTheme';

export const headerIconStyles = StyleSheet.create({
  closeIcon: { color: colors.mineShaft },
  whiteIcon: { color: colors.solidWhite },
  iconBlack: { color: colors.solidBlack },
  forceCapitalize: { textTransform: 'capitalize' },
});
