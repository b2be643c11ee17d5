/*
 * Holds the fixed drawings of hobs and picks the one that suits a hob. Small helpers build the
 * spots and outlines that several drawings share, `hobLayouts` names the finished drawings, and
 * `layoutOf` compares a hob's zone types with those of their spots. Order matters twice: that of
 * the spots within a drawing, and that of the drawings, because the first match wins.
 */
import type { CoilType } from './getCoilType';
import { isDoubleModel, isNimbrelModel, isS317Model } from './hobModelChecks';

export const MAP_SIZE = { width: 264, height: 214 };

/** The size of a coil's touch area. It must not overlap another coil's ring. */
export const pressAreaOf = (radius: number) => Math.max(90, 2 * radius);

export type Place = `${'FRONT' | 'BACK'}_${'LEFT' | 'MIDDLE' | 'RIGHT'}` | 'MIDDLE' | 'RIGHT';
export type Spot = readonly [place: Place, type: CoilType, x: number, y: number, radius: number];
type Area = readonly [x: number, y: number, width: number, height: number];

export interface HobLayout {
  /** Clockwise from the front left, followed by those in the middle. */
  spots: readonly Spot[];
  /** The outlines of flexible zones. */
  areas?: readonly Area[];
  /** The position of the gap, if the glass has two parts. */
  seam?: number;
  isDimmed?: boolean;
}

const flexPair = (side: 'LEFT' | 'RIGHT', x: number, radius = 41): Spot[] => {
  const front: Spot = [`FRONT_${side}`, 'flex', x, 146, radius];
  const back: Spot = [`BACK_${side}`, 'flex', x, 54, radius];
  // Clockwise means up the left side and down the right one. Both spots have the same type, so
  // `layoutOf` wouldn't notice a swap, but the two places would be exchanged.
  return side === 'LEFT' ? [front, back] : [back, front];
};
const flexArea = (x: number, width = 100): Area => [x - width / 2, 8, width, 184];

const left: Spot[] = [
  ['FRONT_LEFT', 'coil', 70, 146, 44],
  ['BACK_LEFT', 'coil', 70, 54, 38],
];
const right = (x = 194): Spot[] => [
  ['BACK_RIGHT', 'coil', x, 55, 44],
  ['FRONT_RIGHT', 'coil', x, 147, 38],
];
/**
 * The usual outline at 70 ends at x 120, this one at 88. The middle column needs that room: the
 * maxicoil at 135 with radius 47 begins at 88.
 */
const narrowLeft = { spots: flexPair('LEFT', 48, 36), areas: [flexArea(48, 80)] };

const Bg4Coil: HobLayout = { spots: [...left, ...right()] };
const Bg2coil1flex: HobLayout = { spots: [...flexPair('LEFT', 70), ...right()], areas: [flexArea(70)] };

export const hobLayouts = {
  Bg4Coil,
  Bg3Coil: { spots: [...left, ['RIGHT', 'coil', 192, 100, 46]] },
  Bg2coil1maxicoil: { spots: [...left, ['RIGHT', 'maxicoil', 188, 100, 62]] },
  Bg1coil1flex: { spots: [...flexPair('LEFT', 70), ['RIGHT', 'coil', 192, 100, 54]], areas: [flexArea(70)] },
  Bg2flex: { spots: [...flexPair('LEFT', 70), ...flexPair('RIGHT', 194)], areas: [flexArea(70), flexArea(194)] },
  Bg2coil1flex,
  Bg2coil1maxicoil1flex: {
    ...narrowLeft,
    spots: [
      ...narrowLeft.spots,
      ['BACK_RIGHT', 'coil', 219, 50, 36],
      ['FRONT_RIGHT', 'coil', 219, 150, 36],
      ['MIDDLE', 'maxicoil', 135, 100, 47],
    ],
  },
  Bg1minicoil3flex: {
    spots: [
      ...narrowLeft.spots,
      ...flexPair('RIGHT', 216, 36),
      ['BACK_MIDDLE', 'flex', 132, 54, 36],
      ['FRONT_MIDDLE', 'minicoil', 132, 150, 33],
    ],
    areas: [...narrowLeft.areas, flexArea(216, 80), [92, 8, 80, 96]],
  },
  Bg4CoilRCOff: { ...Bg4Coil, isDimmed: true },
  Bgsplitted2coil1flex: { spots: [...flexPair('LEFT', 64), ...right(200)], areas: [flexArea(64)], seam: 132 },
  BgLarge2coil1flex: {
    ...narrowLeft,
    spots: [...narrowLeft.spots, ['BACK_MIDDLE', 'coil', 142, 58, 48], ['FRONT_RIGHT', 'coil', 214, 146, 40]],
  },
  BgLarge2coil1flexZH: {
    ...narrowLeft,
    spots: [...narrowLeft.spots, ['BACK_RIGHT', 'coil', 214, 54, 40], ['FRONT_MIDDLE', 'coil', 146, 138, 48]],
  },
} satisfies Record<string, HobLayout>;

/** Hobs with the same zones but different glass. */
const bySeries = [
  [isNimbrelModel, 'BgLarge2coil1flex'],
  [isS317Model, 'BgLarge2coil1flexZH'],
  [isDoubleModel, 'Bgsplitted2coil1flex'],
] as const;

/** The drawing for these types of zones, or else the first one with enough zones. */
export function layoutOf(types: readonly CoilType[], series: string | null | undefined): HobLayout {
  const all: HobLayout[] = Object.values(hobLayouts);
  // Three types in an unknown order, such as coil, flex, coil, get `Bg3Coil`, the first with three
  // spots. One or two types get the first spots of `Bg4Coil`, and more than six still get only six
  // spots.
  const layout =
    all.find(({ spots }) => spots.map(([, type]) => type).join() === types.join()) ??
    all.find(({ spots }) => spots.length === types.length) ??
    (types.length > 4 ? hobLayouts.Bg1minicoil3flex : { spots: Bg4Coil.spots.slice(0, types.length) });
  // The drawings in `bySeries` have the same types as `Bg2coil1flex` and come after it, so the
  // search can't reach them. This compares identity: `hobLayouts` has to hold the constant itself,
  // not a copy.
  const own = layout === Bg2coil1flex && bySeries.find(([isOfSeries]) => isOfSeries(series));
  return own ? hobLayouts[own[1]] : layout;
}
