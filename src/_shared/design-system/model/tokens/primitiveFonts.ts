/*
 * Puts the font families under the keys that semanticFonts reads.
 */
import { families } from '../families';
import { prefixed } from './prefixed';

export const primitiveFonts = prefixed('kuv_pri_font_', {
  family_regular: families.regular,
  family_bold: families.bold,
});
