/*
 * Draws a round disc with a radial gradient that holds `color` up to 55 percent of the radius and
 * then runs to `gradientColor` at the edge. Without an edge colour both stops are equal and the
 * disc is plain.
 */
import { useId } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Circle, Defs, RadialGradient, Stop, Svg } from '@/media/icons/Svg';

interface RadarDiscProps {
  /**
   * The diameter. It also serves as the corner radius, which is more than enough to make the view
   * behind round.
   */
  size: number;
  color?: string;
  /** Of its edge. */
  gradientColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function RadarDisc({ size, color = colors.solidWhite, gradientColor = color, style }: RadarDiscProps) {
  // Gives each disc its own gradient, and keeps characters that might break the `url(#…)`
  // reference out of the id.
  const id = `disc${useId().replaceAll(/\W/g, '')}`;
  return (
    <View style={[{ position: 'absolute', borderRadius: size, backgroundColor: color }, style]}>
      <Svg width={size} height={size}>
        <Defs>
          <RadialGradient id={id}>
            <Stop offset={0.55} stopColor={color} />
            <Stop offset={1} stopColor={gradientColor} />
          </RadialGradient>
        </Defs>
        <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
