/*
 * Builds the kitchen icon table, mixing rows that borrow a motif with rows drawn from path data,
 * such as the dishwasher baskets and the blender jugs. The drawn rows mostly pair strokes from
 * thick with small filled circles for wheels or knobs. LightsOn50 instead describes its lines and
 * area directly in the row, and joins seven circles from dotOfHalo into a single area. TennisBall
 * is also reused by the table of short names, so a change to it shows there too.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily, lines } from '../iconRows.ts';
import { ring } from '../shapes.ts';

const dark = colors.mineShaft;
/**
 * The width comes after the spread so that it wins over any width that lines may return.
 */
const thick = (...shapes: string[]) => ({ ...lines(dark, ...shapes), lineWidth: 2 });

/**
 * Gives one dot of the glow around the LightsOn50 bulb. The angles run counter-clockwise from the
 * right, and the list there skips everything between 210 and 330 degrees to leave room for the
 * bulb's neck and base.
 */
function dotOfHalo(degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  // The sine is subtracted because SVG y grows downwards. Only the offset is rounded, so x is
  // whole and y ends in .5: 90 degrees gives (17, 2.5), and 45 degrees gives (26, 6.5), since 13 ×
  // 0.707 rounds to 9.
  return ring(17 + Math.round(13 * Math.cos(angle)), 15.5 - Math.round(13 * Math.sin(angle)), 1.4);
}

/** Dishwashers, hobs, blenders and recipes. */
export const kitchen = iconFamily(
  { size: 40, paint: dark },
  {
    Bowl: 'tabler:soup',
    Dish: 'dish',
    Glass: 'tabler:glass',
    KitchenAccessories: 'soup_kitchen',
    KitchenUtensils: 'fork_spoon',
    Pot: { motif: 'stockpot', size: 32, viewBox: true, paint: { from: 'color', or: dark } },
    ThirdBasket: { size: [50, 14], viewBox: true, layers: [thick('M1 5h48l-2 6H3zM13 5v6M25 5v6M37 5v6')] },
    UpperBasket: {
      size: [50, 14],
      viewBox: true,
      layers: [thick('M1 2h48l-4 9H5zM10.5 2l1.5 9M20 2l.5 9M30 2l-.5 9M39.5 2L38 11')],
    },
    LowerBasket: {
      size: [50, 14],
      viewBox: true,
      layers: [thick('M1 1h48l-3 8H4zM13 1v8M25 1v8M37 1v8'), area(dark, ring(11, 12, 2), ring(39, 12, 2))],
    },

    ProgramBoil: { motif: 'boiling', viewBox: true },
    ProgramFry: { motif: 'skillet', viewBox: true },
    ProgramKeepWarm: { motif: 'keepingWarm', viewBox: true },
    ProgramMelting: { motif: 'melting', viewBox: true },
    ProgramSimmering: { motif: 'simmering', viewBox: true },

    BlenderChopperProgramIcon: {
      size: 32,
      layers: [
        thick('M4 11h18v8a6 6 0 0 1-6 6h-6a6 6 0 0 1-6-6zM22 13.5h3a3 3 0 0 1 3 3v1a3 3 0 0 1-3 3h-3M13 11V7.5'),
        area(dark, ring(13, 6.5, 1.5)),
      ],
    },
    BlenderMultiserviceProgramIcon: {
      size: 32,
      layers: [
        thick('M6 5h15l-1.5 22h-12zM20.75 9H24a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3h-3.9'),
        area(dark, ring(13.5, 21, 1.5)),
      ],
    },
    BlenderPersonalBlenderProgramIcon: {
      size: 32,
      layers: [
        thick('M11 19l1-11.5a3 3 0 0 1 3-2.5h2a3 3 0 0 1 3 2.5L21 19zM9.5 19h13v8h-13z'),
        area(dark, ring(16, 23, 1.5)),
      ],
    },
    BlenderProgramGeneralIcon: { motif: 'blender', size: 24 },

    Chicken: 'tabler:meat',
    Fish: 'tabler:fish',
    TennisBall: {
      size: 26,
      viewBox: true,
      layers: [
        lines(
          { from: 'color', or: colors.veniceBlu },
          ring(13, 13, 11),
          'M4.5 6a10 10 0 0 1 0 14M21.5 6a10 10 0 0 0 0 14',
        ),
      ],
    },
    HoodWatchdog: { motif: 'tabler:dog', paint: { from: 'color', or: dark } },
    BrightnessLow: { motif: 'brightness_5', paint: { from: 'color', or: dark } },
    BrightnessHigh: { motif: 'brightness_7', paint: { from: 'color', or: dark } },
    HoodSync: { motif: 'sync', paint: { from: 'color', or: dark } },
    HoodOffline: { motif: 'wifi_off', size: 35, paint: colors.solidWhite },
    LightsOn50: {
      viewBox: '0 0 34 34',
      paint: { from: 'color', or: dark },
      lines: 'M13.5 24v-1.8a7.5 7.5 0 1 1 7 0V24zM14 27.5h6M15.5 31h3',
      lineWidth: 2,
      area: [-30, 0, 45, 90, 135, 180, 210].map(dotOfHalo).join(''),
    },
    LightsOff: { motif: 'lampOff', paint: { from: 'color', or: dark } },
  },
);
