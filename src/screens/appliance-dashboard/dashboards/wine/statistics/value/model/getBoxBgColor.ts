import { colors } from '@/_shared/design-system/model/legacyColors';

/** From so many bottles on, the darkest first. */
const scale = [
  { from: 10, color: colors.veniceBlu },
  { from: 6, color: colors.niceBlue },
  { from: 3, color: colors.dullPictonBlue },
  { from: 1, color: colors.jaggedIce },
];

/** The more bottles, the darker. From 6 on, the ground calls for a white figure. */
export const getBoxBgColor = (bottles: number): string =>
  scale.find(({ from }) => bottles >= from)?.color ?? colors.wildSand;
