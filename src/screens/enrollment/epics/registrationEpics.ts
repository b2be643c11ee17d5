import type { Action } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  concatMap,
  defer,
  EMPTY,
  exhaustMap,
  filter,
  forkJoin,
  map,
  mergeMap,
  of,
  race,
  take,
  timer,
  type Observable,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { patience } from '@/app/core/patience';
import { whenState } from '@/app/core/whenState';
import { isInverter } from '@/appliances/model/ApplianceType';
import type { Answer } from '@/services/model/endpoint';
import type { Submitted } from '@/services/model/records/EnrollmentCheck';
import { lookUpAppliance } from '../cloud/lookUpAppliance';
import { pollNoConnectivity$, submit$ as submitUnconnected$, submitInverter$ } from '../cloud/noConnectivity';
import { ping$, poll$, submit$ } from '../cloud/registration';
import { getDevicePosition } from '../devicePosition';
import { makesEppDownload } from '../model/applianceTraits';
import {
  isApplianceAlreadyEnrolledInOtherAccount,
  isApplianceAlreadyEnrolledInYourAccount,
  isApplianceInverterAlreadyEnrolled,
} from '../model/enrollmentCheck';
import { EppState } from '../model/enrollmentEnums';
import { VERDICT_MS } from '../radio/epics/untilVerdict';
import { hasJoined } from '../radio/model/FirmwareLog';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { alreadyAddedStep, firstPages, openInstead } from '../steps';
import { whileEnrolling } from './whileEnrolling';

const POLL_INTERVAL_MS = 5000;
const UNCONNECTED_INTERVAL_MS = 2000;
const UNCONNECTED_PATIENCE_MS = 30_000;
/** The result codes for a certificate that the cloud rejects, and for an appliance that it doesn't know. */
const CERTIFICATE_REFUSED = '4003';
const UNKNOWN_APPLIANCE = '1005';

const until = [actions.failEnrollment, actions.stopConnecting];
const onFailure = () => [actions.failEnrollment({ errorCode: 'CLOUD_ERROR' })];

/** Polls until a response satisfies `passes`, and emits that one. */
const pollUntil = <T>(interval: number, ask: () => Observable<T>, passes: (answer: T) => boolean) =>
  timer(0, interval).pipe(exhaustMap(ask), filter(passes), take(1));

/**
 * An appliance that changes its network is known to the cloud, which may still take it for online by the former one. So it
 * isn't asked before the appliance has told that it has joined (true), or has had the time (false).
 */
const moved$ = race(
  patience(VERDICT_MS).pipe(map(() => false)),
  whenState((state) => hasJoined(easyEnrollSlice.select(state).lastFwLogging)).pipe(map(() => true)),
);

/** Waits until the appliance is registered, unless the cloud has rejected it. It may accept it without a word. */
const afterSubmission =
  (state: AppState, arrival$: Observable<Action>) =>
  ({ data }: Answer<Submitted>): Observable<Action> => {
    const { resultCode: told, ownerEmail, alreadyEnrolled } = data?.payload ?? {};
    const resultCode = String(told ?? '');
    const refused = (...next: Action[]) => of(actions.setSubmittedEnrollment(false), ...next);
    const inOtherAccount$ = refused(actions.failEnrollment({ errorCode: 'OTHER_ACCOUNT', ownerEmail }));
    if (isApplianceAlreadyEnrolledInOtherAccount(resultCode)) return inOtherAccount$;
    if (isApplianceInverterAlreadyEnrolled(alreadyEnrolled)) {
      if (!selectors.getSubmittedEnrollment(state)) return inOtherAccount$;
      // The flag doesn't tell whose account it is. It's this person's if an earlier attempt has succeeded late.
      return arrival$.pipe(mergeMap((next) => (actions.failEnrollment.match(next) ? inOtherAccount$ : of(next))));
    }
    if (resultCode === CERTIFICATE_REFUSED) return refused(actions.failEnrollment({ errorCode: 'CERTIFICATE' }));
    if (isApplianceAlreadyEnrolledInYourAccount(resultCode)) {
      // Not an error after an earlier attempt: that one has succeeded late.
      if (selectors.isChangeWifiOnly(state) || selectors.getSubmittedEnrollment(state)) return arrival$;
      openInstead(alreadyAddedStep);
      return refused(
        actions.setOwner({ isOwnAccount: true }),
        actions.stopPollingAppliance(),
        actions.stopConnecting(),
      );
    }
    return resultCode === UNKNOWN_APPLIANCE ? of(...onFailure()) : arrival$;
  };

/** Marked as submitted before the response, as that may get lost although the cloud has processed the request. */
const submit = (submission$: Observable<Answer<Submitted>>, state: AppState, arrival$: Observable<Action>) =>
  concat(of(actions.setSubmittedEnrollment(true)), submission$.pipe(concatMap(afterSubmission(state, arrival$))));

