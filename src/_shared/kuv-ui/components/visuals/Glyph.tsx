import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { pictureOf } from '@/_shared/design-system/model/pictureOf';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes } from '@/_shared/design-system/model/legacyTheme';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { GlyphName } from '@/media/icons/model/glyphs';

export const isGlyph = (name?: string): name is GlyphName => !!name && Object.hasOwn(GlyphMap, name);

interface GlyphProps {
  name?: GlyphName;
  /** A text style: `fontSize` and `color` apply to the glyph, the rest to its box. */
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** The share of its box that a glyph fills. The layouts of older screens rely on the empty space around it. */
const SHARE = 0.65;

/** A glyph is an SVG, so font properties of the style are removed. */
const ofLetters = new Set(['fontFamily', 'fontWeight', 'fontStyle', 'textTransform', 'textAlign', 'letterSpacing']);

export function Glyph({ name, style, accessibilityLabel = '', testID }: GlyphProps) {
  const {
    color = colors.mineShaft,
    fontSize = sizes.mediumIcon,
    lineHeight,
    ...rest
  } = StyleSheet.flatten(style) ?? {};
  const box = Object.fromEntries(Object.entries(rest).filter(([key]) => !ofLetters.has(key))) as ViewStyle;
  const Drawing = name && GlyphMap[name];
  return (
    <View
      {...pictureOf(accessibilityLabel)}
      testID={testID}
      style={[styles.box, { minWidth: fontSize, height: lineHeight ?? fontSize }, box]}
    >
      {Drawing && <Drawing size={Math.round(fontSize * SHARE)} color={color as string} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center', flexShrink: 0 } });
