/*
 * Combines the two primitive font families with fixed sizes and line heights into the text styles
 * of the design system.
 */
import type { PrimitiveTokens } from './createPrimitiveTokens';
import { prefixed } from './prefixed';

/** The style that each text variant takes, keyed by the variant's name. */
export function semanticFonts({ primitiveTokens }: { primitiveTokens: Pick<PrimitiveTokens, 'fonts'> }) {
  const { kuv_pri_font_family_regular: regular, kuv_pri_font_family_bold: bold } = primitiveTokens.fonts;
  // The numbers are the font size and then the line height, so font(bold, 14, 20) is 14 high on
  // lines of 20.
  const font = (fontFamily: string, fontSize: number, lineHeight: number) => ({ fontFamily, fontSize, lineHeight });

  // Some variants have equal values, such as body_lg_bold and title_xs with 18 on 24. They're
  // separate entries, so changing one leaves the other as it was.
  return prefixed('kuv_sem_font_', {
    body_xs_regular: font(regular, 12, 16),
    body_xs_bold: font(bold, 12, 16),
    body_sm_regular: font(regular, 14, 20),
    body_sm_bold: font(bold, 14, 20),
    body_md_regular: font(regular, 16, 24),
    body_md_bold: font(bold, 16, 24),
    body_lg_regular: font(regular, 18, 24),
    body_lg_bold: font(bold, 18, 24),
    body_xl_bold: font(bold, 24, 32),
    title_xs: font(bold, 18, 24),
    title_sm: font(bold, 20, 28),
    title_md: font(bold, 24, 32),
    title_lg: font(bold, 28, 36),
    heading_md: font(bold, 16, 24),
    button_default: font(bold, 16, 24),
    button_linkButton: font(bold, 14, 20),
  });
}
