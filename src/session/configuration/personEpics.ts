import { map, mergeMap } from 'rxjs';
import type { Action } from '@reduxjs/toolkit';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { ElectronicDeviceDeviceType } from '@/services/configuration/model/configEnums';
import { warrantyEnrollmentData } from '@/services/configuration/model/readEntries';
import type { UserInfoPatch } from '@/services/configuration/model/requests';
import { configSlice } from '@/services/configuration/state/configSlice';
import { underSpinner } from './underSpinner';

const { actions } = configSlice;
const { authMicroservice, configMicroservice: client } = httpClients;
const { getIsDemoMode } = demoSlice.selectors;

const openPage = () => NavigationService.getNavigation()?.getCurrentRoute()?.key;

const surveyOf = ({ pgCycleSurvey }: UserInfoPatch, type: 'WM/WD' | 'DW') =>
  pgCycleSurvey?.find(({ applianceType }) => applianceType === type);

/** In the demo only the changed values are stored. */
function storeChosen(chosen: UserInfoPatch): Action[] {
  const [laundry, dishes] = [surveyOf(chosen, 'WM/WD'), surveyOf(chosen, 'DW')];
  return [
    ...(chosen.userDnd === undefined ? [] : [actions.storeUserDoNotDisturb(chosen.userDnd)]),
    ...(laundry ? [actions.storePgLastCycleSurveyWMWD(laundry)] : []),
    ...(dishes ? [actions.storePgLastCycleSurveyDW(dishes)] : []),
  ];
}

/** The cloud responds with all stored values, not only the changed ones. */
const storeKnown = (known: UserInfoPatch): Action[] => [
  actions.storeUserDoNotDisturb(known.userDnd === true),
  actions.storePgLastCycleSurveyWMWD(surveyOf(known, 'WM/WD') ?? {}),
  actions.storePgLastCycleSurveyDW(surveyOf(known, 'DW') ?? {}),
];

/** Data that the cloud stores for the person: choices, profiles, accessories, and procedures in progress. */
export const personEpics = [
  /** A change cancels a read that is in progress: its older response would overwrite the change. */
  defineEpic<Action>(
    'retrieveUserInfo',
    [actions.retrieveUserInfo, actions.updateUserInfo],
    'latest',
    (action, state) =>
      actions.updateUserInfo.match(action) || getIsDemoMode(state)
        ? []
        : untilSessionEnds(authMicroservice.getUserInfo().pipe(mergeMap(({ data }) => storeKnown(data.payload)))),
    { failureText: 'error in retrieveUserInfo' },
  ),

  defineEpic(
    'updateUserInfoEpic',
    actions.updateUserInfo,
    'inTurn',
    ({ payload: changes }, state) =>
      getIsDemoMode(state)
        ? storeChosen(changes)
        : untilSessionEnds(
            authMicroservice.updateUserInfo(changes).pipe(mergeMap(({ data }) => storeKnown(data.payload))),
          ),
    { failureText: 'error in update user info epic' },
  ),

  requestEpic('retrieveAllHowToMultiAccountEpic', {
    on: actions.retrieveAllHowToMultiAccount,
    call: () => underSpinner(client.getAllHowToMultiAccount()),
    store: (list) => actions.storeHowToMultiAccount(list),
    failureText: 'error in retrieveAllHowToMultiAccountEpic',
  }),

  requestEpic('retrieveWarrantyDataEnrollmentRequestEpic', {
    on: actions.warrantyDataEnrollmentRequest,
    call: (_, state) => (getIsDemoMode(state) ? undefined : client.getWarrantyDataEnrollmentRequest()),
    store: ({ payload }) => actions.storeWarrantyDataEnrollmentRequestConfig(warrantyEnrollmentData(payload)),
    failureText: 'error in retrieveWarrantyDataEnrollmentRequestEpic',
  }),

  requestEpic('retrieveAllergicProfileEpic', {
    on: actions.retrieveAllergicProfile,
    call: () => client.retrieveAllergicProfile(),
    store: ({ payload }) => actions.storeAllergicProfile(payload ?? {}),
    loader: actions.setAllergicProfileLoader,
    failureText: 'error in retrieveAllergicProfile',
    onFailure: () => [actions.setAllergicProfileUnread(true)],
  }),

  requestEpic('setAllergicProfileEpic', {
    on: actions.setAllergicProfile,
    call({ allergicProfile }) {
      const page = openPage();
      return client.setAllergicProfile(allergicProfile).pipe(map(({ status }) => ({ status, data: page })));
    },
    store: (page, { completion, isFromOption, activeApplianceId }, state) => {
      // The person may have left the page while the request was running.
      if (page === openPage())
        NavigationService.navigate('AllergicSuccess', {
          completion,
          isFromOption,
          activeApplianceId: activeApplianceId || appliancesSlice.selectors.getActiveApplianceId(state),
        });
      return actions.retrieveAllergicProfile();
    },
    loader: actions.setAllergicProfileLoader,
    failureText: 'error in setAllergicProfileEpic',
    onFailure: () => [actions.setAllergicProfileUnsaved(true), actions.retrieveAllergicProfile()],
  }),

  /** Registers an accessory for the person, if it isn't registered yet. */
  requestEpic('retrieveElectronicDeviceConfigEpic', {
    on: actions.retrieveElectronicDeviceConfig,
    call: (wanted) => (wanted.deviceId ? client.getElectronicDevices(wanted) : undefined),
    store: (devices, { deviceId = '' }, state) => {
      const person = authSlice.selectors.userInfoData(state)?.sfPersonAccountId ?? '';
      const isKnown = devices?.some((device) => device.deviceId === deviceId && device.userId === person);
      const deviceType = ElectronicDeviceDeviceType.COOKING_PROBE;
      return isKnown ? undefined : actions.updateElectronicDeviceConfig({ deviceId, deviceType });
    },
    failureText: 'retrieveElectronicDeviceConfigEpic:',
  }),

  requestEpic('updateElectronicDeviceConfigEpic', {
    on: actions.updateElectronicDeviceConfig,
    call: (device) => {
      if (device.deviceId) return client.updateElectronicDevice(device);
      logger.warn('updateElectronicDeviceConfigEpic: Missing id (', device, ')');
      return undefined;
    },
    failureText: 'updateElectronicDeviceConfigEpic:',
  }),

  requestEpic('updateInstallerAuthorizationRemoteMonitoring', {
    on: actions.updateInstallerAuthorizationRemoteMonitoring,
    call: (change) => client.updateInstallerAuthorization(change),
    store: (answer) => actions.setRemoteMonitoring(answer),
    loader: 'installerAuthorization',
    failureText: 'error in updateInstallerAuthorizationRemoteMonitoring',
  }),
];
