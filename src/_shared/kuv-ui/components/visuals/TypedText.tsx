import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { shownText } from '@/_shared/design-system/components/shownText';
import { maxScaleOf } from '@/_shared/design-system/model/scaledFontSize';
import type { TextType } from './model/TextTypes';
import { textTypeStyles } from './model/textTypeStyles';

export interface TypedTextProps extends Pick<
  TextProps,
  'accessibilityLabel' | 'accessibilityRole' | 'ellipsizeMode' | 'maxFontSizeMultiplier' | 'numberOfLines' | 'testID'
> {
  type?: TextType;
  color?: string;
  customStyle?: StyleProp<TextStyle>;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
  children?: ReactNode;
}

/** A text in one of the older text styles. It grows with the system's font as the newer ones do. */
export function TypedText({ type = 'DEFAULT', color, customStyle, style, onPress, ...props }: TypedTextProps) {
  // Data may contain an unknown type, so the default style comes first.
  const base = [textTypeStyles.DEFAULT, textTypeStyles[type]];
  const flat: TextStyle = StyleSheet.flatten([base, customStyle, style, color ? { color } : null]) ?? {};
  const { fontSize = 0, lineHeight = Math.round(fontSize * 1.4) } = flat;
  const text = (
    <Text maxFontSizeMultiplier={maxScaleOf(fontSize)} {...props} style={[styles.text, flat, { lineHeight }]}>
      {shownText(props.children)}
    </Text>
  );
  if (!onPress) return text;
  return <CustomPressable onPress={onPress}>{text}</CustomPressable>;
}

// In a row, a word that is too wide is broken instead of stretching the row.
const styles = StyleSheet.create({ text: { minWidth: 0 } });
