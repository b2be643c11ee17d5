/*
 * Gives pages the linked assistants together with a page status for the time when there is no
 * list, and requests the list through the slice while online.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useWhen } from '@/app/core/useWhen';
import { assistantsSlice } from './state/assistantsSlice';

const { actions, selectors } = assistantsSlice;

/** The linked assistants, requested again whenever a page opens. */
export function useLinks() {
  const dispatch = useAppDispatch();
  const linked = useAppSelector(selectors.getLinked);
  const hasFailed = useAppSelector(selectors.hasFailed);
  const isOffline = useIsOffline();
  const reload = () => dispatch(actions.smartHomeLinkVerify());
  useWhen(!isOffline, reload);

  // Being offline outranks an earlier failure, and a failure outranks loading.
  const missing: PageStatusName = isOffline ? 'offline' : hasFailed ? 'failed' : 'loading';
  // Once a list is there, even an empty one, the status is undefined. A later failure or lost
  // connection therefore doesn't replace the list; hasFailed is returned separately to report it.
  return { linked: linked ?? [], status: linked ? undefined : missing, hasFailed, reload };
}
