/*
 * Shows the hints of the route's selected category, or the categories if there's none; `key`
 * resets the list's state.
 */
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { DiscoverViewShared } from './components/DiscoverViewShared';
import { HintsList } from './components/HintsList';

export function DiscoverScreen() {
  const { code, title } = useKuvRoute<'TipsHints'>().params.selectedCategory ?? {};
  return code ? <HintsList key={code} category={code} label={title} /> : <DiscoverViewShared />;
}
