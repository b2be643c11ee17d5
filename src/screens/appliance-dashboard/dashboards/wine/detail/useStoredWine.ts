import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getBottleStored, getLoadedWines, getWine } from '../state/wineSelectors';
import { wholeWine } from './model/bottleDraft';

/** The wines of the open appliance, which are asked for where nobody has done so. */
export function useStoredWines(): readonly WineBottle[] {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isMissing = useAppSelector(getLoadedWines) === undefined && macAddress !== '';
  useEffect(() => {
    if (isMissing) dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress));
  }, [dispatch, isMissing, macAddress]);
  return useAppSelector(getBottleStored);
}

/** The wine as it stands in the list now. The one that a page was opened with is as old as the page. */
export function useStoredWine(item: WineBottle): WineBottle {
  useStoredWines();
  return wholeWine(useAppSelector((state) => getWine(state, item.id)) ?? item);
}
