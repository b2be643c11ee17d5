/*
 * Reacts to two actions about the person's account. A consent goes to the server first, then into
 * the stored user data, and only then into the Redux state, so a failed step leaves the later ones
 * undone. The CRM update waits for a session, whose account id and token it needs, and changes
 * nothing in the state.
 */
import { catchError, EMPTY, filter, map, mergeMap, switchMap } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { httpClients } from '@/services/httpClients';
import { AuthDataService } from '../session/AuthDataService';
import { patchPersonAccount } from './patchPersonAccount';
import { authSlice } from '../state/authSlice';
import { UserInfoDataStore } from '../session/UserInfoDataStore';

const { actions, selectors } = authSlice;
const { authMicroservice } = httpClients;

/** A consent without a version keeps the stored version. */
const setUserInfoRemoteMonitoring = defineEpic(
  'setUserInfoRemoteMonitoring',
  actions.setUserInfoRemoteMonitoring,
  'latest',
  ({ payload }, _, getState) => {
    // `||` instead of `??` lets an empty version count as missing too: with '' in the action and
    // '2' in the state, '2' is sent. If there is neither, the version is undefined.
    const given = selectors.userInfoData(getState())?.rmp?.privacyPolicyVersion;
    const rmp = { privacyPolicyVersion: payload.privacyPolicyVersion || given };
    // The person is read again after the answer, so changes made during the request are kept. If
    // there is no person by then, nothing is stored.
    return authMicroservice.setUserInfoRemoteMonitoring(rmp).pipe(
      map(() => selectors.userInfoData(getState())),
      filter((userInfo) => userInfo !== null),
      switchMap((userInfo) => {
        // A copy, because objects from the Redux state mustn't be changed in place. `rmp` is
        // replaced as a whole, not merged.
        const changed = { ...userInfo, rmp };
        return UserInfoDataStore.getInstance()
          .updateUserInfoData(changed)
          .pipe(map(() => actions.setUserInfoData(changed)));
      }),
    );
  },
  { failureText: '[ERROR in setUserInfoRemoteMonitoringEpic]' },
);

/** Marks the person's CRM account as created by the app, as soon as there is a session. */
const updateSalesforceUserEpic = defineEpic(
  'updateSalesforceUser',
  actions.updateSalesforceUser,
  'latest',
  () =>
    silently(
      untilSessionEnds(AuthDataService.getInstance().getAuthData$()).pipe(
        catchError(() => EMPTY),
        filter((authData) => authData !== undefined),
        mergeMap((authData) =>
          patchPersonAccount(authData, {
            External_Source__c: 'IoT Mobile App',
            Registration_Sub_Channel__c: 'kUv',
          }),
        ),
      ),
    ),
  { failureText: '[UPDATE_SALESFORCE_USER error]' },
);

export const profileEpics = [setUserInfoRemoteMonitoring, updateSalesforceUserEpic];
