import { defer, mergeMap } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { perSession } from '@/app/core/untilSessionEnds';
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
  /** Reads the family and its appliances again after news of it. The page of one that has gone leads home by itself. */
  defineEpic('followFamily', storeActiveNotification, 'inTurn', ({ payload: notice }) => {
    const { type } = notice;
    if (isMultiAccountFunctionalityNotAvailable(type)) {
      const { retrieveMultiaccountEnabledThisCountry } = configSlice.actions;
      return [retrieveMultiaccountEnabledThisCountry(), retrieveInitialAppliances(), multiAccountSlice.actions.reset()];
    }
    const isUnknown = mayBeAboutFamily(notice);
    if (!isUnknown && !isMultiAccountNewAccessRequest(type) && !changesAppliances(type)) return [];
    return defer(() => getStore().dispatch(retrieveMyGroupInfo())).pipe(
      mergeMap(() => (isUnknown || changesAppliances(type) ? [retrieveInitialAppliances()] : [])),
    );
  }),
];
