import { Circle, Path, Svg } from '@/media/icons/Svg';
import type { SvgProps } from '@/media/icons/model/IconData';

/** Stands on whatever has been recognised in a picture. */
export const RecognizedItemSvg = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Circle cx={16} cy={16} r={14.4} fill="#88D388" stroke="#FFFFFF" strokeWidth={3.2} />
    <Path
      d="M10 16.5l4.25 4.25L22.5 12"
      fill="none"
      stroke="#313131"
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