/** Reads what is known by now, as the appliance's place comes late. */
function register(macAddress: string, state: AppState) {
  const { applianceTypeName = '', brand, model: modelName } = selectors.getApplianceData(state);
  const serialNumber = selectors.getSerialNumber(state) ?? '';
  const coords = selectors.applianceCoords(state);
  const arrival$ = pollUntil(
    POLL_INTERVAL_MS,
    () => poll$(macAddress),
    ({ applianceOk }) => applianceOk,
  ).pipe(
    mergeMap(({ firstEnrollment: isFirst }) => [
      actions.stopPollingAppliance(),
      actions.completedEnrollmentReceived({ isFirst }),
    ]),
  );
  return submit(submit$({ serialNumber, macAddress, applianceTypeName, coords, brand, modelName }), state, arrival$);
}

/** Removes the completed steps from the history, so that "back" doesn't lead to them. */
function openAfterSteps(next: 'EppDownloadTimer' | 'ApplianceConnectionStatusSuccessView') {
  for (const page of firstPages) NavigationService.popToFirsOrLastOccurrence(page);
  NavigationService.navigate(next);
}

const toSuccess = () => openAfterSteps('ApplianceConnectionStatusSuccessView');

export const registrationEpics = [
  whileEnrolling(
    'registerAppliance',
    actions.registerAppliance,
    ({ payload }, state, getState) => {
      const macAddress = payload.macAddress || selectors.getApplianceMacAddress(state) || '';
      const registered$ = defer(() => register(macAddress, getState()));
      const named$ = selectors.serialNumberFromBE(state)
        ? registered$
        : lookUpAppliance({ macAddress, serialNumber: selectors.serialNumber(state) }, state).pipe(
            concatMap((found) =>
              found
                ? concat(of(actions.storeFoundAppliance(found)), registered$)
                : of(actions.failEnrollment({ errorCode: 'UNKNOWN_SERIAL_NUMBER' })),
            ),
          );
      // It has the network by now, even if the cloud can't be reached yet.
      const handedOver = (hasMoved = false) => actions.setPollingApplianceInfo({ macAddress, hasMoved });
      const hasMoved = selectors.getPollingApplianceInfo(state)?.hasMoved;
      return concat(
        [actions.setApplianceMacAddress(macAddress), handedOver(hasMoved)],
        selectors.isChangeWifiOnly(state) && !hasMoved ? moved$.pipe(map(handedOver)) : EMPTY,
        forkJoin([getDevicePosition(), ping$()]).pipe(
          // The phone is beside the appliance now: nothing else tells the cloud where that stands.
          concatMap(([position]) => concat(position ? [actions.setApplianceCoords(position)] : [], named$)),
        ),
      );
    },
    { until, onFailure },
  ),

  whileEnrolling(
    'submitEnrollmentNoConnectivityEpic',
    actions.submitEnrollmentNoConnectivity,
    ({ payload: { deviceId = '' } }, state) => {
      const {
        serialNumber = '',
        applianceTypeName = '',
        brand,
        model,
        connectivity,
        series,
      } = selectors.getApplianceData(state);
      const named = { serialNumber, applianceTypeName, brand, modelName: model };
      const submission$ = isInverter(applianceTypeName)
        ? submitInverter$({ ...named, deviceId })
        : submitUnconnected$({ ...named, connectivity, series });
      const ask = () => pollNoConnectivity$(serialNumber).pipe(catchError(() => EMPTY));
      const arrival$ = race(
        pollUntil(UNCONNECTED_INTERVAL_MS, ask, ({ applianceOk }) => applianceOk).pipe(
          map(() => actions.completedEnrollmentReceived()),
        ),
        patience(UNCONNECTED_PATIENCE_MS).pipe(mergeMap(onFailure)),
      );
      return concat(of(actions.clearEnrollmentError()), submit(submission$, state, arrival$));
    },
    { until, onFailure },
  ),

  /** Some appliances make a second download after registering. The cloud only confirms them afterwards. */
  whileEnrolling('checkEPP_Download', actions.completedEnrollmentReceived, (_, state) => {
    const appliance = selectors.getApplianceData(state);
    if (!makesEppDownload(appliance) || selectors.isChangeWifiOnly(state)) return toSuccess();
    openAfterSteps('EppDownloadTimer');
    return concat(
      of(actions.setEppState(EppState.DOWNLOADING)),
      pollUntil(
        POLL_INTERVAL_MS,
        () => poll$(appliance.macAddress),
        ({ applianceOk, firstEnrollment }) => applianceOk && !firstEnrollment,
      ).pipe(
        map(() => {
          toSuccess();
          return actions.setEppState(EppState.DONE);
        }),
      ),
    );
  }),

  defineEpic(
    'stopPollingAppliance',
    actions.stopPollingAppliance,
    'inTurn',
    () => [actions.setPollingApplianceInfo(null)],
    { failureText: 'Uncaught error in epic stop-polling-appliance' },
  ),
];
