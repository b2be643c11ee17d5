import { useEffect } from 'react';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { awaitedOwner, memberRows, requestRows } from './model/familyRows';
import { retrieveMyGroupInfo } from './multiAccountThunks';
import { multiAccountSlice } from './state/multiAccountSlice';

const { getMultiAccountMyGroupInfo, getMyGroupInfoError } = multiAccountSlice.selectors;

/** Who belongs to the family: known at once when it was read before, and read again in any case. */
export function useFamily() {
  const dispatch = useThunkAppDispatch();
  const sharing = useAppSelector(configSlice.selectors.getMultiAccountEnabledForThisCountry);
  const isOffline = useAppSelector(utilsSlice.selectors.getIsOffline);
  const group = useAppSelector(getMultiAccountMyGroupInfo);
  const hasFailed = useAppSelector((state) => !!getMyGroupInfoError(state));
  const ownEmail = useAppSelector((state) => authSlice.selectors.userInfoData(state)?.email);

  const reload = () => dispatch(retrieveMyGroupInfo());
  useEffect(() => {
    if (sharing && !isOffline) void dispatch(retrieveMyGroupInfo());
  }, [dispatch, sharing, isOffline]);

  const missing: PageStatusName = isOffline ? 'offline' : hasFailed && sharing ? 'failed' : 'loading';
  return {
    /** Nothing until the home has told; null where it isn't offered. */
    sharing,
    status: group ? undefined : missing,
    reload,
    members: memberRows(group, ownEmail),
    requests: awaitedOwner(group, ownEmail) ? [] : requestRows(group),
    /** Whose answer the person waits for. */
    awaited: awaitedOwner(group, ownEmail),
  };
}
