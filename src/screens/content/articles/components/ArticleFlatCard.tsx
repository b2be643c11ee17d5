/*
 * Draws an article as a low, wide row, and a skeleton that holds the same place while the article
 * loads. Both take what they show from their props or from constants and keep no state, so the
 * press and the favourite mark belong to the caller. The picture takes a third of the width and
 * the texts the rest. Without a picture its column is left out and the texts get the full width.
 */
import { Tag } from '@/_shared/design-system/components/badges/Tag';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { SkeletonLine } from '@/_shared/design-system/components/layout/SkeletonLine';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { PlayMark } from './PlayMark';

interface ArticleFlatCardProps {
  /**
   * An empty or missing image drops the whole picture column and the play mark with it, so isVideo
   * has no visible effect on its own.
   */
  image?: string;
  category?: string;
  title?: string;
  isVideo?: boolean;
  isFavorite?: boolean;
  onPress?: () => void;
}

/**
 * The height before it is adjusted to the text size. ArticleFlatCard and BlogArticlesCarousel both
 * pass it through useTextSize, so a card and the carousel around it agree. Change both calls
 * together.
 */
export const ARTICLE_FLAT_CARD_HEIGHT = 108;

/** Stands in an article's place while it loads. */
export const ArticleCardSkeleton = () => (
  <CardFrame borderRadius={16} width="100%">
    <Box flexDirection="row" height={ARTICLE_FLAT_CARD_HEIGHT}>
      <SkeletonBlock width="33.3%" height="100%" borderRadius={0} />
      <Box flex={1} justifyContent="center" gap={8} padding={12}>
        <SkeletonLine width="90%" height={16} />
        <SkeletonLine width="90%" height={16} />
      </Box>
    </Box>
  </CardFrame>
);

/** An article in little room: its picture beside its topic and title. */
export const ArticleFlatCard = ({ image, category, title, isVideo, isFavorite, onPress }: ArticleFlatCardProps) => (
  <CardFrame onPress={onPress} borderRadius={16} width="100%">
    <Box flexDirection="row" height={useTextSize(ARTICLE_FLAT_CARD_HEIGHT)}>
      {!!image && (
        <Box width="33.3%">
          <Picture source={contentPicture('article', image)} />
          {isVideo && <PlayMark />}
        </Box>
      )}
      <Box flex={1} justifyContent="center" gap={8} padding={12}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          {!!category && <Tag label={category} />}
          {isFavorite && (
            <IconMonochrome name="icon.common.favorite-fill" size="sm" colorKey="kuv_sem_color_accent_primary" />
          )}
        </Box>
        <Typography variant="body_md_bold" numberOfLines={2}>
          {title}
        </Typography>
      </Box>
    </Box>
  </CardFrame>
);
