import { Cover } from '@/_shared/design-system/components/taps/Cover';
import type { SvgProps } from '@/media/icons/model/IconData';
import { Path, Svg } from '@/media/icons/Svg';

export interface Hole {
  x: number;
  y: number;
  w: number;
  h: number;
  /** Of its corners. */
  r: number;
}

export interface HoleOverlayProps extends Hole, Omit<SvgProps, keyof Hole> {
  solidColor: string;
  onHolePress?: () => void;
}

/** The path around the hole, from the right end of its lower side to the left end. */
const around = ({ x, y, w, h, r }: Hole) => {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 0 ${dx * r} ${dy * r}`;
  return `H${x + w - r}${corner(1, -1)}V${y + r}${corner(-1, -1)}H${x + r}${corner(-1, 1)}V${y + h - r}${corner(1, 1)}`;
};

/** The covered area, down to the lower edge of the hole. */
export function HoleOverlayShape(props: HoleOverlayProps & { width?: number }) {
  const { x, y, w, h, r, width = 0, solidColor, onHolePress, ...drawing } = props;
  const height = y + h;
  if (![width, x, y, w, h, r].every(Number.isFinite) || width <= 0 || height <= 0) return null;

  return (
    <>
      <Svg {...drawing} width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
        <Path d={`M0 0H${width}V${height}${around(props)}H0Z`} fill={solidColor} />
      </Svg>
      {onHolePress && <Cover onPress={onHolePress} style={{ left: x, top: y, width: w, height: h, borderRadius: r }} />}
    </>
  );
}
