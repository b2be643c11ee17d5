/*
 * Chooses a color by gender. An unknown gender is treated like male, and isDull has no effect for
 * female.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Gender } from '@/services/model/records/Pet';

export function getGenderColor(gender: Gender | undefined, isDull = false) {
  if (gender === Gender.FEMALE) return colors.cupid;
  return isDull ? colors.dullPictonBlue : colors.pictonBlue;
}
