/*
 * Builds the parts of an article's page that surround its media: the row with tag and date, and
 * the title with the body. Each has a loading form made of skeleton lines. They are plain
 * functions called while rendering, not components, so a hook added to them would count as the
 * caller's.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Tag } from '@/_shared/design-system/components/badges/Tag';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonLine } from '@/_shared/design-system/components/layout/SkeletonLine';
import { Typography } from '@/_shared/design-system/components/Typography';

interface TitleAndContent {
  title?: string;
  markdownDescription?: ReactNode;
  isLoading?: boolean;
  /**
   * Replaces the default title style instead of adding to it, so removeMargin has no effect beside
   * it.
   */
  titleCustomStyle?: StyleProp<TextStyle>;
  /**
   * Replaces the default as well, and with it the gap of 16 between the blocks of the body.
   */
  descCustomStyle?: StyleProp<ViewStyle>;
  removeMargin?: boolean;
}

const bars = Array.from({ length: 20 }, (_, line) => line);

/** The row above an article's title. */
export const renderTagAndDate = (tag?: string, date?: string, isLoading = false) => (
  <View style={styles.upperRow}>
    {isLoading ? (
      <>
        <SkeletonLine width={72} height={20} />
        <SkeletonLine width={104} height={20} />
      </>
    ) : (
      <>
        {!!tag && <Tag label={tag} />}
        <Typography variant="body_sm_regular">{date}</Typography>
      </>
    )}
  </View>
);

export function renderTitleAndContent(article: TitleAndContent) {
  const { title, markdownDescription, isLoading, titleCustomStyle, descCustomStyle, removeMargin } = article;
  if (isLoading) {
    return (
      <Box gap={8}>
        {bars.map((line) => (
          <SkeletonLine key={line} height={16} width={line % 5 === 4 ? '60%' : '100%'} />
        ))}
      </Box>
    );
  }
  return (
    <View>
      <Typography variant="title_md" headingLevel={1} style={titleCustomStyle ?? (!removeMargin && styles.title)}>
        {title}
      </Typography>
      <View style={descCustomStyle ?? styles.body}>{markdownDescription}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  upperRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { marginBottom: 12 },
  body: { gap: 16 },
});
