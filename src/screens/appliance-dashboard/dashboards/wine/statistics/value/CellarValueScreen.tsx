/*
 * Puts together the page about the cellar's value. Wines and history load separately and have
 * their own retries, so a missing history only hides the parts that depend on it.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { getBottleStored, getIsHistoryWhole } from '../../state/wineSelectors';
import { PastNote } from '../components/PastNote';
import { useCellarStatistics } from '../useCellarStatistics';
import { CellarValueChart } from './components/CellarValueChart';
import { CellarValueHeader } from './components/CellarValueHeader';
import { CellarValueTopRow } from './components/CellarValueTopRow';
import { ValueAndVoteGraph } from './components/ValueAndVoteGraph';

/** The development of the cellar's value, and its composition. */
export function VWCCellarValueScreen() {
  const { status, askWines, askPast } = useCellarStatistics();
  // The row and the chart look back through the activities, and a partial history would give them
  // wrong values. The graph needs only the current wines.
  const isPastKnown = useAppSelector(getIsHistoryWhole);
  const wines = useAppSelector(getBottleStored);
  return (
    <PageFrame status={status} onRetry={askWines}>
      <CellarValueHeader />
      <PastNote onRetry={askPast} />
      {isPastKnown && (
        <>
          <CellarValueTopRow />
          <CellarValueChart />
        </>
      )}
      <ValueAndVoteGraph wines={wines} />
    </PageFrame>
  );
}
