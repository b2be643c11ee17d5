import { defer, mergeMap } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { perSession } from '@/app/core/untilSessionEnds';
import { resetActiveApplianceIdAndNavigate } from '@/app/frame/analytics/state/analyticsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import {
  changesAppliances,
  isFamilyNotice,
  isMultiAccountFunctionalityNotAvailable,
  isMultiAccountNewAccessRequest,
} from '@/notifications/model/familyNotices';
import type { Notice } from '@/notifications/model/Notice';
import { isNoticeType } from '@/notifications/model/NoticeType';
import { retrieveMyGroupInfo } from './multiAccountThunks';
import { multiAccountSlice } from './state/multiAccountSlice';

const { retrieveInitialAppliances } = appliancesSlice.actions;
const { storeActiveNotification } = notificationsSlice.actions;

const SELDOM_MS = 60_000;
const lastReading = perSession(() => ({ at: 0 }));

/** The cloud may have other words for news of the family. So the family is read after any that the app doesn't know. */
function mayBeAboutFamily({ type, historyId, id }: Notice): boolean {
  const isOfCloud = !!(historyId ?? id);
  if (!isOfCloud || isNoticeType(type) || isFamilyNotice(type)) return false;
  const last = lastReading();
  if (Date.now() - last.at < SELDOM_MS) return false;
  last.at = Date.now();
  return true;
}

export const familyEpics = [
  /** Returns to the home when the family changes while another member's appliance is open: it may have been removed. */
  defineEpic('followFamily', storeActiveNotification, 'inTurn', ({ payload: notice }, _, getState) => {
    const { type } = notice;
    if (isMultiAccountFunctionalityNotAvailable(type)) {
      const { retrieveMultiaccountEnabledThisCountry } = configSlice.actions;
      return [retrieveMultiaccountEnabledThisCountry(), retrieveInitialAppliances(), multiAccountSlice.actions.reset()];
    }
    const isUnknown = mayBeAboutFamily(notice);
    if (!isUnknown && !isMultiAccountNewAccessRequest(type) && !changesAppliances(type)) return [];
    return defer(() => getStore().dispatch(retrieveMyGroupInfo())).pipe(
      mergeMap(() => {
        if (isUnknown) return [retrieveInitialAppliances()];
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
