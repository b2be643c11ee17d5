import { useEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';
import { assistantsSlice } from './state/assistantsSlice';

const { actions, selectors } = assistantsSlice;

/** Which assistants are linked, asked anew when a page opens. */
export function useLinks() {
  const dispatch = useAppDispatch();
  const linked = useAppSelector(selectors.getLinked);
  const hasFailed = useAppSelector(selectors.hasFailed);
  const isOffline = useAppSelector(utilsSlice.selectors.getIsOffline);
  const reload = () => dispatch(actions.smartHomeLinkVerify());
  useEffect(() => {
    if (!isOffline) dispatch(actions.smartHomeLinkVerify());
  }, [dispatch, isOffline]);

  const missing: PageStatusName = isOffline ? 'offline' : hasFailed ? 'failed' : 'loading';
  return { linked: linked ?? [], status: linked ? undefined : missing, hasFailed, reload };
}
