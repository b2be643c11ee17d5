import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily, lines } from '../iconRows.ts';
import { ring } from '../shapes.ts';

const dark = colors.mineShaft;
const thick = (...shapes: string[]) => ({ ...lines(dark, ...shapes), lineWidth: 2 });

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
    ThirdBasket: 'basketTop',

    ProgramBoil: 'boiling',
    ProgramFry: 'skillet',
    ProgramKeepWarm: 'keepingWarm',
    ProgramMelting: 'melting',
    ProgramSimmering: 'simmering',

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
    LightsOff: { motif: 'lampOff', paint: { from: 'color', or: dark } },
  },
);
