/*
 * Maps each text type to its font, size and colour for TypedText. Three helpers build on each
 * other, from regular to bold to uppercase, and nearly all entries come from them. TypedText lays
 * the chosen entry over DEFAULT, so a property missing here is taken from DEFAULT. The helpers set
 * no line height: TypedText derives it from the final size, so a caller's `fontSize` of 20 gives
 * 28.
 */
import type { TextStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, globalStyle, sizes } from '@/_shared/design-system/model/legacyTheme';
import type { TextType } from './TextTypes';

const text = (fontSize: number) => ({ fontFamily: families.regular, fontSize, color: colors.mineShaft });
/**
 * The family has to follow the spread, or the regular one would win.
 */
const bold = (fontSize: number) => ({ ...text(fontSize), fontFamily: families.bold });
/**
 * `as const` is needed because a plain `string` does not fit `textTransform`.
 */
const uppercase = (fontSize: number) => ({ ...bold(fontSize), textTransform: 'uppercase' as const });

/** Line heights follow the sizes, which callers may change. */
export const textTypeStyles: Readonly<Record<TextType, TextStyle>> = {
  EXTRA_HUGE_TITLE_BOLD: bold(sizes.extraHuge),
  HUGE_TITLE_BOLD: bold(sizes.huge),
  BIG_TITLE: text(sizes.large),
  BIG_TITLE_BOLD: bold(sizes.large),
  TITLE: bold(sizes.cardTitle),
  TITLE_BOLD: bold(sizes.cardTitle),
  TITLE_REGULAR: text(sizes.cardTitle),
  HEADER: bold(sizes.cardTitle),
  MID_TITLE: text(sizes.medium),
  MID_TITLE_BOLD: bold(sizes.medium),
  SUBTITLE: bold(sizes.littleMedium),
  SUB_TITLE: bold(sizes.littleMedium),
  SUBTITLE_REGULAR: text(sizes.littleMedium),
  DEFAULT: text(sizes.littleMedium),
  MEDIUM_LABEL: text(sizes.littleMedium),
  LABEL: text(sizes.smallish),
  DESCRIPTION: text(sizes.smallish),
  DESCRIPTION_DEFAULT: text(sizes.smallish),
  DESCRIPTION_BOLD: bold(sizes.smallish),
  UPPERCASE_DESCRIPTION_BOLD: uppercase(sizes.smallish),
  BUTTON: { ...globalStyle.buttonText, color: colors.mineShaft },
  BUTTON_BOLD_UPPERCASE: uppercase(sizes.smallish),
  SMALL_LABEL: text(sizes.small),
  SMALL_LABEL_REGULAR: text(sizes.small),
  SMALL_LABEL_BOLD: bold(sizes.small),
  EXTRA_SMALL: text(sizes.extraSmall),
  EXTRA_SMALL_TITLE: bold(sizes.extraSmall),
  UPPERCASE_EXTRA_SMALL_TITLE: uppercase(sizes.extraSmall),
};
