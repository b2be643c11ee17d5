import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** Pets and their care. */
export const pets = iconFamily(
  { size: 28, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    Pet: 'pets',
    PetCheckUp: 'tabler:stethoscope',
    PetCut: { motif: 'scissorsUp', size: 20, viewBox: '0 0 28 28' },
    PetFood: 'tabler:dog-bowl',
    PetHealthLevel: 'medicalCross',
    PetPill: 'tabler:pill',
    PetUser: 'person',
    Syringe: 'tabler:vaccine',
  },
);
