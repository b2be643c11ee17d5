import { mergeMap } from 'rxjs';
import type { Action } from '@reduxjs/toolkit';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { warrantyEnrollmentData } from '@/services/configuration/model/readEntries';
import type { UserInfoPatch } from '@/services/configuration/model/requests';
import { configSlice } from '@/services/configuration/state/configSlice';
import { configEpic } from './configEpic';
import { underSpinner } from './underSpinner';

const { actions } = configSlice;
const { authMicroservice, configMicroservice: client } = httpClients;
const { getIsDemoMode } = demoSlice.selectors;

const surveyOf = ({ pgCycleSurvey }: UserInfoPatch, type: 'WM/WD' | 'DW') =>
  pgCycleSurvey?.find(({ applianceType }) => applianceType === type);

/** Stores only what is there: the changes in the demo, and what the cloud tells unasked, which may not be all. */
function storeGiven(given: UserInfoPatch): Action[] {
  const [laundry, dishes] = [surveyOf(given, 'WM/WD'), surveyOf(given, 'DW')];
  return [
    ...(typeof given.userDnd === 'boolean' ? [actions.storeUserDoNotDisturb(given.userDnd)] : []),
    ...(laundry ? [actions.storePgLastCycleSurveyWMWD(laundry)] : []),
    ...(dishes ? [actions.storePgLastCycleSurveyDW(dishes)] : []),
  ];
}

/** The cloud responds to a change with all stored values, not only the changed ones. */
const storeKnown = (known: UserInfoPatch): Action[] => [
  actions.storeUserDoNotDisturb(known.userDnd === true),
  actions.storePgLastCycleSurveyWMWD(surveyOf(known, 'WM/WD') ?? {}),
  actions.storePgLastCycleSurveyDW(surveyOf(known, 'DW') ?? {}),
];

/** The person's choices that the cloud stores, and what the home asks them about. */
export const personEpics = [
  /** A change cancels a read that is in progress: its older response would overwrite the change. */
  defineEpic<Action>(
    'retrieveUserInfo',
    [actions.retrieveUserInfo, actions.updateUserInfo],
    'latest',
    (action, state) =>
      actions.updateUserInfo.match(action) || getIsDemoMode(state)
        ? []
        : untilSessionEnds(authMicroservice.getUserInfo().pipe(mergeMap(({ data }) => storeGiven(data.payload)))),
    { failureText: 'error in retrieveUserInfo' },
  ),

  defineEpic(
    'updateUserInfoEpic',
    actions.updateUserInfo,
    'inTurn',
    ({ payload: changes }, state) =>
      getIsDemoMode(state)
        ? storeGiven(changes)
        : untilSessionEnds(
            authMicroservice.updateUserInfo(changes).pipe(mergeMap(({ data }) => storeKnown(data.payload))),
          ),
    { failureText: 'error in update user info epic' },
  ),

  configEpic('retrieveAllHowToMultiAccountEpic', {
    on: actions.retrieveAllHowToMultiAccount,
    call: () => underSpinner(client.getAllHowToMultiAccount()),
    store: (list) => actions.storeHowToMultiAccount(list),
  }),

  configEpic('retrieveWarrantyDataEnrollmentRequestEpic', {
    on: actions.warrantyDataEnrollmentRequest,
    call: (_, state) => (getIsDemoMode(state) ? undefined : client.getWarrantyDataEnrollmentRequest()),
    store: ({ payload }) => actions.storeWarrantyDataEnrollmentRequestConfig(warrantyEnrollmentData(payload)),
  }),
];
