import { defer, mergeMap } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { resetActiveApplianceIdAndNavigate } from '@/app/frame/analytics/state/analyticsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import {
  changesAppliances,
  isMultiAccountFunctionalityNotAvailable,
  isMultiAccountNewAccessRequest,
} from '@/notifications/model/familyNotices';
import { retrieveMyGroupInfo } from './multiAccountThunks';
import { multiAccountSlice } from './state/multiAccountSlice';

const { retrieveInitialAppliances } = appliancesSlice.actions;
const { storeActiveNotification } = notificationsSlice.actions;

export const familyEpics = [
  /** Returns to the home when the family changes while another member's appliance is open: it may have been removed. */
  defineEpic('followFamily', storeActiveNotification, 'inTurn', ({ payload: { type } }, _, getState) => {
    if (isMultiAccountFunctionalityNotAvailable(type)) {
      const { retrieveMultiaccountEnabledThisCountry } = configSlice.actions;
      return [retrieveMultiaccountEnabledThisCountry(), retrieveInitialAppliances(), multiAccountSlice.actions.reset()];
    }
    if (!isMultiAccountNewAccessRequest(type) && !changesAppliances(type)) return [];
    return defer(() => getStore().dispatch(retrieveMyGroupInfo())).pipe(
      mergeMap(() => {
        if (!changesAppliances(type)) return [];
        const active = appliancesSlice.selectors.getActiveAppliance(getState());
        const identity = authSlice.selectors.userInfoData(getState())?.cognitoIdentityId;
        if (!active?.PK || active.PK === `user#${identity}`) return [retrieveInitialAppliances()];
        const { macAddress } = active;
        return [resetActiveApplianceIdAndNavigate({ macAddress }), retrieveInitialAppliances()];
      }),
    );
  }),
];
