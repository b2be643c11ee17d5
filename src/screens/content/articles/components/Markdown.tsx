/*
 * Turns Markdown into native text and views. The text is split into tokens once, Blocks walks
 * through them, and Block picks the look for each type. Lists and quotes go back to Blocks for
 * their contents, so they can be nested, while the words within a line are left to MarkdownSpans.
 * Types without a case draw nothing.
 */
import { lexer, type MarkedToken, type Token } from 'marked';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { MarkdownSpans } from './MarkdownSpans';

interface BlocksProps {
  tokens: readonly Token[];
  isJustified?: boolean;
}

function Block({ token, isJustified }: { token: MarkedToken; isJustified?: boolean }) {
  switch (token.type) {
    // Level 1 is left to the article's own title in renderTitleAndContent. Depths 1 and 2 become
    // level 2, and deeper ones level 3.
    case 'heading':
      return (
        <Typography
          variant={token.depth > 2 ? 'body_md_bold' : 'title_xs'}
          headingLevel={token.depth > 2 ? 3 : 2}
          style={styles.heading}
        >
          <MarkdownSpans tokens={token.tokens} />
        </Typography>
      );
    // A paragraph hands over its pieces. The other two are wrapped as a single piece, because
    // MarkdownSpans looks for inner tokens itself and falls back to the text, as it does for code.
    case 'paragraph':
    case 'text':
    case 'code':
      return (
        <Typography variant="body_md_regular" textAlign={isJustified ? 'justify' : undefined}>
          <MarkdownSpans tokens={token.type === 'paragraph' ? token.tokens : [token]} />
        </Typography>
      );
    // Only the first number of the source counts: a start of 3 gives 3 + 0 and 3 + 1, so "3." and
    // "4.". Justification isn't passed on to the items, nor to quotes.
    case 'list':
      return (
        <View role="list" style={styles.list}>
          {token.items.map((item, place) => (
            // oxlint-disable-next-line react/no-array-index-key -- an item is its place
            <View key={place} role="listitem" style={styles.row}>
              <Typography variant="body_md_bold" style={styles.mark}>
                {token.ordered ? `${Number(token.start) + place}.` : '•'}
              </Typography>
              <Box flex={1} gap={8}>
                <Blocks tokens={item.tokens} />
              </Box>
            </View>
          ))}
        </View>
      );
    case 'blockquote':
      return (
        <Box gap={8} padding={16} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_high">
          <Blocks tokens={token.tokens} />
        </Box>
      );
    case 'table':
      return [token.header, ...token.rows].map((cells, line) => (
        // oxlint-disable-next-line react/no-array-index-key -- a line is its place
        <View key={line} style={styles.row}>
          {cells.map((cell, column) => (
            // oxlint-disable-next-line react/no-array-index-key -- and so is a cell
            <Typography key={column} variant={line ? 'body_sm_regular' : 'body_sm_bold'} style={styles.cell}>
              <MarkdownSpans tokens={cell.tokens} />
            </Typography>
          ))}
        </View>
      ));
    case 'hr':
      return <Box height={1} backgroundColorKey="kuv_sem_color_stroke_outline_primary" />;
    // Blank space and blocks of HTML end up here, so a script block leaves no trace on the page.
    default:
      return null;
  }
}

const Blocks = ({ tokens, isJustified }: BlocksProps) =>
  // oxlint-disable-next-line react/no-array-index-key -- a block is its place
  tokens.map((token, place) => <Block key={place} token={token as MarkedToken} isJustified={isJustified} />);

/** Renders Markdown with the app's own text components. No HTML is involved, so it can't contain scripts. */
export function Markdown({ text, isJustified }: { text: string; isJustified?: boolean }) {
  // Hooks have to run in the same order on every render, so this stays above the early return.
  const tokens = useMemo(() => lexer(text), [text]);
  // An empty box would still be a child of its parent and take up a gap there, so blank text gives
  // nothing at all.
  if (!text.trim()) return null;
  return (
    <Box gap={12}>
      <Blocks tokens={tokens} isJustified={isJustified} />
    </Box>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 8 },
  list: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  mark: { minWidth: 18 },
  cell: { flex: 1 },
});
