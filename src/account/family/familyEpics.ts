import { defer, mergeMap } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { mqttEventReceived } from '@/appliances/live/state/mqttSlice';
import { FamilyNotice, isFamilyNotice } from './model/familyNotices';
import { retrieveMyGroupInfo } from './multiAccountThunks';

const { retrieveInitialAppliances, setActiveApplianceId } = appliancesSlice.actions;

export const familyEpics = [
  /** Who looks at another's appliance when the family changes goes back to the home: it may be gone. */
  defineEpic('followFamily', mqttEventReceived, 'inTurn', ({ payload }, _, getState) => {
    const { category } = payload;
    if (!isFamilyNotice(category)) return [];
    return defer(() => getStore().dispatch(retrieveMyGroupInfo())).pipe(
      mergeMap(() => {
        if (category === FamilyNotice.NEW_ACCESS_REQUEST) return [];
        const active = appliancesSlice.selectors.getActiveAppliance(getState());
        const identity = authSlice.selectors.userInfoData(getState())?.cognitoIdentityId;
        if (!active?.PK || active.PK === `user#${identity}`) return [retrieveInitialAppliances()];
        NavigationService.resetStart(CoreScreen.MyAppliances);
        return [setActiveApplianceId(null), retrieveInitialAppliances()];
      }),
    );
  }),
];
