import { View } from 'react-native';
import { translate } from '@/app/core/translate';
import { Circle, Path, Svg } from '@/media/icons/Svg';

interface CircularProgressIndicatorProps {
  /** From 0 to 100. */
  percentage?: number;
  colorIndicator?: string;
  /** Of the part that isn't filled yet. */
  secondaryColor?: string;
  size: number;
  arcWidth?: number;
  accessibilityLabel?: string;
}

/** A ring that fills clockwise from the top. */
export function CircularProgressIndicator(props: CircularProgressIndicatorProps) {
  const { percentage = 0, colorIndicator, secondaryColor = 'lightgray', size } = props;
  const { accessibilityLabel = translate('DS.ACCESSIBILITY.PROGRESS') } = props;
  const width = props.arcWidth || 6;
  const share = Math.max(0, Math.min(percentage || 0, 100)) / 100;
  const r = (size - width) / 2;
  const ring = { cx: size / 2, cy: size / 2, r, fill: 'none', strokeWidth: width };

  // The round ends lie within the arc.
  const end = width / 2 / r;
  const last = Math.max(end + 0.01, 2 * Math.PI * share - end);
  const at = (angle: number) => `${size / 2 + r * Math.sin(angle)} ${size / 2 - r * Math.cos(angle)}`;
  const arc = `M${at(end)}A${r} ${r} 0 ${last - end > Math.PI ? 1 : 0} 1 ${at(last)}`;
  return (
    <View
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
      style={{ width: size, height: size }}
    >
      <Svg width={size} height={size}>
        <Circle {...ring} stroke={secondaryColor} />
        {share === 1 && <Circle {...ring} stroke={colorIndicator} />}
        {share > 0 && share < 1 && (
          <Path d={arc} fill="none" stroke={colorIndicator} strokeWidth={width} strokeLinecap="round" />
        )}
      </Svg>
    </View>
  );
}
