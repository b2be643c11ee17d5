/*
 * Draws a gradient surface with a Btn growing inside it, so that the press area covers the surface
 * and not just the content.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Btn, type BtnProps } from '../text-buttons/Btn';
import { gradientFill } from '../charts/gradientFill';

interface ButtonCircleGradientProps extends BtnProps {
  gradientColors: readonly string[];
  width?: number;
  height?: number;
  square?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A coloured disc or tile that can be pressed anywhere, such as a filter. */
export function ButtonCircleGradient(props: ButtonCircleGradientProps) {
  // Style goes to the gradient surface and containerStyle to the view around it; neither reaches
  // the Btn.
  const { gradientColors, width, height, square = false, containerStyle, style, disabled = false, ...button } = props;
  const opacity = disabled ? 0.5 : 1;
  // A missing or zero width or height becomes 72, each on its own. The Btn takes over the radius,
  // so that its corners match.
  const ground = { width: width || 72, height: height || 72, borderRadius: square ? 10 : 100, opacity };
  return (
    <View style={containerStyle}>
      <View style={[gradientFill(gradientColors), ground, style]}>
        <Btn
          {...button}
          pressedLayer="light"
          disabled={disabled}
          style={{ opacity, flexGrow: 1, marginVertical: 0, borderRadius: ground.borderRadius }}
        />
      </View>
    </View>
  );
}
