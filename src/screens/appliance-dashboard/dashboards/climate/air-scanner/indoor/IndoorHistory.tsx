/*
 * Draws the scanner's past air quality as a bar chart, or a page status while there is nothing to
 * draw. A dispatched request leads to entries and an outcome in the slice, which two selectors
 * read back. historyPoints then turns the entries into the bars for the chosen period, and the
 * chart's info button opens a drawer that explains the bands.
 */
import { useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { Box } from '@/_shared/design-system/components/Box';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { AirCard } from '../../air-quality/components/AirCard';
import { BandsDrawer } from '../../air-quality/components/BandsDrawer';
import { BarChartMultiRect } from '../../air-quality/components/BarChartMultiRect';
import { ChartHeader } from '../../air-quality/components/ChartHeader';
import { ChartSkeleton } from '../../air-quality/components/ChartSkeleton';
import { AQEnums, scales } from '../../air-quality/model/bands';
import { historyPoints } from '../model/historyPoints';
import { airScannerSlice } from '../state/airScannerSlice';

const { actions, selectors } = airScannerSlice;

/** The room's air quality index over the last week or month. */
export function IndoorHistory() {
  const dispatch = useAppDispatch();
  // Being offline replaces 'loading' and 'failed' in the page status. A history that was loaded
  // but has no entries is still reported as empty.
  const isOffline = useIsOffline();
  const history = useAppSelector(selectors.getIndoorAQIHistory);
  // Until the first success this is 'loading' or 'failed', afterwards undefined. Undefined without
  // any days therefore means an empty history.
  const request = useAppSelector(selectors.getHistoryStatus);
  const [choosedMonth, setChoosedMonth] = useState(false);
  const [picked, setPicked] = useState<string>();
  // An object opens the drawer, even one without a range: then no band is marked. Undefined closes
  // it.
  const [explained, setExplained] = useState<{ range?: string }>();
  // Shared by useKeptFresh and the retry button. The action also clears an earlier 'failed' in the
  // slice, so that a retry shows as 'loading' again.
  const ask = () => void dispatch(actions.retrieveIndoorAQIHistory());
  useKeptFresh(ask);

  // The bars take max and not aqi: in the month view, neighbouring entries of 40 and 55 for the
  // same day give one bar of 55.
  const days = historyPoints(history, choosedMonth).map(({ date, max }) => ({ day: date, value: numberOf(max) }));
  return (
    <Box gap={12}>
      <ChartHeader
        title="AS.AQI_INDOOR.HISTORY"
        description="AS.AQI_INDOOR.HISTORY_DESCRIPTION"
        choosedMonth={choosedMonth}
        onChange={setChoosedMonth}
      />
      {days.length > 0 ? (
        <AirCard>
          <BarChartMultiRect
            graphName={AQEnums.AQI}
            datasource={days}
            choosedMonth={choosedMonth}
            picked={picked}
            onPick={setPicked}
            onPressInfo={(band) => setExplained({ range: band?.range })}
          />
        </AirCard>
      ) : (
        <PageStatus
          status={request && isOffline ? 'offline' : (request ?? 'empty')}
          onRetry={ask}
          skeleton={<ChartSkeleton />}
          emptyState={{
            illustrationName: 'NO_DATA',
            title: translate('AS.AQI_INDOOR.NO_HISTORY'),
            description: translate('AS.AQI_INDOOR.NO_HISTORY_DESCRIPTION'),
          }}
        />
      )}
      <BandsDrawer
        isVisible={!!explained}
        texts={scales.AQI.texts}
        bands={scales.AQI.bands}
        markedRange={explained?.range}
        onClose={() => setExplained(undefined)}
      />
    </Box>
  );
}
