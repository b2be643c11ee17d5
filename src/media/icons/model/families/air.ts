import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** What floats in the air, and how people take it. */
export const air = iconFamily(
  { size: 24, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    CoarseDust: 'grain',
    FineDust: 'blur_on',
    PollenBirch: 'park',
    PollenGrass: 'grass',
    PollenOlive: 'eco',
    PollenRagweed: 'psychiatry',
    PokerFace: 'sentiment_neutral',
    SadFace: 'sentiment_dissatisfied',
  },
);
