/*
 * Draws a ButtonCircle with a finished drawing or an icon in it, and a counter at its corner if
 * there's something to count. The props are turned into an ordered list of styles, in which later
 * entries win, and into a matching icon colour and pressed layer. A view around the button carries
 * the wrapper style and the test ID, while the remaining props go on to the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadowStyle } from '@/_shared/design-system/model/shadowStyle';
import type { BtnProps } from '../text-buttons/Btn';
import { disabledStyles } from '../text-buttons/disabledStyles';
import { gradientFill } from '../charts/gradientFill';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';
import { ButtonCircle } from './ButtonCircle';

interface ButtonCircleIconProps extends BtnProps {
  iconName?: IconName;
  iconStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Used for the shadow defined here and not handed to ButtonCircle, which has another one of its
   * own.
   */
  withShadow?: boolean;
  /**
   * Wins over withShadow if both are set.
   */
  noShadow?: boolean;
  isBgRed?: boolean;
  /**
   * Wins over isBgRed for the ground if both are set, as its colour comes later in the styles.
   */
  isRed?: boolean;
  /** Keeps the white circle whatever the style says, for buttons over pictures. */
  circleBackground?: boolean;
  gradientColors?: readonly string[];
  /** A number at the corner, such as that of the filters in use. */
  counter?: number;
  counterStyle?: StyleProp<ViewStyle>;
  /** Draws `iconSvgName` instead of `iconName`. */
  isSvgIconComponent?: boolean;
  iconSvgName?: IconName;
  /**
   * Has no effect while the button is disabled. Without it the icon is white on red and mineShaft
   * otherwise.
   */
  color?: string;
  /** A finished drawing in place of an icon. */
  svg?: ReactNode;
  testID?: string;
}

/** A round button with one icon: back, close, filter, favourite. */
export function ButtonCircleIcon(props: ButtonCircleIconProps) {
  const { iconName, iconStyle, isBgRed, isRed, circleBackground, gradientColors, counter = 0, svg, color } = props;
  const { style, wrapperStyle, withShadow, noShadow, testID, accessibilityLabel, disabled, ...button } = props;
  // Either red ground needs the light pressed layer and, unless a colour is given, a white icon.
  const isOnRed = isBgRed || isRed;
  // A favourite keeps its colour while it can't be changed.
  const disabledColor = iconName?.startsWith('star') ? colors.easternBlu : colors.doveGrey;
  // The order of the styles matters: the red grounds come after the gradient, the caller's style
  // can replace them, circleBackground overrides that style, and the disabled look comes last. A
  // counter is also added to the spoken label, so "Filter" with 3 becomes "Filter, 3"; at 0 the
  // label stays as it is and no counter is drawn.
  return (
    <View testID={testID} style={wrapperStyle}>
      <ButtonCircle
        {...button}
        disabled={disabled}
        accessibilityLabel={counter ? `${accessibilityLabel}, ${counter}` : accessibilityLabel}
        pressedLayer={isOnRed ? 'light' : 'neutral'}
        style={[
          withShadow && !noShadow && styles.shadow,
          gradientFill(gradientColors),
          isBgRed && { backgroundColor: colors.thunderbird },
          isRed && { backgroundColor: colors.red2 },
          style,
          circleBackground && { backgroundColor: colors.solidWhite },
          disabled && disabledStyles.box,
        ]}
      >
        {svg ?? (
          <IconSvgChar
            iconName={props.isSvgIconComponent ? props.iconSvgName : iconName}
            width={ICON_SIZE}
            color={disabled ? disabledColor : (color ?? (isOnRed ? colors.solidWhite : colors.mineShaft))}
            style={[iconStyle, disabled && { color: disabledColor }]}
          />
        )}
        {counter > 0 && (
          <View style={[styles.counter, props.counterStyle]}>
            <TypedText type="SMALL_LABEL_BOLD">{counter}</TypedText>
          </View>
        )}
      </ButtonCircle>
    </View>
  );
}

/**
 * Declared below the component, which works because it's read only when the component renders,
 * after the module has loaded.
 */
const ICON_SIZE = 42;

/**
 * The counter ignores touches, so that a press on it reaches the button. It has a minimum size and
 * no fixed one, which lets it grow with longer numbers.
 */
const styles = StyleSheet.create({
  shadow: shadowStyle({ color: '#000', y: 5, opacity: 0.2, radius: 2.62, elevation: 4 }),
  counter: {
    position: 'absolute',
    top: -5,
    end: -5,
    zIndex: 9,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    minHeight: 20,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 100,
    backgroundColor: colors.solidWhite,
    pointerEvents: 'none',
  },
});
