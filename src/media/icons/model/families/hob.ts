/*
 * Builds the hob icon table, where a row either names a motif as a plain string, overrides some of
 * the family's defaults, or is drawn from layers by marked. Those eight drawn rows share one glass
 * outline and four zone circles, and differ in which circle is filled and with what paint.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily, lines } from '../iconRows.ts';
import { box, ring } from '../shapes.ts';

/**
 * It serves both as the family's default paint and as the outline paint in marked, so changing it
 * affects both.
 */
const given = { from: 'color', or: colors.mineShaft } as const;

/**
 * The order is bottom left, top left, top right, bottom right, because SVG y grows downwards. The
 * marked rows pick by index, so marked(1) fills the circle at (8, 8).
 */
const quarters = [ring(8, 16, 2.5), ring(8, 8, 2.5), ring(16, 8, 2.5), ring(16, 16, 2.5)];
const glass = box(2.75, 2.75, 18.5, 18.5, 2);

/** A hob from above with one quarter marked; the second form marks it in blue. */
const marked = (quarter: number, paint: typeof given | string = given) => ({
  size: 24,
  layers: [lines(given, glass, ...quarters), area(paint, quarters[quarter] ?? '')],
});

/** Zones, pans, and the main ingredients of a hob's recipes. */
export const hob = iconFamily(
  { size: 32, paint: given, viewBox: true },
  {
    Hobs4Coil: 'inductionHob',
    DifficultyHobsProgramSvg: 'tabler:chef-hat',
    AlertCircleBlock: { motif: 'block', size: 21, paint: { from: 'color', or: colors.solidWhite } },
    PanWithSteam: 'skillet',
    WaitingPan: { motif: 'skillet_cooktop', size: 40 },
    ResidualHeat: 'heat',
    HobProbe: { motif: 'probe', size: 28 },
    PointingHand: 'touch_app',

    CoilBottomLeft: marked(0),
    CoilTopLeft: marked(1),
    CoilTopRight: marked(2),
    CoilBottomRight: marked(3),
    BizoneBottomLeft: marked(0, colors.veniceBlu),
    BizoneTopLeft: marked(1, colors.veniceBlu),
    BizoneTopRight: marked(2, colors.veniceBlu),
    BizoneBottomRight: marked(3, colors.veniceBlu),

    HobVegetables: 'tabler:carrot',
    HobPasta: 'dinner_dining',
    HobSoftCheese: 'tabler:cheese',
    HobDessert: 'tabler:cake',
    HobChocolate: 'tabler:chocolate',
    HobFruit: 'tabler:apple',
    HobCereals: 'tabler:wheat',
    HobMeat: 'tabler:meat',
    HobEgg: 'tabler:egg',
  },
);
