import { useKuvRoute } from '@/app/core/useKuvRoute';
import { CellarPages } from './CellarPages';
import { PartOfWines } from './PartOfWines';

/** The pages for the active cellar's wines. If opened from a statistic or the rack, only a part of them. */
export function WineListScreen() {
  const { params } = useKuvRoute<'WineList'>();
  if (params.fromCountryStats || params.fromGrapesStats || params.shelf) return <PartOfWines {...params} />;
  return <CellarPages tabView={params.tabView} />;
}
