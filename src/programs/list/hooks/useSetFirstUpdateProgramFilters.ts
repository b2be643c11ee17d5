/*
 * Keeps a mark in storage for each appliance whose filters have been changed, and mirrors it as a
 * flag in the store. The hook reads the mark when the appliance changes, and `markFiltersUpdated`
 * sets it.
 */
import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import type { AppDispatch } from '@/app/core/storeHandle';
import { storage } from '@/platform/storage/storage';
import { utilsSlice } from '@/services/state/utilsSlice';

const { setIsFirstUpdateProgramFilters } = utilsSlice.actions;

const keyOf = (applianceId: string) => `@firstUpdateProgramFilters${applianceId}`;
const logged = (error: unknown) => logger.warn('[programs] the mark of the filters is out of reach', error);

/** Tells the store whether this appliance's programs have never been filtered. */
export function useSetFirstUpdateProgramFilters(applianceId: string | undefined) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!applianceId) return undefined;
    // After a switch to another appliance, a late answer for the previous one must not overwrite
    // the flag.
    let isWanted = true;
    storage
      .getItem(keyOf(applianceId))
      .then((mark) => isWanted && dispatch(setIsFirstUpdateProgramFilters(mark == null)))
      .catch(logged);
    return () => {
      isWanted = false;
    };
  }, [applianceId, dispatch]);
}

export const markFiltersUpdated = (applianceId: string) => (dispatch: AppDispatch) => {
  // The flag changes without waiting for storage, so it does so even if the write fails.
  dispatch(setIsFirstUpdateProgramFilters(false));
  storage.setItem(keyOf(applianceId), 'false').catch(logged);
};
