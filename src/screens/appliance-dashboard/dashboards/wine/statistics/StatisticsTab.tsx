/*
 * Shows the statistics of the active cellar in one of three views: a status page, an empty state
 * that offers sample wines, or the cards with the figures. The status from `useCellarStatistics`
 * and the presence of wines decide which one. Current and past figures come from selectors, and
 * `getTagValues` turns each pair into the difference on a card.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { VWCGrape, WineCountries } from '@/generated/icons/wine';
import { getTagValues } from '../model/statistics/typeStats';
import { getCellarFigures, getPastFigures } from '../state/statisticsSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getBottleStored } from '../state/wineSelectors';
import { CardWithTag } from './components/CardWithTag';
import { PastNote } from './components/PastNote';
import { VWCStatsEmptyState } from './components/VWCStatsEmptyState';
import { VWCStatsSummaryCard } from './components/VWCStatsSummaryCard';
import { WineTypesStats } from './components/WineTypesStats';
import { useCellarStatistics } from './useCellarStatistics';

const { navigate } = NavigationService;
const { actions, selectors } = wineCellarSlice;

/** The active cellar's statistics, compared with a month ago. */
export function StatisticsTab() {
  const dispatch = useAppDispatch();
  const { status, askWines, askPast } = useCellarStatistics();
  const figures = useAppSelector(getCellarFigures);
  // Stays undefined until the whole history is loaded. The cards then have figures but no
  // comparison.
  const past = useAppSelector(getPastFigures);
  // False both for an empty cellar and for a list that isn't loaded yet, so it is only meaningful
  // together with `status`.
  const hasWines = useAppSelector((state) => getBottleStored(state).length > 0);
  const isFilling = useAppSelector(selectors.getMockWinesLoading);
  const outsideDemo = useOutsideDemo();
  const [isAsking, setIsAsking] = useState(false);

  // Loading isn't handled here, because the cards below show it themselves. The hooks must all
  // stay above this line, as React needs the same ones in every render.
  if (status && status !== 'loading') return <PageStatus status={status} onRetry={askWines} />;
  // Without the check of `status`, the empty state would appear while the wines are still loading.
  if (!status && !hasWines)
    return (
      <>
        <VWCStatsEmptyState
          onAddWine={() => navigate(Screen.AddBottle, {})}
          onAddMockWines={() => outsideDemo(() => setIsAsking(true))}
        />
        <QuestionDialog
          isVisible={isAsking}
          title={translate('WC.VIRTUAL_WINE_STATS.SAMPLES_QUESTION')}
          description={translate('WC.VIRTUAL_WINE_STATS.SAMPLES_DESCRIPTION')}
          button={{ label: translate('WC.VIRTUAL_WINE_STATS.SAMPLES_CONFIRM') }}
          onAnswer={(isConfirmed) => {
            // The dialog closes on either answer, but only a confirmation adds the wines.
            setIsAsking(false);
            if (isConfirmed) dispatch(actions.addMockWines());
          }}
        />
        <FullScreenLoader isLoading={isFilling} />
      </>
    );

  const isLoading = status === 'loading';
  // The props that both count cards share. With 5 countries now and 7 a month ago, the value is 5
  // and the tag is 2 with `isNegative` true.
  const count = (of: 'countries' | 'grapes') => ({
    isLoading,
    value: figures[of].length,
    tag: past && getTagValues(figures[of].length, past[of].length),
  });
  // Also reached while loading, when the figures may still be those of an empty list; `isLoading`
  // tells the cards so.
  return (
    <Box gap={12} testID="wine-statistics">
      <VWCStatsSummaryCard
        wineStats={figures}
        valueTag={past && getTagValues(figures.value, past.value)}
        isLoading={isLoading}
        onDetailsPress={() => navigate('VWCCellarValueScreen')}
      />
      <PastNote onRetry={askPast} />
      <Box flexDirection="row" gap={12}>
        <CardWithTag
          {...count('countries')}
          title={translate('WC.VIRTUAL_WINE_STATS.COUNTRIES')}
          Icon={WineCountries}
          onPress={() => navigate('VWCCountriesMapScreen')}
          testID="wine-countries"
        />
        <CardWithTag
          {...count('grapes')}
          title={translate('WC.VIRTUAL_WINE_STATS.GRAPES')}
          Icon={VWCGrape}
          onPress={() => navigate('VWCGrapesStatsScreen')}
          testID="wine-grapes"
        />
      </Box>
      <WineTypesStats types={figures.types} isLoading={isLoading} />
    </Box>
  );
}
