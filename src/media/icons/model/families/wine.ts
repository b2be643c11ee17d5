/*
 * Defines the wine cellar icons. Only the size of 40 is shared, so sizing, viewBox and paint have
 * to be stated in each row that needs them. Waiting is drawn from three discs of radius 6 centred
 * at 6, 27 and 48: the last ends at 54, the full width, and the gaps between them are 9.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily } from '../iconRows.ts';
import { ring } from '../shapes.ts';

/**
 * Used by the rows from HalfStar to VWCGrape. BottlesInWC and RemoveBottle take the same source
 * but have darker colours of their own.
 */
const blue = { from: 'color', or: colors.veniceBlu } as const;

/** Wine cellars, real and virtual. */
export const wine = iconFamily(
  { size: 40 },
  {
    BottlesInWC: { motif: 'bottlesRack', sizing: 'square', paint: { from: 'color', or: colors.mineShaft } },
    RemoveBottle: {
      motif: 'bottleMinus',
      size: [48, 49],
      viewBox: '0 0 20 21',
      sizing: 'onePointHigher',
      paint: { from: 'color', or: colors.solidBlack },
    },
    HalfStar: { motif: 'star_half', size: 58, viewBox: true, paint: blue },
    Bottles: { motif: 'bottles', sizing: 'square', viewBox: true, paint: blue },
    Chalices: { motif: 'glasses', sizing: 'square', viewBox: true, paint: blue },
    VWCBottle: { motif: 'virtualBottle', sizing: 'square', viewBox: true, paint: blue },
    WineCountries: { motif: 'tabler:world', sizing: 'square', viewBox: true, paint: blue },
    WineBubbles: { motif: 'bubble_chart', sizing: 'square', viewBox: true, paint: blue },
    WineRows: { motif: 'format_list_bulleted', sizing: 'square', viewBox: true, paint: blue },
    VWCGrape: { motif: 'tabler:grape', sizing: 'square', viewBox: true, paint: blue },
    Waiting: {
      size: [54, 12],
      takes: [],
      layers: [area(colors.silverChalice, ring(6, 6, 6)), area(colors.veniceBlu, ring(27, 6, 6), ring(48, 6, 6))],
    },
  },
);
