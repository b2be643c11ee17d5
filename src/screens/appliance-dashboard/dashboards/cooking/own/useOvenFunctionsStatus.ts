import { useLayoutEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { NO_PACKAGE } from '../../ovens/model/JollyPackage';
import { getCanAppendJollyFunction, getJollyPackageReference } from '../../ovens/state/ovenFacts';
import { ovenFeaturesSlice } from '../../ovens/state/ovenFeaturesSlice';

const { actions, selectors } = ovenFeaturesSlice;

const getLackingPackage = (state: AppState) =>
  getCanAppendJollyFunction(state) ? NO_PACKAGE : getJollyPackageReference(state);

/**
 * Loads the package of functions that the oven reports, if it isn't in the store. Until then the list counts as
 * loading, not as empty.
 */
export function useOvenFunctionsStatus(isShown: boolean) {
  const dispatch = useAppDispatch();
  const lacking = useAppSelector(getLackingPackage);
  const hasFailed = useAppSelector(selectors.getHasJollyReadingFailed);
  const isReading = useLoader('jollyReading');
  const isWanted = isShown && lacking !== NO_PACKAGE;

  // A layout effect also runs when its page is back from below another oven's, which an answer may have missed.
  useLayoutEffect(() => {
    if (isWanted) dispatch(actions.retrieveJollyFunction());
  }, [dispatch, isWanted, lacking]);

  if (!isWanted || !(isReading || hasFailed)) return undefined;
  const status: PageStatusName = isReading ? 'loading' : 'failed';
  return { status, onRetry: () => void dispatch(actions.retrieveJollyFunction()) };
}
