import type { Action } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  concatMap,
  defer,
  EMPTY,
  map,
  of,
  throwIfEmpty,
  timeout,
  timer,
  type Observable,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { httpClients } from '@/services/httpClients';
import { whileEnrolling } from '../../epics/whileEnrolling';
import { hasBluetooth } from '../../model/applianceTraits';
import { ConnectionType } from '../../model/enrollmentEnums';
import type { NextStep } from '../../model/enrollmentRecords';
import { UPDATE_ACCESS_POINT, updateAccessPoint } from '../../radio/model/accessPoints';
import { enrollmentActions, enrollmentSelectors as enrollment } from '../../state/enrollmentSlice';
import { otaSlice } from '../../state/otaSlice';
import { open } from '../../steps';
import { BleUpdateFirmwareService } from './BleUpdateFirmwareService';
import { offeredFirmware } from './offeredFirmware';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';

const LEAD_ON_MS = 2000;
const FIRMWARE_INFO_MS = 10_000;
/** Long enough for the phone to leave the appliance's access point and be online again. */
const REPORT_AFTER_MS = 10_000;

const { actions, selectors } = firmwareUpdateSlice;

/** An update needs Bluetooth and the access point for updates. The appliance must not belong to somebody else. */
function canBeUpdated(state: AppState) {
  const appliance = enrollment.getApplianceData(state);
  return (
    enrollment.getOwner(state)?.isOwnAccount !== false &&
    enrollment.connectionType(state) !== ConnectionType.WIFI &&
    hasBluetooth(appliance) &&
    UPDATE_ACCESS_POINT.test(updateAccessPoint(appliance.applianceTypeName ?? '', '0000'))
  );
}

/** What the cloud hasn't told of its firmware, the appliance does. */
function askForFirmware(state: AppState): Observable<Action> {
  const deviceId = enrollment.getDeviceId(state);
  if (!deviceId || (enrollment.getFirmwareVersion(state) && enrollment.getFwLabel(state))) return EMPTY;
  return defer(() => BleUpdateFirmwareService.getInstance().readFirmwareInfo(deviceId)).pipe(
    timeout(FIRMWARE_INFO_MS),
    map(({ fwVersion, fwLabel }) => enrollmentActions.storeToldFirmware({ fwVersion, fwLabel })),
    catchError(() => EMPTY),
  );
}

const offerBefore = ({ screen, params }: NextStep): NextStep => ({
  screen: 'ApplianceConnectionStatusLocalOtaUpdate',
  params: { navScreen: screen, navParams: params },
});

function leadOn(step: NextStep) {
  open(step);
  return actions.setIsChecking(false);
}

export const offerEpics = [
  whileEnrolling('checkLocalOtaPageEpic', otaSlice.actions.checkLocalOtaPage, ({ payload: next }, state, getState) => {
    const serialNumber = enrollment.getSerialNumber(state);
    const installed = [enrollment.getFirmwareVersion(state), enrollment.getFwLabel(state)];
    logger.log('[startFwLogging - checkLocalOtaPage] check...', serialNumber, ...installed);
    const wasOffered = !!selectors.getNextStep(state) && selectors.getSerialNumberFW(state) === serialNumber;
    if (wasOffered || !canBeUpdated(state)) return [leadOn(next)];

    // Only navigates if the page is still open. Otherwise the check isn't stored as done, and will be repeated.
    const from = NavigationService.getCurrentRouteName();
    function* finish(step: NextStep, ...done: Action[]): Generator<Action> {
      if (NavigationService.getCurrentRouteName() !== from) return yield actions.setIsChecking(false);
      yield* done;
      yield leadOn(step);
    }
    const checked$ = defer(() => offeredFirmware(getState()) ?? EMPTY).pipe(
      concatMap(({ info, file }) => {
        logger.log('[startFwLogging - checkLocalOtaPage] | [CHECK_FIRMWARE_VERSION]', info.availableUpdate);
        // Without the file's address the update could only fail.
        const step = info.availableUpdate && file.url ? offerBefore(next) : next;
        const done = [actions.setSerialNumberFW(serialNumber), actions.setNextStep(next)];
        return concat(of(actions.storeFwInfo(info)), timer(LEAD_ON_MS).pipe(concatMap(() => finish(step, ...done))));
      }),
      throwIfEmpty(() => new Error('Too little is known about the appliance')),
      catchError((error: unknown) => {
        logger.warn('[error in CHECK_FIRMWARE_VERSION - checkLocalOtaPage]', error);
        return finish(next);
      }),
    );
    // Clears the result of a previous appliance's update.
    return concat(of(actions.resetFirmwareUpdate(), actions.setIsChecking(true)), askForFirmware(state), checked$);
  }),

  /** Builds the report before the delay, as the store may have another appliance's data when it's sent. */
  defineEpic('updateLocalOtaStatusEpic', otaSlice.actions.updateLocalOtaStatus, 'sideBySide', ({ payload }, state) => {
    if (!payload.status) return;
    const { serialNumber = '', macAddress = '' } = enrollment.getApplianceData(state);
    const { initialFwVersion: targetFwVersion = '', fwLabel = '' } = selectors.getFwInfo(state) ?? {};
    const applianceFwVersion = enrollment.getFirmwareVersion(state) ?? '';
    const report = { status: payload.status, serialNumber, macAddress, targetFwVersion, applianceFwVersion, fwLabel };
    const sent$ = timer(REPORT_AFTER_MS).pipe(
      concatMap(() => httpClients.updateFirmwareMicroservice.updateStatus(report)),
    );
    return silently(untilSessionEnds(sent$));
  }),

  defineEpic<Action>(
    'resetFirmwareUpdate',
    [enrollmentActions.resetEnrollmentData, enrollmentActions.cleanEnrollmentStore],
    'inTurn',
    () => [actions.cleanBle(), actions.resetFirmwareUpdate()],
  ),
];
