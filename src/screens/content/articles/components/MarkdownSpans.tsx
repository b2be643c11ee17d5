/*
 * Renders the pieces within a line as nested text elements. Each piece may hold further ones, so
 * the component calls itself until only plain text is left, and bold within a link keeps both
 * looks. Entities are decoded at that last step, as the pieces are shown as text and not as HTML.
 */
import type { MarkedToken, Token } from 'marked';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { textLink } from '@/_shared/design-system/components/textLink';
import { useFont } from '@/_shared/design-system/components/useFont';
import { openAddress } from '@/app/core/openAddress';

/**
 * The names must match those in the pattern below, since a name without an entry would print
 * "undefined".
 */
const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: '\u00a0', '#39': "'" };
/**
 * A single pass, so what it has decoded isn't decoded again: "&amp;lt;" becomes "&lt;" and not
 * "<".
 */
const decoded = (text: string) => text.replace(/&(amp|lt|gt|quot|nbsp|#39);/g, (_, name: string) => entities[name]!);

/** The pieces of a line, for the inside of a text element. Tags of HTML are left out. */
export function MarkdownSpans({ tokens }: { tokens: readonly Token[] }) {
  const { fontFamily } = useFont({ variant: 'body_md_bold' });
  const color = useDesignSystem().semanticTkn.colors.kuv_sem_color_accent_primary;
  const looks = { strong: { fontFamily }, em: styles.em, del: styles.del };

  function spanOf(token: MarkedToken): ReactNode {
    const inner = 'tokens' in token && token.tokens && <MarkdownSpans tokens={token.tokens} />;
    switch (token.type) {
      case 'strong':
      case 'em':
      case 'del':
        return <Text style={looks[token.type]}>{inner}</Text>;
      case 'link':
        return (
          <Text style={[styles.link, { color }]} {...textLink(() => void openAddress(token.href))}>
            {inner}
          </Text>
        );
      case 'br':
        return '\n';
      // Only the tag itself is dropped. The words between an opening and a closing tag are pieces
      // of their own and stay.
      case 'html':
        return null;
      default:
        return inner || ('text' in token && decoded(token.text));
    }
  }
  // oxlint-disable-next-line react/no-array-index-key -- a piece is its place
  return tokens.map((token, place) => <Fragment key={place}>{spanOf(token as MarkedToken)}</Fragment>);
}

const styles = StyleSheet.create({
  em: { fontStyle: 'italic' },
  del: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline' },
});
