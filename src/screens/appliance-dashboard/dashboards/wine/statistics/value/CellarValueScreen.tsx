import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { getBottleStored } from '../../state/wineSelectors';
import { PastNote } from '../components/PastNote';
import { getIsPastKnown } from '../state/monthAgo';
import { useCellarStatistics } from '../useCellarStatistics';
import { CellarValueChart } from './components/CellarValueChart';
import { CellarValueHeader } from './components/CellarValueHeader';
import { CellarValueTopRow } from './components/CellarValueTopRow';
import { ValueAndVoteGraph } from './components/ValueAndVoteGraph';

/** How the cellar's value has developed, and what it's made of. */
export function VWCCellarValueScreen() {
  const { status, askWines, askPast } = useCellarStatistics();
  const isPastKnown = useAppSelector(getIsPastKnown);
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
