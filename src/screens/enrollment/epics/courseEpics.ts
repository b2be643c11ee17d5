import type { Action } from '@reduxjs/toolkit';
import { catchError, concat, defaultIfEmpty, EMPTY, filter, isEmpty, map, mergeMap, of, takeUntil, timer } from 'rxjs';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { patience } from '@/app/core/patience';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { requestEpic } from '@/app/frame/requestEpic';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { underSpinner } from '@/session/configuration/underSpinner';
import { pollNoConnectivity$ } from '../cloud/noConnectivity';
import { poll$ } from '../cloud/registration';
import { hasOwnSetup } from '../model/applianceTraits';
import { timeUntil } from '../model/countdown';
import { ConnectionType, ReportEnrollment } from '../model/enrollmentEnums';
import type { NextStep } from '../model/enrollmentRecords';
import { failures } from '../model/failures';
import { numberedName } from '../model/numberedName';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { endEnrollment, firstPages, handOverStep, openInstead } from '../steps';
import { whileEnrolling } from './whileEnrolling';

/** After this many failed Bluetooth attempts, the appliance's access point is used. */
const BLE_ATTEMPTS = 3;

/** How long the next attempt waits for the cloud's word on the last one. */
const ARRIVAL_MS = 3000;

const client = httpClients.enrollmentMicroService;
const ble = easyEnrollSlice.actions;

const radiosOff = () => [actions.stopSearchWifiNetworks(), ble.stopSearching(), ble.cleanBle()];
const attemptOver = () => [actions.cleanEnrollmentTimer(), ...radiosOff()];

function* retry(state: AppState): Generator<Action, NextStep> {
  const { retryAt = 'credentials' } = failures[selectors.error(state)?.errorCode ?? 'TIMEOUT'];
  if (retryAt === 'credentials' && !hasOwnSetup(selectors.getApplianceData(state))) {
    // The error isn't cleared, as the form shows it beside the field.
    yield actions.setRequiredCredentialsFlow(true);
    return { screen: 'WifiCredentials' };
  }
  yield actions.clearEnrollmentError();
  if (retryAt === 'serialNumber') return { screen: 'SerialNumberScan', params: { isTyping: true } };
  if (retryAt !== 'search' || selectors.connectionType(state) === ConnectionType.WIFI) return handOverStep(state);
  if (selectors.getAttemptsConnectionBle(state) >= BLE_ATTEMPTS && !selectors.getSinglePairingStatus(state).enabled)
    yield actions.setApplianceConnectionType(ConnectionType.WIFI);
  return { screen: 'RebootApplianceSupplyView' };
}

