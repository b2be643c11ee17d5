/*
 * Draws an article as a full card or as a compact one for horizontal rows. A pressable fills the
 * card at the bottom of the stack, and the layers above it let touches through, except for the
 * favourite button of the full card. Wherever else the card is pressed, the callback gets the
 * whole article. The order of the elements and their pointerEvents styles therefore belong
 * together: changing one without the other can block presses.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/_shared/design-system/components/badges/Tag';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { FavouriteButton } from '@/screens/content/articles/components/FavouriteButton';
import { PlayMark } from '@/screens/content/articles/components/PlayMark';
import type { Article } from '@/screens/content/articles/model/Article';
import { getTagArticle } from '@/screens/content/articles/model/getTagArticle';
import { InformationalMediaType } from '@/screens/content/articles/model/contentEnums';

interface ArticleCardProps {
  content: Article;
  /** The small version, for a row of articles. */
  isCompact?: boolean;
  /**
   * The card is memoized, so pass a function that stays the same between renders, such as
   * openArticle. A new closure on each render would make every card render again.
   */
  onReadMorePress: (article: Article) => void;
}

/** An article's preview. */
export const ArticleCard = memo(function ArticleCard({ content, isCompact, onReadMorePress }: ArticleCardProps) {
  const { id, title, description, tag, metaTag, timelineImages, mediaType } = content;
  // Just the first tag is shown. Without tags this is undefined and the label is left out, but its
  // wrapper stays: space-between would otherwise move the lone favourite button to the start of
  // the row.
  const topic = getTagArticle(tag, metaTag)[0]?.name;
  return (
    <View style={isCompact ? styles.compact : styles.news}>
      {/* Rendered behind all other elements, so that the whole card can be pressed. */}
      <CustomPressable
        accessibilityLabel={title}
        onPress={() => onReadMorePress(content)}
        style={styles.target}
        testID={`article-${id}`}
      />
      <View style={[styles.image, { height: isCompact ? 84 : 184 }]}>
        <Picture source={contentPicture('article', timelineImages[0])} />
        {mediaType === InformationalMediaType.video && <PlayMark />}
      </View>
      <View style={styles.marks}>
        <View style={styles.passive}>{!!topic && <Tag label={topic} />}</View>
        {!isCompact && (
          <View style={styles.heart}>
            <FavouriteButton id={id} isInList />
          </View>
        )}
      </View>
      <View style={[styles.passive, isCompact ? styles.compactTexts : styles.texts]}>
        <Typography variant={isCompact ? 'body_sm_bold' : 'title_xs'} numberOfLines={2}>
          {title}
        </Typography>
        {isCompact ? (
          <Typography variant="body_sm_regular" color={colors.doveGrey} numberOfLines={1}>
            {description}
          </Typography>
        ) : (
          <>
            <Typography variant="body_md_regular" color={colors.doveGrey} numberOfLines={2}>
              {description}
            </Typography>
            <View style={styles.more}>
              <Typography variant="body_sm_bold" color={colors.veniceBlu} style={styles.moreText}>
                {translate('GLOBALS.GENERAL.READ_MORE')}
              </Typography>
              <IconMonochrome name="icon.common.chevron-right" size="sm" color={colors.veniceBlu} />
            </View>
          </>
        )}
      </View>
    </View>
  );
});

/**
 * The marks use box-none, which ignores touches on the row itself but still lets the heart receive
 * them; with none the favourite button would stop working. In the full card the picture takes 184
 * of the 370 points of height, which leaves 186 for the texts. The automatic top margin of the
 * "read more" line pushes it to the bottom of that space, however short the description is. That
 * line has no handler of its own, as its touches fall through to the pressable.
 */
const styles = StyleSheet.create({
  compact: { width: 240, minHeight: 160, borderRadius: 8, backgroundColor: colors.solidWhite },
  news: { height: 370, borderRadius: 8, backgroundColor: colors.solidWhite },
  target: { ...StyleSheet.absoluteFill, borderRadius: 8 },
  image: { overflow: 'hidden', borderTopLeftRadius: 8, borderTopRightRadius: 8, pointerEvents: 'none' },
  marks: {
    position: 'absolute',
    top: 8,
    start: 8,
    end: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  heart: { borderRadius: 24, backgroundColor: colors.solidWhite },
  passive: { pointerEvents: 'none' },
  compactTexts: { gap: 2, padding: 8 },
  texts: { flex: 1, gap: 8, padding: 16 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', marginTop: 'auto' },
  moreText: { textTransform: 'uppercase' },
});
