import { useAppSelector } from '@/app/core/hooks';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { useStoredWines } from '../components/useStoredWines';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getWine } from '../state/wineSelectors';
import { wholeWine } from '../model/wholeWine';

/** The current version of the wine in the store. The one in the route's parameters may be outdated. */
export function useStoredWine(item: WineBottle): WineBottle {
  useStoredWines();
  const listed = useAppSelector((state) => getWine(state, item.id));
  const single = useAppSelector(wineCellarSlice.selectors.getSingleBottle);
  // A new wine has no id yet.
  return wholeWine(listed ?? (single && single.id === item.id ? single : item));
}
