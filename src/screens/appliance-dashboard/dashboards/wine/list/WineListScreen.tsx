import { useKuvRoute } from '@/app/core/useKuvRoute';
import { CellarPages } from './CellarPages';
import { WinesOfStatistic } from './WinesOfStatistic';

/** The pages for the active cellar's wines. If opened from a statistic, only the wines of its country or grape. */
export function WineListScreen() {
  const { params } = useKuvRoute<'WineList'>();
  if (params.fromCountryStats || params.fromGrapesStats) return <WinesOfStatistic {...params} />;
  return <CellarPages tabView={params.tabView} />;
}
