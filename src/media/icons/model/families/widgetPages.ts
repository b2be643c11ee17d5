/*
 * Lists the icons of the widget pages, mostly as bare motif names that take the shared square size
 * of 24 and the dark colour rule. AdditiveIcon is the composed one: it widens the canvas to 40,
 * sets one paint on the row and places a scoop at (4, 10) with a smaller plus sign above it.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/**
 * Keeps the family's source 'color' and changes only the `or` value. The source must be repeated,
 * because a row's paint replaces the shared rule as a whole.
 */
const grey = { from: 'color', or: '#6E6E6E' } as const;

/** What the pages of the home's widgets show. */
export const widgetPages = iconFamily(
  { size: 24, viewBox: true, sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
  {
    WaterCup: 'local_cafe',
    WaterTumbler: 'water_full',
    WaterBottle: 'water_bottle',
    WaterGoal: 'flag',
    WaterMedal: 'workspace_premium',
    WaterStatistics: 'monitoring',
    ChangeUnit: 'swap_horiz',
    ThreeDots: 'more_vert',
    WeightIcon: { motif: 'weight', paint: grey },
    VirtualLibraPlaceholder: { motif: 'grocery', size: 40, paint: grey },
    ResetArrow: 'replay',
    AdditiveIcon: {
      size: 40,
      paint: { from: 'color', or: colors.veniceBlu },
      layers: [
        { motif: 'scoop', place: [4, 10, 30] },
        { motif: 'add', place: [8, 0, 16] },
      ],
    },
    StainCoffee: 'coffee',
    StainWine: 'wine_bar',
    StainFruit: 'nutrition',
    StainSauce: 'lunch_dining',
    StainChocolate: 'cookie',
    StainOil: 'oil_barrel',
    StainGrass: 'grass',
    StainMud: 'landscape',
    StainBlood: 'bloodtype',
    StainSweat: 'humidity_high',
    StainMakeUp: 'lips',
    StainInk: 'ink_pen',
  },
);
