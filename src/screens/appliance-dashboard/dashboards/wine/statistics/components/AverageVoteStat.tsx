/*
 * Stacks a label, the average rating and its change since last month in one column. The rating is
 * drawn by RatingStars, or replaced by a placeholder line while it loads; the change goes to
 * StatsTag, which draws nothing without a tag.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonLine } from '@/_shared/design-system/components/layout/SkeletonLine';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { RatingStars } from './RatingStars';
import { StatsTag, type StatsTagProps } from './StatsTag';

/**
 * The tag is optional here, so a caller without a comparison can leave it out and no badge
 * appears.
 */
interface AverageVoteStatProps extends Partial<Pick<StatsTagProps, 'tag'>> {
  rating: number;
  extendedStars?: boolean;
  isLoading?: boolean;
}

/** The average rating of the cellar's wines. */
export const AverageVoteStat = ({ rating, extendedStars, isLoading, tag }: AverageVoteStatProps) => (
  <Box flexShrink={1} minHeight={52}>
    <Typography variant="body_xs_regular" color={colors.doveGrey} numberOfLines={1}>
      {translate('WC.VIRTUAL_WINE_STATS.AVERAGE_VOTE')}
    </Typography>
    {isLoading ? (
      <SkeletonLine width={120} height={32} />
    ) : (
      <RatingStars rating={rating} extendedStars={extendedStars} />
    )}
    <Box flexDirection="row">
      <StatsTag tag={tag} decimals={1} />
    </Box>
  </Box>
);
