/*
 * Turns the markup of a finished text into React Native elements. `drawMarkup` has `readMarkup`
 * split the text, then wraps each piece in a text element; `markedPiece` gives the marked ones
 * their look. A text without markup comes back as a plain string, so callers have to handle both
 * shapes. Pressed links go through `openTarget`, while action pieces call the handler that came
 * with the marks.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { textLink } from '@/_shared/design-system/components/textLink';
import { globalStyle } from '@/_shared/design-system/model/legacyTheme';
import { asWritten } from '@/app/core/markedTexts';
import { openAddress } from '@/app/core/openAddress';
import { openFromOutside } from '../navigation/openFromOutside';
import { readMarkup, type MarkedText } from './model/markup';

/** Opens the target of a link: a screen if it ends in a screen's name, else a web page. */
function openTarget(target: string) {
  const route = target.slice(target.lastIndexOf('/') + 1);
  if (!openFromOutside(route, { fromDeepLink: true })) void openAddress(target);
}

const InlineIcon = lazyPart('InlineIcon', async () => {
  const { GlyphMap } = await import('@/generated/icons/glyphs');
  return ({ name }: { name: string }) => {
    // The own-property check keeps inherited names such as "toString" from being taken for a
    // glyph. An unknown name draws nothing.
    const Glyph = Object.hasOwn(GlyphMap, name) && GlyphMap[name as keyof typeof GlyphMap];
    return Glyph ? <Glyph size={30} /> : null;
  };
});

interface Marks {
  boldClass?: StyleProp<TextStyle>;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

function markedPiece(kind: MarkedText['kind'], text: string, target: string | undefined, marks: Marks) {
  const { boldClass, style, onPress } = marks;
  const { bold } = globalStyle;
  switch (kind) {
    case 'icon':
      return (
        <View style={styles.icon}>
          <InlineIcon name={text} />
        </View>
      );
    case 'link':
      // Unlike the other text kinds, a link doesn't take the caller's `style`. Pressing one with
      // an empty target does nothing.
      return (
        <Text style={[bold, styles.link]} {...textLink(() => target && openTarget(target))}>
          {text}
        </Text>
      );
    case 'action':
      return (
        <Text accessibilityRole="button" style={[bold, styles.link, style]} onPress={onPress}>
          {text}
        </Text>
      );
    case 'bold':
      return <Text style={[bold, boldClass, style]}>{text}</Text>;
    case 'underline':
      return <Text style={[styles.underline, style]}>{text}</Text>;
    case 'underlineBold':
      return <Text style={[bold, styles.underline, style]}>{text}</Text>;
  }
}

/** Renders the markup of a finished text. An array of pieces has to be inside a text element. */
export function drawMarkup(text: string, marks: Marks = {}): string | ReactElement[] {
  // The comparison is exact and sees the text after `ht` has transformed it, so "n/a" turned to
  // upper case becomes a blank too.
  if (text === 'N/A') return ' ';
  const marked = readMarkup(text);
  if (!marked) return asWritten(text);
  // Plain and marked pieces alternate, so odd indexes are the marked ones: "**0m** left" splits
  // into "", "0m" and " left", and only index 1 is drawn in bold.
  return marked.pieces.map((piece, index) => {
    const written = asWritten(piece.text);
    return (
      // The pieces have no id besides their index.
      // oxlint-disable-next-line react/no-array-index-key
      <Text key={index}>{index % 2 === 0 ? written : markedPiece(marked.kind, written, piece.target, marks)}</Text>
    );
  });
}

const styles = StyleSheet.create({
  underline: { textDecorationLine: 'underline' },
  link: { textDecorationLine: 'underline', textTransform: 'uppercase' },
  icon: { flexDirection: 'row', alignItems: 'center' },
});
