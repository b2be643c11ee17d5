/*
 * Builds the style sheet of a card with a slider, where two shared pieces keep the repeated looks
 * alike: bold white text, and the text of the closed card.
 */
import { StyleSheet } from 'react-native';
import { colors, families, shadows } from '@/_shared/design-system/model/legacyTheme';

/**
 * Returns a plain object, so that a style can spread it and add more, as minMaxText does with its
 * line height.
 */
const bold = (fontSize: number) => ({ fontFamily: families.bold, fontSize, color: colors.solidWhite });
/**
 * Leaves out the font family, the only thing in which the closed title and number differ.
 */
const closedText = { fontSize: 20, height: 24, color: colors.mineShaft };

/** The look of a coloured card that opens to show a slider. */
export const sliderCardStyles = StyleSheet.create({
  container: { borderRadius: 15 },
  headerView: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 15,
    marginHorizontal: 16,
    marginBottom: 12,
  },
  headerTitle: bold(20),
  headerSpec: bold(20),
  descriptionDistance: { margin: 16 },
  textDescription: { fontFamily: families.regular, fontSize: 14, color: colors.solidWhite },
  minMaxView: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 16 },
  minMaxText: { ...bold(14), lineHeight: 20, height: 24 },
  sliderStyle: { marginHorizontal: 32 },
  sliderMargin: { marginTop: -8 },
  closedStyle: { flexDirection: 'row', justifyContent: 'space-between', ...shadows.medium },
  closedTextTitle: { ...closedText, fontFamily: families.regular },
  closedTextNumber: { ...closedText, fontFamily: families.bold },
});
