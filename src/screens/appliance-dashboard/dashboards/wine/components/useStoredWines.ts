import { useEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getBottleStored, getLoadedWines } from '../state/wineSelectors';

/** The active appliance's wines. They are requested if they aren't in the store. */
export function useStoredWines(): readonly WineBottle[] {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isMissing = useAppSelector(getLoadedWines) === undefined && macAddress !== '';
  useEffect(() => {
    if (isMissing) dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress));
  }, [dispatch, isMissing, macAddress]);
  return useAppSelector(getBottleStored);
}

/** The status of a page that needs the list of wines. For an inventory without an appliance there is no list. */
export function useWineListStatus(): { status?: PageStatusName; onRetry: () => void } {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const isThere = useAppSelector(getLoadedWines) !== undefined || macAddress === '';
  const hasFailed = useAppSelector(wineCellarSlice.selectors.getWineListFailed);
  const missing = hasFailed ? 'failed' : 'loading';
  return {
    status: isThere ? undefined : missing,
    onRetry: () => void dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress)),
  };
}
