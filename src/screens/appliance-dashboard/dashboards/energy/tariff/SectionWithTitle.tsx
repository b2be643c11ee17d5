/*
 * Puts a bold second-level heading above any content, with a gap between them.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';

interface Props {
  sectionTitle: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The caller's `style` comes last in the array, so a `gap` given there replaces the default of 8.
 */
export const SectionWithTitle = ({ sectionTitle, textStyle, style, children }: Props) => (
  <View style={[{ gap: 8 }, style]}>
    <Typography variant="body_md_bold" headingLevel={2} style={textStyle}>
      {sectionTitle}
    </Typography>
    {children}
  </View>
);
