import type { Action } from '@reduxjs/toolkit';
import {
  concat,
  concatMap,
  defer,
  from,
  last,
  map,
  repeat,
  switchMap,
  takeUntil,
  tap,
  timer,
  type Observable,
} from 'rxjs';
import { logger } from '@/app/core/logger';
import { whileEnrolling } from '../../epics/whileEnrolling';
import type { EnrollmentErrorCode } from '../../model/EnrollmentError';
import type { WifiCredentials } from '../../model/enrollmentRecords';
import { enrollmentActions, enrollmentSelectors } from '../../state/enrollmentSlice';
import type { WantedAppliance } from '../model/accessPoints';
import { ConnectionStatusEnum } from '../model/ConnectionStatusEnum';
import { isAccepted, readAnswer, wifiErrorIn } from '../model/FirmwareLog';
import { easyEnrollSlice } from '../state/easyEnrollSlice';
import { stdEnrollSlice } from '../state/stdEnrollSlice';
import { WifiEnrollService } from '../WifiEnrollService';
import { WifiService } from '../WifiService';
import { attemptEnds } from './attemptEnds';
import { untilVerdict } from './untilVerdict';

const LOG_PAUSE_MS = 1000;
/** How long the phone stays on the access point to see whether the appliance joins. After that the cloud is polled. */
const VERDICT_MS = 30_000;

const { actions } = stdEnrollSlice;
const failureText = 'Uncaught error in wifi-status epic:';

const fail = (errorCode: EnrollmentErrorCode) => enrollmentActions.failEnrollment({ errorCode });
const readLog = () => defer(() => WifiEnrollService.getInstance().logging()).pipe(map(({ data }) => data));

export const wifiStatus = whileEnrolling(
  'wifiStatus',
  actions.initWifi,
  () => from(WifiService.getInstance().getWifiStatus()).pipe(map(actions.setWifiStatus)),
  { until: attemptEnds, failureText },
);

export const autoConnectWifi = whileEnrolling(
  'autoConnectWifi',
  actions.autoConnectWifi,
  ({ payload }) =>
    from(WifiService.getInstance().autoConnectToAppliance(payload, '')).pipe(
      map(actions.setWifiStatus),
      tap((action) => logger.log('wifi status', action)),
    ),
  { until: attemptEnds, failureText },
);

const verdict = () =>
  readLog().pipe(repeat({ delay: LOG_PAUSE_MS }), untilVerdict, takeUntil(timer(VERDICT_MS)), last(null, ''));

function handOver(wanted: WantedAppliance, { wifiName, pwd }: WifiCredentials): Observable<Action> {
  return readLog().pipe(
    switchMap((greeting) => {
      const { macAddress = wanted.macAddress } = readAnswer(greeting);
      // Checked here, as the access point's name only contains the end of the MAC address.
      if (wanted.macAddress && wanted.macAddress.toLowerCase() !== macAddress?.toLowerCase())
        return [fail('OTHER_APPLIANCE')];
      return from(WifiEnrollService.getInstance().enroll(wifiName, pwd)).pipe(
        switchMap(({ data }) => {
          if (!isAccepted(data)) throw new Error('The appliance has refused the configuration');
          return verdict();
        }),
        // Leaves the access point first, as the cloud can't be reached from there.
        concatMap(async (log) => {
          await WifiService.getInstance().leaveAppliance();
          return log;
        }),
        concatMap((log) => {
          const errorCode = wifiErrorIn(log);
          const outcome = errorCode ? fail(errorCode) : enrollmentActions.registerAppliance({ macAddress });
          return [easyEnrollSlice.actions.storeLastFwMessage(log || greeting), outcome];
        }),
      );
    }),
  );
}

export const startStandardEnrollment = whileEnrolling(
  'startStandardEnrollment',
  actions.startStandardEnrollment,
  ({ payload: wanted }, state) => {
    const credentials = enrollmentSelectors.getWifiCredentials(state);
    if (!credentials) throw new Error('There are no credentials to hand over');
    return from(WifiService.getInstance().autoConnectToAppliance(wanted, '')).pipe(
      switchMap((status) =>
        concat(
          [actions.setWifiStatus(status)],
          status === ConnectionStatusEnum.CONNECTED ? handOver(wanted, credentials) : [fail('WIFI_ERROR')],
        ),
      ),
    );
  },
  { until: attemptEnds, onFailure: () => [fail('WIFI_ERROR')] },
);
