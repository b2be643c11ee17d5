import { useKuvRoute } from '@/app/core/useKuvRoute';
import { CellarPages } from './CellarPages';
import { WinesOfStatistic } from './WinesOfStatistic';

/** The pages of the open cellar's wines; or, out of a statistic, those of one country or grape. */
export function WineListScreen() {
  const { params } = useKuvRoute<'WineList'>();
  if (params.fromCountryStats || params.fromGrapesStats) return <WinesOfStatistic {...params} />;
  return <CellarPages tabView={params.tabView} />;
}
