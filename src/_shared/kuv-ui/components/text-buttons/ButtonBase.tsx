/*
 * Draws a text button with an optional icon, drawing and emoji around its label, and leaves the
 * pressing to Btn. It keeps apart whether the button looks disabled and whether it is disabled, so
 * that a greyed button can still react. The look is settled here and passed down as styles, in
 * which later entries override earlier ones.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';
import { Btn, type BtnProps } from './Btn';
import { disabledStyles } from './disabledStyles';
import { emojis } from './emojis';

export interface ButtonBaseProps extends BtnProps {
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  iconName?: IconName;
  /** The icon stands after the label. */
  reverse?: boolean;
  /** A drawing before the label. */
  svgName?: ReactNode;
  afterTextEmoji?: keyof typeof emojis;
  /** A compact button for a sign, such as "+". */
  sign?: boolean;
  shadow?: boolean;
  /**
   * Wins over shadow; null counts as not set.
   */
  shadowType?: keyof typeof shadows | null;
  /** Looks disabled, but can still be pressed. */
  disabledButPress?: boolean;
  /**
   * Comes after style, so it wins where both set the same property.
   */
  customButtonStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The base of the coloured text buttons, for screens with custom colours. */
export function ButtonBase(props: ButtonBaseProps) {
  const { textStyle, iconStyle, iconName, reverse, svgName, afterTextEmoji, sign, shadow, shadowType } = props;
  // testID is taken out of the rest because it goes on the inner View; Btn then falls back to its
  // own default.
  const { disabled = false, disabledButPress = false, style, customButtonStyle, testID, children, ...button } = props;
  const looksDisabled = disabled || disabledButPress;
  // Without a shadowType, shadow alone gives the medium one. If neither is set the result is
  // falsy, which a style array skips.
  const cast = shadowType ? shadows[shadowType] : shadow && shadows.medium;
  // disabledButPress overrides disabled here, so a press calls onPress and not onDisablePress. The
  // disabled look stands last in the styles, so that custom colours can't hide it.
  return (
    <Btn
      {...button}
      disabled={disabled && !disabledButPress}
      style={[style, customButtonStyle, cast, looksDisabled && disabledStyles.box]}
    >
      <View testID={testID} style={[styles.content, reverse && styles.reversed]}>
        {!!iconName && (
          <IconSvgChar iconName={iconName} style={[styles.icon, iconStyle, looksDisabled && disabledStyles.content]} />
        )}
        {svgName}
        <TypedText
          type="BUTTON"
          style={[styles.label, sign && styles.sign, textStyle, looksDisabled && disabledStyles.content]}
        >
          {children}
        </TypedText>
        {afterTextEmoji && <TypedText style={styles.emoji}>{emojis[afterTextEmoji]}</TypedText>}
      </View>
    </Btn>
  );
}

/**
 * The reversed row turns around all its parts, so an emoji then comes before the label.
 */
const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', paddingHorizontal: 12 },
  reversed: { flexDirection: 'row-reverse' },
  // The glyph already contains empty space around it.
  icon: { marginHorizontal: -4, fontSize: 40, lineHeight: 40 },
  // Long labels wrap.
  label: { flexShrink: 1, paddingVertical: 8, paddingHorizontal: 4 },
  sign: { paddingTop: 2, paddingBottom: 0, fontSize: 16, textTransform: 'none' },
  emoji: { paddingHorizontal: 4 },
});
