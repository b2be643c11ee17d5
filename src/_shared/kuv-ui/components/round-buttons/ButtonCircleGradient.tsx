import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Btn, type BtnProps } from '../text-buttons/Btn';
import { gradientFill } from '../charts/gradientFill';

interface ButtonCircleGradientProps extends BtnProps {
  gradientColors: readonly string[];
  width?: number;
  height?: number;
  square?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A coloured disc or tile with its content at the foot, such as a filter. */
export function ButtonCircleGradient(props: ButtonCircleGradientProps) {
  const { gradientColors, width, height, square = false, containerStyle, style, disabled = false, ...button } = props;
  const opacity = disabled ? 0.5 : 1;
  const ground = { width: width || 72, height: height || 72, borderRadius: square ? 10 : 100, opacity };
  return (
    <View style={containerStyle}>
      <View style={[styles.ground, gradientFill(gradientColors), ground, style]}>
        <Btn {...button} pressedLayer="light" disabled={disabled} style={{ opacity }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { justifyContent: 'flex-end' } });
