import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { waysToAssistance } from './model/waysToAssistance';
import { supportSlice } from './state/supportSlice';

/** The support contacts. Requests them if they aren't in the store yet. */
export function useAssistance() {
  const dispatch = useAppDispatch();
  const assistance = useAppSelector(supportSlice.selectors.getAssistance);
  const isKnown = assistance !== undefined;
  useEffect(() => {
    if (!isKnown) dispatch(supportSlice.actions.retrieveAssistance());
  }, [dispatch, isKnown]);
  return waysToAssistance(assistance);
}
