/*
 * Draws pictures and gauges whose colours run through SVG gradients. Each component gets an id and
 * the matching `url(#…)` paint from `useGradient`, defines the gradient under that id in `Defs`,
 * and fills or strokes its shapes with the paint. Definition and paint must come from the same
 * call, or the shape refers to a gradient that doesn't exist.
 */
import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, RadialGradient, Stop, Svg } from './Svg';
import type { IconProps, SvgProps } from './model/IconData';

/** SVG ids are global to a web page, so each picture needs its own. */
const useGradient = () => {
  // React's ids can contain punctuation, which could break the `url(#…)` reference, so only word
  // characters are kept: `:r1:` becomes `gr1`. The prefix makes the id start with a letter.
  const id = `g${useId().replaceAll(/\W/g, '')}`;
  return [id, `url(#${id})`] as const;
};

interface GradientProps {
  id: string;
  /** Where it begins and ends: x1, y1, x2, y2. */
  line: readonly [number, number, number, number];
  from: string;
  to: string;
  /** The share of the line after which it is all `to`. */
  end?: number;
  /** Of the first colour. */
  opacity?: number;
}

/**
 * With `userSpaceOnUse` the line is in the coordinates of the picture and not relative to the
 * painted shape, so it has to be adjusted when the shape moves. Beyond its ends the outer colours
 * continue.
 */
const Gradient = ({ id, line: [x1, y1, x2, y2], from, to, end = 1, opacity = 1 }: GradientProps) => (
  <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={x1} y1={y1} x2={x2} y2={y2}>
    <Stop offset={0} stopColor={from} stopOpacity={opacity} />
    <Stop offset={end} stopColor={to} stopOpacity={1} />
  </LinearGradient>
);

/** A faint green quarter of a disc: what the radar has searched. */
export function ConeSvg(props: SvgProps) {
  const [id, paint] = useGradient();
  return (
    <Svg width={188} height={134} {...props}>
      <Defs>
        <Gradient id={id} line={[0, 67, 188, 67]} from="#6DD400" to="#6FFF42" />
      </Defs>
      <Path d="M94 134L0 40a133 133 0 0 1 188 0z" fill={paint} opacity={0.152} />
    </Svg>
  );
}

/** @public */
export function Geolocation() {
  // The gradient is only for the cross, along its falling diagonal. The pin is plain grey, and its
  // `evenodd` rule cuts out the round hole.
  const [id, paint] = useGradient();
  return (
    <Svg width={66} height={70}>
      <Defs>
        <Gradient id={id} line={[36, 40, 62, 66]} from="#F46881" to="#E1183B" />
      </Defs>
      <Path
        d="M28 68C14 52 3 41 3 27a25 25 0 0 1 50 0c0 14-11 25-25 41zM28 37a10 10 0 1 0 0-20 10 10 0 0 0 0 20z"
        fill="#D8D8D8"
        fillRule="evenodd"
      />
      <Path d="M38 42l20 20M58 42L38 62" stroke={paint} strokeWidth={7} strokeLinecap="round" />
    </Svg>
  );
}

export function FilterAppliedSvg(props: SvgProps) {
  const [id, paint] = useGradient();
  return (
    <Svg width={79} height={78} {...props}>
      <Defs>
        <Gradient id={id} line={[10, 16, 58, 68]} from="#258BB7" to="#0A648B" opacity={0.99} />
      </Defs>
      <Circle cx={36} cy={42} r={36} fill={paint} />
      <Path
        d="M22 29h28L39 43v13l-6 3.5V43z"
        fill="#FFF"
        stroke="#FFF"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={64} cy={15} r={14} fill="#88D388" />
      <Path d="M57.5 15.5l4.5 4.5 8.5-9.5" fill="none" stroke="#FFF" strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}

/** A soft glow. */
export function SvgRadialGradient({ size = 0, color }: Pick<IconProps, 'size' | 'color'>) {
  // The opacity is 0.7 up to half the radius and then falls to 0 at the rim. With size 120 the
  // fade begins 30 units from the centre and ends at 60. Without a size the picture is empty.
  const [id, paint] = useGradient();
  return (
    <Svg width={size} height={size}>
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={size / 2} cy={size / 2} r={size / 2}>
          <Stop offset={0.5} stopColor={color ?? undefined} stopOpacity={0.7} />
          <Stop offset={1} stopColor={color ?? undefined} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={paint} />
    </Svg>
  );
}

/**
 * `from` and `to` are taken out of the props, so they don't reach the `Svg`. The exported doors
 * set them after their own props, so a caller can't replace these colours.
 */
function Door({ from, to, ...props }: SvgProps & Pick<GradientProps, 'from' | 'to'>) {
  const [ringId, ringPaint] = useGradient();
  // A second call, since the ring and the glass need different ids. The glass runs from y 20 to
  // 124 and has its final colour at 0.6 of that, around y 82.
  const [glassId, glassPaint] = useGradient();
  return (
    <Svg width={144} height={144} {...props}>
      <Defs>
        <Gradient id={ringId} line={[60, 0, 84, 144]} from="#E5E5E5" to="#7F7F7F" />
        <Gradient id={glassId} line={[72, 20, 72, 124]} from={from} to={to} end={0.6} />
      </Defs>
      <Circle cx={72} cy={72} r={72} fill={ringPaint} />
      <Circle cx={72} cy={72} r={52} fill={glassPaint} />
    </Svg>
  );
}

/** The door of a washing machine. */
export const Porthole = (props: SvgProps) => <Door {...props} from="#BCCED5" to="#F8FAFF" />;

/** @public */
export const PortholeNotConnected = (props: SvgProps) => <Door {...props} from="#FCEAEC" to="#F8FBFF" />;

/** Half a turn with this radius, in units of the gauge. */
const gaugeLength = Math.PI * 52;

/** A gauge over half a turn, filled from the left. */
export function ArcRadialGradient({ percentage = 0, ...props }: SvgProps & { percentage?: number }) {
  const [id, paint] = useGradient();
  // Values outside the range are clamped: 150 gives 1 and -5 gives 0. NaN stays NaN, fails the
  // test `share > 0` below and leaves the gauge empty.
  const share = Math.min(Math.max(percentage, 0), 100) / 100;
  // The track and the filled part share this path, so they coincide. At 60 per cent the dash is
  // 0.6 × 163.4 ≈ 98 long, and the gap of twice the length keeps a second dash from appearing. A
  // share of 0 isn't drawn at all, because the round caps could still show a dot.
  const arc = { d: 'M8 60a52 52 0 0 1 104 0', fill: 'none', strokeWidth: 12, strokeLinecap: 'round' } as const;
  return (
    <Svg width={120} height={68} viewBox="0 0 120 68" {...props}>
      <Defs>
        <Gradient id={id} line={[8, 60, 112, 60]} from="#69DDFF" to="#0A648B" />
      </Defs>
      <Path {...arc} stroke="#E5E5E5" />
      {share > 0 && <Path {...arc} stroke={paint} strokeDasharray={`${share * gaugeLength} ${gaugeLength * 2}`} />}
    </Svg>
  );
}