/** Timeout, failure, retry and end of an enrollment. */
export const courseEpics = [
  whileEnrolling(
    'startEnrollmentTimer',
    actions.startEnrollmentTimer,
    ({ payload: minutes }) => {
      const limit = minutes * 60_000;
      const end = Date.now() + limit;
      return concat(
        timer(0, 1000).pipe(
          map(() => actions.setEnrollmentTimer(timeUntil(end))),
          // After a return to the app the cloud is asked once more before the attempt counts as failed.
          takeUntil(patience(limit)),
        ),
        of(actions.timeoutEnrollmentTimer(), actions.cleanEnrollmentTimer()),
      );
    },
    { until: [actions.cleanEnrollmentTimer, actions.completedEnrollmentReceived] },
  ),

  defineEpic('timeoutEnrollmentTimer', actions.timeoutEnrollmentTimer, 'latest', () => [
    actions.failEnrollment({ errorCode: 'TIMEOUT' }),
  ]),

  defineEpic('failEnrollment', actions.failEnrollment, 'latest', ({ payload: { errorCode, ownerEmail } }) => {
    const { route, errorType } = failures[errorCode];
    if (route) openInstead({ screen: route, params: { errorType, ownerEmail } });
    return [...attemptOver(), actions.setBleRadarStatus(RadarType.ERROR)];
  }),

  defineEpic('stopConnecting', actions.stopConnecting, 'latest', attemptOver),
  defineEpic('enrollmentCompleted', actions.completedEnrollmentReceived, 'latest', () => [
    ...radiosOff(),
    appliancesSlice.actions.retrieveAppliances(),
  ]),

  /**
   * Two ovens that nobody has named would both be "Oven". The number can be changed like any name. One that its person
   * hasn't waited for may have joined all the same.
   */
  defineEpic<Action>(
    'numberNewAppliance',
    [actions.completedEnrollmentReceived, actions.abortEnrollment],
    'latest',
    (_, state) => {
      if (selectors.isChangeWifiOnly(state)) return [];
      const { macAddress, serialNumber } = selectors.getApplianceData(state);
      // One without a connection gets its address only in the list.
      const isAdded = (listed: Appliance) =>
        macAddress ? listed.macAddress === macAddress : listed.serialNumber === serialNumber;
      const listIn = (now: AppState) => Object.values(appliancesSlice.selectors.getAppliances(now));
      return untilSessionEnds(whenState((now) => listIn(now).some(isAdded))).pipe(
        mergeMap((now) => {
          const list = listIn(now);
          const added = list.find(isAdded);
          const name = added && numberedName(added, list);
          return name ? [appliancesSlice.actions.firstUpdateApplianceName({ macAddress: added.macAddress, name })] : [];
        }),
      );
    },
  ),

  whileEnrolling('retryEnrollment', actions.retryEnrollment, (_, state, getState) => {
    function* again() {
      openInstead(yield* retry(getState()));
    }
    // One that is still awaited has to be submitted again, as the cloud may not have heard of it. And the cloud may still
    // know one that is to have another network by its former connection.
    const isSettled = selectors.getSubmittedEnrollment(state) && !selectors.isHandedOver(state);
    if (!isSettled || selectors.isChangeWifiOnly(state)) return again();
    // By now it may have come online, and then it no longer answers the phone.
    return underSpinner(
      poll$(selectors.getApplianceMacAddress(state)).pipe(
        filter(({ applianceOk }) => applianceOk),
        map(({ firstEnrollment: isFirst }) => actions.completedEnrollmentReceived({ isFirst })),
        takeUntil(timer(ARRIVAL_MS)),
        defaultIfEmpty(undefined),
        mergeMap((arrival) => (arrival ? [arrival] : again())),
      ),
    );
  }),

  defineEpic<Action>('enrollmentReset', [actions.resetEnrollmentData, actions.cleanEnrollmentStore], 'latest', () => [
    ...radiosOff(),
    ble.cleanDevices(),
    ble.stopCheckGpsService(),
  ]),

  /** Detects leaving by the current screen, which covers buttons, gestures and links. */
  defineEpic(
    'leaveEnrollment',
    navigationSlice.actions.setCurrentScreen,
    'latest',
    function* ({ payload: screen }, state) {
      const hasLeft = screen === 'MyAppliances' || !firstPages.some(NavigationService.isOpen);
      if (!selectors.isEnrollFlow(state) || !hasLeft) return;
      if (!utilsSlice.selectors.internetStatus(state)) yield utilsSlice.actions.startInternetConnectionCheck();
      yield* endEnrollment(state);
    },
  ),

  requestEpic('abortEnrollmentEpic', {
    on: actions.abortEnrollment,
    call(_, state) {
      const macAddress = selectors.getApplianceMacAddress(state) ?? '';
      const serialNumber = selectors.getSerialNumber(state) ?? '';
      const asked$ = macAddress ? poll$(macAddress) : pollNoConnectivity$(serialNumber);
      // One that has joined unnoticed stays: the cloud might remove it from the home.
      return asked$.pipe(
        filter(({ applianceOk }) => applianceOk),
        catchError(() => EMPTY),
        isEmpty(),
        mergeMap((isMissing) => (isMissing ? client.abortEnrollment({ macAddress, serialNumber }) : EMPTY)),
      );
    },
    store(answer) {
      logger.log('[MAKE_ABORT_ENROLLMENT] RES:', answer);
      return [];
    },
    failureText: 'Uncaught error in abort enrollment:',
  }),

  requestEpic('synchApplianceEpic', {
    on: actions.synchAppliance,
    order: 'inTurn',
    call: (appliance) => client.synchEnrollment(appliance),
    store: () => actions.synchApplianceSuccess(),
  }),

  requestEpic('sendReportEnrollmentEpic', {
    on: actions.sendReportEnrollment,
    order: 'inTurn',
    call: (report) => client.sendReportEnrollment({ ...report }),
    store: () => actions.setSendReportEnrollmentSent(ReportEnrollment.SENT),
    loader: (isLoading) => actions.setSendReportEnrollmentLoader(isLoading),
    failureText: 'Log: Error in send-report-enrollment.epic -> Report not sent',
    onFailure: (_error, _report, _state, isUnconfirmed) => [
      actions.setSendReportEnrollmentSent(isUnconfirmed ? ReportEnrollment.UNCONFIRMED : ReportEnrollment.ERROR),
    ],
  }),
];
