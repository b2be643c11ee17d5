import { colors } from '@/_shared/design-system/model/legacyColors';

/** By the minimum number of bottles, darkest first. */
const scale = [
  { from: 10, color: colors.veniceBlu },
  { from: 6, color: colors.niceBlue },
  { from: 3, color: colors.dullPictonBlue },
  { from: 1, color: colors.jaggedIce },
];

/** More bottles give a darker colour. From 6 on, the text on it has to be white. */
export const getBoxBgColor = (bottles: number): string =>
  scale.find(({ from }) => bottles >= from)?.color ?? colors.wildSand;
