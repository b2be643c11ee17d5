import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** Whether the open appliance belongs to somebody else in the family. */
export const useIsShared = () =>
  useAppSelector((state) => {
    const identity = authSlice.selectors.userInfoData(state)?.cognitoIdentityId;
    const owner = appliancesSlice.selectors.getActiveAppliance(state)?.PK;
    return !!identity && !!owner && owner !== `user#${identity}`;
  });
