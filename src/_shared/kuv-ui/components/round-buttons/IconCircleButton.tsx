/*
 * Draws a round button from a Btn with an icon and, optionally, a text below it. The props are
 * split in two: some go to the icon, and what is left goes to the Btn. A gradient does more than
 * colour the disc, as it also decides which of the two drawings is used.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { Btn, type BtnProps } from '../text-buttons/Btn';
import { gradientFill } from '../charts/gradientFill';
import { IconSvgChar, type IconSvgCharProps } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

interface IconCircleButtonProps
  extends
    Omit<BtnProps, 'children' | 'style'>,
    Pick<
      IconSvgCharProps,
      'iconName' | 'SvgElement' | 'opacity' | 'svgElementContainerStyle' | 'svgElementStyle' | 'testID'
    > {
  /** Stands in for a missing `iconName`. */
  svgName?: IconName;
  svgColor?: string;
  svgWidth?: number;
  /** The drawing on a gradient; `SvgElement` is the one on white. */
  svgElement?: IconSvgCharProps['SvgElement'];
  /**
   * Its mere presence switches the drawing from `SvgElement` to `svgElement`, so a caller that
   * sets both gets the right one for each ground. An empty array counts as present too.
   */
  gradientColors?: readonly string[];
  /**
   * Zero is passed on as undefined, the same as no angle at all.
   */
  angle?: number;
  noShadow?: boolean;
  /**
   * Comes last among the styles of the disc, so it can override its size, shadow and gradient.
   */
  wrapStyle?: StyleProp<ViewStyle>;
  /** Of the icon. */
  style?: StyleProp<TextStyle>;
  /** Stands under the icon. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A white or coloured disc with an icon: play, back, information. */
export function IconCircleButton(props: IconCircleButtonProps) {
  // Whatever isn't picked out here or in the next two lines ends up on the Btn. A new prop meant
  // for the icon has to be picked out as well, or the Btn receives it. `testID` and `opacity`
  // belong to the icon in this way.
  const { iconName, svgName, svgColor, svgWidth, SvgElement, svgElement, gradientColors, angle, noShadow } = props;
  const { wrapStyle, style, text, textStyle, testID, opacity, ...rest } = props;
  const { svgElementContainerStyle, svgElementStyle, ...button } = rest;
  return (
    <Btn
      {...button}
      accessibilityLabel={button.accessibilityLabel ?? text}
      style={[
        styles.circle,
        !text && styles.onlyIcon,
        !noShadow && shadows.medium,
        gradientFill(gradientColors, angle || undefined),
        wrapStyle,
      ]}
    >
      <IconSvgChar
        {...{ testID, opacity, svgElementContainerStyle, svgElementStyle }}
        iconName={iconName || svgName}
        SvgElement={gradientColors ? svgElement : SvgElement}
        color={svgColor}
        width={svgWidth}
        style={[button.disabled && { color: colors.silverChalice }, style]}
      />
      {!!text && (
        <TypedText type="SMALL_LABEL" style={[styles.text, textStyle]}>
          {text}
        </TypedText>
      )}
    </Btn>
  );
}

const styles = StyleSheet.create({
  circle: { minWidth: 44, minHeight: 44, marginVertical: 0, borderRadius: 100, backgroundColor: colors.solidWhite },
  onlyIcon: { width: 44, height: 44 },
  text: { textAlign: 'center', paddingHorizontal: 12, paddingBottom: 8 },
});
