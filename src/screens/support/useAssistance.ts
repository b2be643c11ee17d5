import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { waysToAssistance } from './model/waysToAssistance';
import { supportSlice } from './state/supportSlice';

/** Whom to call or write to. Asks the cloud where nobody has yet. */
export function useAssistance() {
  const dispatch = useAppDispatch();
  const assistance = useAppSelector(supportSlice.selectors.getAssistance);
  const isKnown = assistance !== undefined;
  useEffect(() => {
    if (!isKnown) dispatch(supportSlice.actions.retrieveAssistance());
  }, [dispatch, isKnown]);
  return waysToAssistance(assistance);
}
