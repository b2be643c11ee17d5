import type { ReactElement } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { globalStyle } from '@/_shared/design-system/model/legacyTheme';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { Screen } from '@/app/core/Screen';
import { asWritten, readMarkup, withoutMarkup, type MarkedText } from './model/markup';
import { TranslationsService } from './TranslationsService';

export interface HtOptions {
  /** Added to bold pieces. */
  boldClass?: StyleProp<TextStyle>;
  textTransform?: 'lowercase' | 'uppercase' | 'capitalize';
  /** False gives plain text, without the signs of bold pieces. */
  useMarkDown?: boolean;
  count?: number;
  defaultValue?: string;
  /** The variables of the text. */
  [name: string]: unknown;
}

const transforms = {
  lowercase: (text: string) => text.toLocaleLowerCase(),
  uppercase: (text: string) => text.toLocaleUpperCase(),
  capitalize: (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase(),
};

/** A target that ends in the name of a screen opens that screen, any other one a page. */
function openTarget(target: string) {
  const route = target.slice(target.lastIndexOf('/') + 1);
  if (Object.hasOwn(Screen, route)) NavigationService.navigate(route, { fromDeepLink: true });
  else void openAddress(target);
}

const InlineIcon = lazyPart('InlineIcon', async () => {
  const { GlyphMap } = await import('@/generated/icons/glyphs');
  return ({ name }: { name: string }) => {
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
      return (
        <Text accessibilityRole="link" style={[bold, styles.link]} onPress={() => target && openTarget(target)}>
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

/**
 * The text of a key as it's shown: with its variables, and its markup drawn. A list of pieces belongs inside a text
 * element. Nothing when the key names a group of texts; where plain text is needed, `translate` gives it.
 */
export function ht(
  key: string,
  { boldClass, textTransform, useMarkDown = true, ...options }: HtOptions = {},
  onPress?: () => void,
  style?: StyleProp<TextStyle>,
): string | ReactElement[] | null {
  const variables = Object.entries(options).map(([name, value]) => [
    name,
    typeof value === 'string' && name !== 'defaultValue' ? withoutMarkup(value) : value,
  ]);
  const found = TranslationsService.translate(key, Object.fromEntries(variables) as Record<string, unknown>);
  if (found === undefined) return null;

  const text = textTransform ? transforms[textTransform](found) : found;
  if (!useMarkDown) return asWritten(text.replaceAll('**', ''));
  if (text === 'N/A') return ' ';
  const marked = readMarkup(text);
  if (!marked) return asWritten(text);
  return marked.pieces.map((piece, index) => {
    const written = asWritten(piece.text);
    return (
      // The pieces of a text have no other name than their place.
      // oxlint-disable-next-line react/no-array-index-key
      <Text key={index}>
        {index % 2 === 0 ? written : markedPiece(marked.kind, written, piece.target, { boldClass, style, onPress })}
      </Text>
    );
  });
}

const styles = StyleSheet.create({
  underline: { textDecorationLine: 'underline' },
  link: { textDecorationLine: 'underline', textTransform: 'uppercase' },
  icon: { flexDirection: 'row', alignItems: 'center' },
});
