/*
 * Draws an option as two layers that tell assistive technology whether it's checked. The outer Btn
 * takes the press and `style`, while the inner View carries the padding, the border and the blue
 * fill. A caller can replace the role and state, which stand before the spread, but not
 * `pressedLayer`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Btn, type BtnProps } from '../text-buttons/Btn';

interface GradientButtonProps extends BtnProps {
  /** Fills the button with blue: its content has to be white then. */
  selected?: boolean;
  /**
   * Goes to the inner layer and comes last there, so it wins over the looks of both the selected
   * and the disabled state.
   */
  gradientStyle?: StyleProp<ViewStyle>;
}

/** One of several options, such as a fabric. */
export function GradientButton({ selected = false, gradientStyle, style, children, ...button }: GradientButtonProps) {
  return (
    <Btn
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      {...button}
      pressedLayer={selected ? 'light' : 'neutral'}
      style={[styles.button, style]}
    >
      <View style={[styles.fill, selected && styles.selected, button.disabled && styles.disabled, gradientStyle]}>
        {children}
      </View>
    </Btn>
  );
}

const styles = StyleSheet.create({
  button: { borderWidth: 0, borderRadius: 10, backgroundColor: colors.solidWhite },
  fill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    minHeight: 44,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: 10,
  },
  selected: { backgroundColor: colors.veniceBlu },
  disabled: { borderColor: colors.alto, opacity: 0.5 },
});
