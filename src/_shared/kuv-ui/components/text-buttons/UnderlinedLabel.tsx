/*
 * Draws link text in a box whose bottom border serves as the underline, so the line is as wide as
 * the box and takes its colour separately from the text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TypedText } from '../visuals/TypedText';

export interface UnderlinedLabelProps {
  /**
   * Missing or 0 both give one line, cut off with an ellipsis at the end.
   */
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  hideUnderline?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** The label of a text link. Its line has the colour that `textStyle` gives directly, not as one of a list. */
export function UnderlinedLabel(props: UnderlinedLabelProps) {
  const { numberOfLines, textStyle, containerStyle, hideUnderline = false, testID, children } = props;
  // The check for a value comes first because `in` throws on null or undefined. A style of `{
  // color: 'red' }` gives a red line; a list has no `color` key, so the line stays blue.
  const borderColor = textStyle && 'color' in textStyle ? textStyle.color : undefined;
  return (
    <View
      testID={testID}
      style={[
        styles.box,
        !hideUnderline && styles.underline,
        borderColor !== undefined && { borderColor },
        containerStyle,
      ]}
    >
      <TypedText
        type="BUTTON"
        numberOfLines={numberOfLines || 1}
        ellipsizeMode="tail"
        style={[styles.label, textStyle]}
      >
        {children}
      </TypedText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, maxWidth: '100%' },
  underline: { borderBottomWidth: 1, borderColor: colors.veniceBlu },
  label: { paddingHorizontal: 0, color: colors.veniceBlu },
});
