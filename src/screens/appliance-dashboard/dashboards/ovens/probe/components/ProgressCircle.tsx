/*
 * Draws two arcs of the same shape on top of each other: a wider grey track at full length and a
 * coloured one as long as the progress.
 */
import Svg, { Circle } from 'react-native-svg';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface ProgressCircleProps {
  /** In percent. */
  progress: number;
  radius: number;
  stroke: number;
  isOverCooking?: boolean;
}

const DRAWN_SHARE = 0.9;
const TRACK = '#dadada';

/** A progress ring with a gap at the bottom left, filled clockwise. */
export function ProgressCircle({ progress, radius, stroke, isOverCooking }: ProgressCircleProps) {
  // Keeps the wide track inside the picture. With a radius of 35 and a stroke of 3, `r` is 29 and
  // the track, 6 wide, reaches 32.
  const r = radius - 2 * stroke;
  const whole = 2 * Math.PI * r;
  // Overcooking comes first, as progress may be at 100 then too.
  const color = isOverCooking ? colors.orangeRed : progress >= 100 ? colors.lightishGreen : colors.veniceBlu;
  // The dash is as long as the circle, and the offset hides its end. A share of 0.5 draws 45
  // percent of the circle and hides 55.
  const arc = (share: number) =>
    ({
      cx: radius,
      cy: radius,
      r,
      fill: 'none',
      strokeLinecap: 'round',
      strokeDasharray: [whole, whole],
      strokeDashoffset: whole - share * DRAWN_SHARE * whole,
      transform: `rotate(150 ${radius} ${radius})`,
    }) as const;
  return (
    <Svg width={2 * radius} height={2 * radius}>
      <Circle {...arc(1)} stroke={TRACK} strokeWidth={stroke + 3} />
      <Circle {...arc(progress / 100)} stroke={color} strokeWidth={stroke} />
    </Svg>
  );
}
