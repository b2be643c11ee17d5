import { colors } from '@/_shared/design-system/model/legacyColors';
import type { SvgProps } from '@/media/icons/model/IconData';
import { Path, Svg } from '@/media/icons/Svg';

/** A small chevron in the middle of its drawing. */
export const ArrowRight2 = ({ color = colors.mineShaft, ...props }: SvgProps & { color?: string }) => (
  <Svg width={40} height={40} viewBox="0 0 40 40" {...props}>
    <Path
      d="m21.586 20-5.293 5.293a1 1 0 0 0 1.414 1.414l6-6a1 1 0 0 0 0-1.414l-6-6a1 1 0 0 0-1.414 1.414L21.586 20z"
      fill={color}
    />
  </Svg>
);
