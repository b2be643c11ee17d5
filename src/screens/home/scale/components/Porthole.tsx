/*
 * Draws the drum's window with three heaps of laundry that rise together with the percentage, and
 * a warning badge on overload.
 */
import { useId } from 'react';
import Svg, { Circle, ClipPath, Defs, G, Path } from 'react-native-svg';
import { colors } from '@/_shared/design-system/model/legacyColors';

/**
 * The glass has its centre at 60 and a radius of 42, so it reaches from 18 to 102; both numbers
 * must change with the circle.
 */
const [TOP, DEPTH] = [18, 84];

/**
 * Painted in this order, each heap starting lower than the one before and covering its lower part.
 * The colours serve as keys, so they must differ.
 */
const layers = [
  { color: colors.yellowSea, heap: 'M10 4q14-12 30-2t32-2t40 2V110H10Z' },
  { color: colors.blueWater, heap: 'M10 18q20 10 38 0t64 6V110H10Z' },
  { color: colors.veniceBlu, heap: 'M10 44q24-14 48-2t54-2V110H10Z' },
];

/** The machine's door, with the laundry as high as it would lie. */
export function Porthole({ percentage, isOverloaded }: { percentage: number; isOverloaded: boolean }) {
  // A separate id for each drawing, so that two of them don't share a clip path.
  const glass = useId();
  // SVG's y grows downwards: 0 % gives 102, the bottom of the glass, 50 % gives 60, and 100 % or
  // more gives 18, the top.
  const surface = TOP + DEPTH * (1 - Math.min(percentage, 100) / 100);
  return (
    <Svg width={120} height={120}>
      <Defs>
        <ClipPath id={glass}>
          <Circle cx={60} cy={60} r={DEPTH / 2} />
        </ClipPath>
      </Defs>
      <Circle cx={60} cy={60} r={56} fill={colors.solidWhite} stroke={colors.alto} strokeWidth={3} />
      <Circle cx={60} cy={60} r={DEPTH / 2} fill={colors.botticelli} />
      <G clipPath={`url(#${glass})`}>
        {layers.map(({ color, heap }) => (
          <Path key={color} d={heap} fill={color} transform={`translate(0 ${surface})`} />
        ))}
      </G>
      {isOverloaded && (
        <G>
          <Circle cx={100} cy={20} r={18} fill={colors.orangeRed} />
          <Path d="M100 11v11M100 29v.1" stroke={colors.solidWhite} strokeWidth={4} strokeLinecap="round" />
        </G>
      )}
    </Svg>
  );
}
