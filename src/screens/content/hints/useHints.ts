import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hintsTipsSlice } from './state/hintsTipsSlice';

const { actions, selectors } = hintsTipsSlice;

/** Requests a list when the page gets focus, when another appliance becomes active, and when the network is back. */
function useList(name: 'hints' | 'categories', isEmpty: boolean, category?: string) {
  const dispatch = useAppDispatch();
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  const isOffline = useIsOffline();
  const isFocused = useIsFocused();
  const outcome = useAppSelector((state) => selectors.getOutcome(state, name));
  const reload = () =>
    dispatch(name === 'hints' ? actions.retrieveHints({ category }) : actions.retrieveHintsCategory());
  useEffect(() => {
    // The dashboard has already requested the categories when it opened, so changing tabs doesn't repeat that.
    const isAsked = name === 'categories' && (outcome === 'asked' || outcome === 'answered');
    if (isFocused && !isAsked) reload();
    // oxlint-disable-next-line react/exhaustive-deps -- these are the reasons to ask
  }, [isFocused, macAddress, isOffline, category]);

  const missing: PageStatusName = outcome === 'answered' ? 'empty' : outcome === 'failed' ? 'failed' : 'loading';
  return { status: isEmpty ? missing : undefined, reload };
}

/** The categories of hints that fit the active appliance. */
export function useHintCategories() {
  const categories = useAppSelector(selectors.hintsCategoryList);
  return { categories, ...useList('categories', categories.length === 0) };
}

/** The active appliance's hints of one category. */
export function useHints(category: string) {
  const isAsked = useAppSelector((state) => selectors.getAskedCategory(state) === category);
  const hints = useAppSelector(selectors.hintsList);
  const { status, reload } = useList('hints', hints.length === 0, category);
  return isAsked ? { hints, status, reload } : { hints: [], status: 'loading' as const, reload };
}
