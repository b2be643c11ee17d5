/*
 * Stacks a title and its children with a gap of 8. Screen readers hear the title as a heading, and
 * it's rendered even without a text. The caller's styles come last and override the section's own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { TypedText } from '../visuals/TypedText';

interface SectionWithTitleProps {
  sectionTitle?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A titled group on an older page. */
export const SectionWithTitle = ({ sectionTitle, textStyle, style, children }: SectionWithTitleProps) => (
  <View style={[styles.section, style]}>
    <TypedText type="SUBTITLE" accessibilityRole="header" style={textStyle}>
      {sectionTitle}
    </TypedText>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 8 } });
