import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';
import { filterPromosByCountry, isDeal, sortPromos } from '../model/deals';
import { useDiscoverItems } from './useDiscoverItems';

/** The deals for the person's country, in their order. */
export function useDeals() {
  const { items, pending, reload } = useDiscoverItems();
  const country = useAppSelector(utilsSlice.selectors.getJWTCountry);
  // Both filters return new arrays, so sortPromos, which sorts in place, never touches the list in
  // the store.
  const deals = sortPromos(filterPromosByCountry({ promos: items.filter(isDeal), country }) ?? []);
  // Deals on hand hide a pending or failed request. Without them, a finished request gives
  // 'empty', which also covers deals that are all for other countries.
  return { deals, status: deals.length > 0 ? undefined : (pending ?? ('empty' as const)), reload };
}
