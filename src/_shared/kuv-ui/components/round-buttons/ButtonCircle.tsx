/*
 * Gives a Btn the shape of a circle, with a white ground by default and a shadow on request.
 */
import { StyleSheet } from 'react-native';
import { shadowStyle } from '@/_shared/design-system/model/shadowStyle';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Btn, type BtnProps } from '../text-buttons/Btn';

export interface ButtonCircleProps extends BtnProps {
  withShadow?: boolean;
  /** The white ground. */
  background?: boolean;
}

/**
 * The caller's style comes last, so it can override size, ground and shadow. Other props go to the
 * Btn unchanged.
 */
export const ButtonCircle = ({ withShadow = false, background = true, style, ...button }: ButtonCircleProps) => (
  <Btn {...button} style={[styles.circle, background && styles.ground, withShadow && styles.shadow, style]} />
);

/**
 * A radius above half the side keeps the shape round for larger sizes too, up to 200.
 */
const styles = StyleSheet.create({
  circle: { width: 44, height: 44, borderRadius: 100 },
  ground: { backgroundColor: colors.solidWhite },
  shadow: shadowStyle({ color: colors.solidBlack, y: 6, opacity: 0.1, radius: 7.49, elevation: 3 }),
});
