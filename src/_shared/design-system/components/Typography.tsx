import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { families } from '../model/families';
import { aroundMatch, shortened } from '../model/textParts';
import type { SemanticColorKey } from '../model/tokens/createSemanticTokens';
import { useDesignSystem } from './DesignSystemProvider';
import { plainText, shownText } from './shownText';
import { useFont, type FontOptions } from './useFont';

/** A font size or line height in `style` wouldn't grow with the system's font, so each has a property. */
export interface TypographyProps extends Pick<FontOptions, 'variant' | 'fontSize' | 'lineHeight' | 'fontLimits'> {
  color?: string;
  /** A semantic colour, used when `color` is undefined. */
  colorKey?: SemanticColorKey;
  textAlign?: TextStyle['textAlign'];
  numberOfLines?: number;
  /** Truncates a longer text to this number of characters. */
  maxLength?: number;
  /** Highlights the matching part of the text. */
  searchString?: string;
  /** Makes the text a heading for screen readers, 1 being the page's title. */
  headingLevel?: 1 | 2 | 3;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function Typography(props: TypographyProps) {
  const { variant, fontSize, lineHeight, fontLimits, style, children } = props;
  const { textAlign, numberOfLines, maxLength, searchString, headingLevel } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const { colorKey = 'kuv_sem_color_onSurface_primary', color = colors[colorKey] } = props;
  const font = useFont({ variant, fontSize, lineHeight, fontLimits });

  const isPlain = typeof children === 'string' && (maxLength !== undefined || !!searchString);
  const text = isPlain ? shortened(plainText(children), maxLength) : shownText(children);
  const match = typeof text === 'string' ? aroundMatch(text, searchString) : undefined;
  const heading = headingLevel && { role: 'heading' as const, 'aria-level': headingLevel };

  return (
    <Text
      {...heading}
      testID={props.testID}
      accessibilityLabel={props.accessibilityLabel}
      allowFontScaling={false}
      numberOfLines={numberOfLines}
      android_hyphenationFrequency="normal"
      style={[styles.text, font, { color, textAlign }, style]}
    >
      {match ? (
        <>
          <Text>{match[0]}</Text>
          <Text style={{ fontFamily: families.bold, color: colors.kuv_sem_color_indicator_primary }}>{match[1]}</Text>
          <Text>{match[2]}</Text>
        </>
      ) : (
        text
      )}
    </Text>
  );
}

// In a row, a word that is too wide is broken, as on phones, instead of stretching the row.
const styles = StyleSheet.create({ text: { minWidth: 0 } });
