import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** What goes into a washing machine or a dishwasher. */
export const loads = iconFamily(
  { size: 24, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    LoadCotton: 'tabler:shirt',
    LoadMixed: 'tabler:basket',
    LoadSynthetic: 'tabler:jacket',
    LoadShirts: 'tabler:tie',
    LoadSport: 'tabler:shirt-sport',
    LoadDelicate: 'tabler:feather',
    LoadWool: 'tabler:needle-thread',
    LoadPlates: 'tabler:tools-kitchen-2',
    LoadGlass: 'tabler:glass',
    LoadPots: 'stockpot',
    LoadPlastic: 'tabler:box',
  },
);
