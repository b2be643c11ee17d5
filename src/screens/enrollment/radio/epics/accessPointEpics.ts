/*
 * Enrolls an appliance through its own access point. The phone joins it, asks for a greeting,
 * checks that this is the meant appliance, sends the Wi-Fi credentials and then reads the log
 * until there is a verdict. After leaving the access point, the log decides between an error and
 * registering the appliance. The actions in `attemptEnds` stop each of these epics.
 */
import type { Action } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  concatMap,
  defer,
  from,
  last,
  map,
  of,
  repeat,
  switchMap,
  takeUntil,
  tap,
  type Observable,
} from 'rxjs';
import { logger } from '@/app/core/logger';
import { patience } from '@/app/core/patience';
import { whileEnrolling } from '../../epics/whileEnrolling';
import type { Identity } from '../../model/enrollmentCheck';
import type { EnrollmentErrorCode } from '../../model/EnrollmentError';
import type { WifiCredentials } from '../../model/enrollmentRecords';
import { enrollmentActions, enrollmentSelectors } from '../../state/enrollmentSlice';
import { isMeantAppliance } from '../isMeantAppliance';
import { ConnectionStatusEnum } from '../model/ConnectionStatusEnum';
import { isRefused, readLog, wifiErrorIn } from '../model/FirmwareLog';
import { easyEnrollSlice } from '../state/easyEnrollSlice';
import { stdEnrollSlice } from '../state/stdEnrollSlice';
import { WifiEnrollService } from '../WifiEnrollService';
import { WifiService } from '../WifiService';
import { attemptEnds } from './attemptEnds';
import { untilVerdict, VERDICT_MS } from './untilVerdict';

/**
 * Counted from the end of one answer to the next question, so requests never overlap.
 */
const LOG_PAUSE_MS = 1000;

const { actions } = stdEnrollSlice;
const failureText = 'Uncaught error in wifi-status epic:';

const fail = (errorCode: EnrollmentErrorCode) => enrollmentActions.failEnrollment({ errorCode });
const askForLog = () => WifiEnrollService.getInstance().askForLog();

export const wifiStatus = whileEnrolling(
  'wifiStatus',
  actions.initWifi,
  () => from(WifiService.getInstance().getWifiStatus()).pipe(map(actions.setWifiStatus)),
  { until: attemptEnds, failureText },
);

/**
 * Only joins and reports the status. If the phone is still on the access point when enrollment
 * starts, the service finds it connected and doesn't join again.
 */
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

/**
 * Running out of time isn't an error: the stream just completes, and `last` yields the latest log,
 * or an empty text if none came.
 */
const verdict = () =>
  askForLog().pipe(repeat({ delay: LOG_PAUSE_MS }), untilVerdict, takeUntil(patience(VERDICT_MS)), last(null, ''));

/** Some appliances close the access point to join the network before they have answered. */
const unlessItHasLeft = (error: unknown) =>
  askForLog().pipe(
    map(() => true),
    catchError(() => of(false)),
    map((isThere) => {
      // The appliance still answers, so the failed request was a real failure and its error is
      // passed on. This must stay after `catchError`, which would otherwise turn it into `false`.
      if (isThere) throw error;
      return '';
    }),
  );

const send = ({ wifiName, pwd }: WifiCredentials) =>
  from(WifiEnrollService.getInstance().enroll(wifiName, pwd)).pipe(
    map(({ data }) => data),
    catchError(unlessItHasLeft),
  );

function handOver(known: Identity, credentials: WifiCredentials): Observable<Action> {
  return defer(() => WifiEnrollService.getInstance().greet()).pipe(
    concatMap(async (greeting) => ({ greeting, isMeant: await isMeantAppliance(known, readLog(greeting)) })),
    switchMap(({ greeting, isMeant }) => {
      // Checked before `send`, so that the credentials don't go to a different appliance that was
      // joined by a similar name.
      if (!isMeant) return [fail('OTHER_APPLIANCE')];
      // The address from the greeting has priority; the known one only fills in when the greeting
      // has none.
      const { macAddress = known.macAddress } = readLog(greeting);
      return send(credentials).pipe(
        switchMap((answer) => {
          if (isRefused(answer)) throw new Error('The appliance has refused the configuration');
          return verdict();
        }),
        // Leaves the access point first, as the cloud can't be reached from there.
        concatMap(async (log) => {
          // Awaited, so that registration starts only after the attempt to leave. A failure to
          // disconnect is logged by the service and not thrown, so the log isn't lost.
          await WifiService.getInstance().leaveAppliance();
          return log;
        }),
        concatMap((log) => {
          const errorCode = wifiErrorIn(log);
          const outcome = errorCode ? fail(errorCode) : enrollmentActions.registerAppliance({ macAddress });
          // The log goes first, because a failure is one of the actions that end this epic. No
          // error code means registration, even if the time ran out without a verdict.
          return [easyEnrollSlice.actions.storeLastFwMessage(log), outcome];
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
    // `wanted` comes last, so the appliance named in the action overrides what the store knows.
    const known = { ...enrollmentSelectors.getApplianceData(state), ...wanted };
    return from(WifiService.getInstance().autoConnectToAppliance(wanted, '')).pipe(
      switchMap((status) =>
        concat(
          [actions.setWifiStatus(status)],
          status === ConnectionStatusEnum.CONNECTED ? handOver(known, credentials) : [fail('WIFI_ERROR')],
        ),
      ),
    );
  },
  { until: attemptEnds, onFailure: () => [fail('WIFI_ERROR')] },
);
