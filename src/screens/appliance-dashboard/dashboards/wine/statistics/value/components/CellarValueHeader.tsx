/*
 * Reads three figures of the active cellar from the store and shows the value and the average vote
 * side by side in one card. Each can carry a tag that getTagValues builds from the present and the
 * past figure. The value's tag needs past figures only, while the vote's tag also needs both
 * averages to be above 0.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import { getTagValues } from '../../../model/statistics/typeStats';
import {
  getActiveCellarWineAverageVote,
  getActiveCellarWineValue,
  getPastFigures,
} from '../../../state/statisticsSelectors';
import { AverageVoteStat } from '../../components/AverageVoteStat';
import { StatFigure } from '../../components/StatFigure';

/** The cellar's current value and average rating, compared with a month ago. */
export function CellarValueHeader() {
  const value = useAppSelector(getActiveCellarWineValue);
  const vote = useAppSelector(getActiveCellarWineAverageVote);
  // Can be undefined, so both tags test it first. With a vote of 4 now and 0 then, the value keeps
  // its tag and the rating gets none.
  const past = useAppSelector(getPastFigures);
  // An average of 0 means that no wine has a rating.
  const areBothRated = past !== undefined && past.averageVote > 0 && vote > 0;
  return (
    <CardFrame padding={16} borderRadius={16} testID="cellar-value">
      <Box flexDirection="row" justifyContent="space-between" gap={16}>
        <StatFigure
          title={translate('WC.VIRTUAL_WINE_STATS.CELLAR_VALUE')}
          value={`${fixedText(value, 2)}€`}
          tag={past && getTagValues(value, past.value)}
          decimals={2}
          unit="€"
        />
        <AverageVoteStat rating={vote} tag={areBothRated ? getTagValues(vote, past.averageVote) : undefined} />
      </Box>
    </CardFrame>
  );
}
