import { useAwaited } from '@/_shared/blocks/page-status/useAwaited';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { useWhen } from '@/app/core/useWhen';
import { configSlice } from '@/services/configuration/state/configSlice';
import { aloneRow, memberRows, ownRequest, requestRows } from './model/familyRows';
import { retrieveMyGroupInfo } from './multiAccountThunks';
import { multiAccountSlice } from './state/multiAccountSlice';

const { retrieveMultiaccountEnabledThisCountry } = configSlice.actions;
const { getMultiAccountMyGroupInfo, getMyGroupInfoError } = multiAccountSlice.selectors;

/** The members of the family: cached data is returned at once, and a new request is always sent. */
export function useFamily() {
  const dispatch = useThunkAppDispatch();
  const sharing = useAppSelector(configSlice.selectors.getMultiAccountEnabledForThisCountry);
  const isOffline = useIsOffline();
  const group = useAppSelector(getMultiAccountMyGroupInfo);
  const hasFailed = useAppSelector((state) => !!getMyGroupInfoError(state));
  const me = useAppSelector(authSlice.selectors.userInfoData);

  // It comes with the home's data, which may have failed to load.
  const settings = useAwaited(sharing !== undefined, () => dispatch(retrieveMultiaccountEnabledThisCountry()));

  const reload = async () => {
    if (sharing === undefined) settings.onRetry();
    else await dispatch(retrieveMyGroupInfo());
  };
  useWhen(!isOffline && sharing, () => void dispatch(retrieveMyGroupInfo()));

  const members = memberRows(group, me);
  const missing: PageStatusName = isOffline ? 'offline' : hasFailed && sharing ? 'failed' : 'loading';
  return {
    /** Undefined until the home's data is loaded; null where it isn't available. */
    sharing,
    status: group ? undefined : (settings.status ?? missing),
    reload,
    members: members.length === 0 && me ? [aloneRow(me)] : members,
    requests: requestRows(group, me),
    ownRequest: ownRequest(group, me),
  };
}
