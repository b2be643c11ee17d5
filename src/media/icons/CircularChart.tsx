import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/families';
import { Path, Svg, Text } from './Svg';

interface CircularChartProps {
  /** Per cent of the ring. */
  completionPercentage?: number | string;
  text?: string;
}

/** Its circumference is 100 units, so a dash is as long as the share that it shows. */
const ring = 'M18 2.085a15.915 15.915 0 0 1 0 31.83 15.915 15.915 0 0 1 0-31.83';

/** A ring that fills with progress around a short text. It takes the space of its container. */
export function CircularChart({ completionPercentage, text }: CircularChartProps) {
  const share = completionPercentage || '0';
  return (
    <Svg viewBox="0 0 36 36" width="100%" height="100%" style={{ marginVertical: 'auto', maxHeight: 200 }}>
      <Path d={ring} fill="none" stroke={colors.lightishGrey} strokeWidth={2.4} strokeDasharray="100, 100" />
      <Path
        d={ring}
        fill="none"
        stroke={colors.veniceBlu}
        strokeWidth={share === '0' ? 0 : 2.4}
        strokeDasharray={`${share}, 100`}
      />
      <Text x={18} y={21.5} textAnchor="middle" fill={colors.veniceBlu} fontFamily={families.bold} fontSize={10}>
        {text || ''}
      </Text>
    </Svg>
  );
}
