import type { Action } from '@reduxjs/toolkit';
import {
  bufferTime,
  catchError,
  concat,
  concatMap,
  defer,
  delay,
  EMPTY,
  filter,
  first,
  map,
  of,
  race,
  retry,
  throwError,
  timeout,
  timer,
  type Observable,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { patience } from '@/app/core/patience';
import { whileEnrolling } from '../../epics/whileEnrolling';
import { BLE_DEVICES_SEARCH_TIMEOUT_MS } from '../../model/bleDevices';
import { isExpectedAppliance } from '../../model/enrollmentCheck';
import { BleManagerService } from '../../radio/BleManagerService';
import { macSuffixOf } from '../../radio/model/bleProtocol';
import { BleState } from '../../radio/model/BleState';
import { ConnectionStatusEnum } from '../../radio/model/ConnectionStatusEnum';
import { hangUp } from '../../radio/raceToConnect';
import { WifiService, type ApplianceConnection } from '../../radio/WifiService';
import { enrollmentActions, enrollmentSelectors as enrollment } from '../../state/enrollmentSlice';
import { FirmwareUpdateStatus, otaSlice } from '../../state/otaSlice';
import { BleUpdateFirmwareService } from './BleUpdateFirmwareService';
import { FWVersionStatus } from './model/firmwareRecords';
import { activityOf, type UpdateStep } from './model/updateSteps';
import { precedes } from './model/versions';
import { offeredFirmware } from './offeredFirmware';
import { pollingUpdateFirmware } from './pollingUpdateFirmware';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';
import { UpdateFirmwareService } from './UpdateFirmwareService';

const SEARCH_PATIENCE_MS = 20_000;
const DOWNLOAD_PATIENCE_MS = 180_000;
const AFTER_DOWNLOAD_MS = 5000;
/** Joining is retried, as the access point takes a while to open, but not against the person's will. */
const JOIN_RETRIES = {
  count: 3,
  delay: (error: ApplianceConnection) => (error.isDeclined ? throwError(() => error) : timer(3000)),
};
const INSTALL_PATIENCE_MS = 300_000;
const RESTART_PATIENCE_MS = 30_000;

const { actions, selectors } = firmwareUpdateSlice;
const { CONNECTION_ERROR, UPDATE_ERROR, ALREADY_UPDATED, UPDATE_SUCCESS } = FWVersionStatus;
const { updateLocalOtaStatus } = otaSlice.actions;

const ble = () => BleUpdateFirmwareService.getInstance();
const done = (step: UpdateStep) => actions.setActionList([activityOf(step)]);
const end = (status: FWVersionStatus) => [actions.setFWStatusErrorUpdateSuccess(status), actions.cleanBle()];
const failed = () => [updateLocalOtaStatus({ status: FirmwareUpdateStatus.FAILED }), ...end(UPDATE_ERROR)];

const until = [actions.cleanBle];
const whileConnecting = { until, onFailure: () => end(CONNECTION_ERROR) };
const whileUpdating = { until, onFailure: failed };

/** The appliance that was chosen in the search, or else all of its type that are nearby. */
function findDevices(state: AppState): Observable<string[]> {
  const { deviceIdentifier, applianceTypeName } = enrollment.getApplianceData(state);
  if (deviceIdentifier) return of([deviceIdentifier]);
  hangUp();
  return ble()
    .searchDevices(applianceTypeName ?? selectors.getApplianceType(state) ?? '')
    .pipe(
      map(({ id }) => id),
      bufferTime(BLE_DEVICES_SEARCH_TIMEOUT_MS),
      first((ids) => ids.length > 0),
      timeout(SEARCH_PATIENCE_MS),
    );
}

/** Asks one after the other, as only the answer tells which of them is meant. */
function askForFirmware(_: Action, state: AppState) {
  const ask = (deviceId: string) =>
    ble()
      .readFirmwareInfo(deviceId)
      .pipe(
        filter((told) => !!told.fwVersion && isExpectedAppliance(enrollment.getApplianceData(state), told)),
        map(({ fwVersion, fwLabel }) => ({ deviceId, fwVersion, fwLabel })),
        catchError(() => EMPTY),
      );
  const { setDeviceId, storeToldFirmware } = enrollmentActions;
  return BleManagerService.getInstance()
    .requestAccess()
    .pipe(
      first((status) => status === BleState.PoweredOn),
      concatMap(() => findDevices(state)),
      concatMap((deviceIds) => concat(...deviceIds.map(ask))),
      first(),
      concatMap(({ deviceId, fwVersion, fwLabel }) => [
        setDeviceId(deviceId),
        storeToldFirmware({ fwVersion, fwLabel }),
        actions.getLocalOtaFirmware(),
      ]),
    );
}

async function joinForUpdate(state: AppState) {
  const { applianceTypeName = '', macAddress = '' } = enrollment.getApplianceData(state);
  const connection = await WifiService.getInstance().connectApplianceWifiOTA(
    applianceTypeName,
    macSuffixOf(macAddress),
  );
  if (connection.status !== ConnectionStatusEnum.CONNECTED)
    throw Object.assign(new Error('The access point for updates was not joined'), connection);
}

/** The steps of an attempt, in order. Each dispatches the action of the next one, or `end`. */
export const updateEpics = [
  /** Doesn't request Bluetooth itself. The page does that, as it can explain what is missing. */
  defineEpic('bleCheckBarrierFirmwareEpic', actions.bleCheckBarrierFw, 'latest', (_, state) => {
    NavigationService.navigate('BleFirmwareUpdate');
    return [
      actions.resetFirmwareUpdate(),
      actions.setApplianceTypeFW(enrollment.getApplianceTypeName(state)),
      actions.setSerialNumberFW(enrollment.getSerialNumber(state)),
    ];
  }),

  whileEnrolling('bleFwInfoRequestEpic', actions.startBleFwLogging, askForFirmware, whileConnecting),
  whileEnrolling(
    'bleFwInfoRequestDuringEnrollEpic',
    actions.startBleFwLoggingDuringEnroll,
    askForFirmware,
    whileConnecting,
  ),

  whileEnrolling(
    'getLocalOtaFwBySerialEpic',
    actions.getLocalOtaFirmware,
    (_, state) =>
      offeredFirmware(state)?.pipe(
        concatMap(function* ({ info, file }): Generator<Action> {
          yield actions.storeFwInfo(info);
          if (!info.availableUpdate) yield* end(ALREADY_UPDATED);
          // Without the file's address there is no update that could have failed.
          else if (!file.url) yield* end(UPDATE_ERROR);
          else yield* [done('END_CHECK'), actions.setFileDownload(file), actions.startDownloadOtaFile(file)];
        }),
      ) ?? end(UPDATE_ERROR),
    whileUpdating,
  ),

  whileEnrolling(
    'startDownloadFileOtaEpic',
    actions.startDownloadOtaFile,
    ({ payload }, state) => {
      const file = selectors.getFileToDownload(state) ?? payload;
      if (!file) throw new Error('No file has been named');
      return defer(() => UpdateFirmwareService.getInstance().downloadFileOta(file)).pipe(
        timeout(DOWNLOAD_PATIENCE_MS),
        delay(AFTER_DOWNLOAD_MS),
        concatMap(() => {
          logger.log('connessione al wifi per passaggio file to upload');
          return [actions.connectToWifiForOTA(), done('END_DOWNLOAD')];
        }),
      );
    },
    { ...whileUpdating, failureText: 'get error START DOWNLOAD OTA FILE: ' },
  ),

  whileEnrolling(
    'connectToWifiForLocalOTA',
    actions.connectToWifiForOTA,
    (_, state) =>
      concat(
        silently(ble().switchToLocalUpdate(enrollment.getDeviceId(state) ?? '')),
        // Triggers the permission dialog for scanning networks, if the phone needs it.
        silently(defer(() => WifiService.getInstance().getWifiStatus())),
        silently(defer(() => joinForUpdate(state)).pipe(retry(JOIN_RETRIES))),
        defer(() => UpdateFirmwareService.getInstance().meetAppliance()).pipe(map(() => done('END_JOIN'))),
        of(actions.setMayBeInstalling(enrollment.getSerialNumber(state))),
        defer(() => UpdateFirmwareService.getInstance().handOver()).pipe(map(() => done('END_TRANSFER'))),
        // A phone that sleeps meanwhile can't ask the appliance.
        race(pollingUpdateFirmware(), patience(INSTALL_PATIENCE_MS).pipe(map(() => false))).pipe(
          concatMap((isSuccess) => (isSuccess ? [done('END_INSTALL'), actions.finalBleFwLogging()] : failed())),
        ),
      ),
    whileUpdating,
  ),

  /** An appliance that is still restarting counts as updated. One that reports the old version counts as failed. */
  whileEnrolling(
    'bleFinalConnectionFwUpdateEpic',
    actions.finalBleFwLogging,
    (_, state) => {
      const target = selectors.getFwInfo(state)?.initialFwVersion ?? '';
      return defer(() => WifiService.getInstance().leaveAppliance()).pipe(
        concatMap(() => ble().readFirmwareInfo(enrollment.getDeviceId(state) ?? '')),
        timeout(RESTART_PATIENCE_MS),
        map(({ fwVersion = target }) => fwVersion),
        catchError(() => of(target)),
        concatMap((version) =>
          precedes(version, target)
            ? failed()
            : [
                updateLocalOtaStatus({ status: FirmwareUpdateStatus.SUCCEEDED }),
                enrollmentActions.setFirmwareVersion(version),
                ...end(UPDATE_SUCCESS),
              ],
        ),
      );
    },
    whileUpdating,
  ),

  defineEpic(
    'cleanBleEpic',
    actions.cleanBle,
    'inTurn',
    () => {
      BleUpdateFirmwareService.destroyInstance();
      UpdateFirmwareService.destroyInstance();
      void WifiService.getInstance().leaveAppliance();
    },
    { failureText: 'Uncaught error in clean-ble epic:' },
  ),
];
