/*
 * Connects the tank pass actions to navigation, the Dosivant client and the store. An exhausted
 * tank leads to the enrolment check, which opens the page and requests the subscription, whose
 * answer is stored by serial number. The full tank levels are fetched by firmware name for the
 * active appliance. Leaving the tank pass is a separate flow, with a loader around the request and
 * a failure message that depends on the current page.
 */
import { catchError, concat, EMPTY, mergeMap, of, timeout } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { isOpenFor } from '@/notifications/actions/openPage';
import { setFunctionNotAvailable } from '@/notifications/state/modalsSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { tankPassSlice } from './state/tankPassSlice';

const { actions } = tankPassSlice;
const { startDosivantTankExhausted, storeActiveNotification } = notificationsSlice.actions;
const { updateAppliance, updateApplianceDvTransitionStatus } = appliancesSlice.actions;
const { getActiveAppliance, getAppliance, getAppliances } = appliancesSlice.selectors;
const client = httpClients.dosivantMicroservice;

const DECOUPLE_MS = 10_000;
/**
 * One loader is switched on and off under the same name, so each true needs a later false.
 */
const leaving = (value: boolean) => of(loadersSlice.actions.setLoader({ loaderName: 'dosivantDecouple', value }));

export const tankPassEpics = [
  defineEpic(
    'startDosivantTankExhaustedEpic',
    startDosivantTankExhausted,
    'latest',
    ({ payload }, state) => {
      // A page with unsaved changes asks first whether it may be left.
      if (!isOpenFor(state, payload)) return [];
      const { applianceId, selectedTank } = payload;
      // An appliance that isn't in the store yields an undefined serial number, which the next
      // epic answers with the "not available" modal.
      const { serialNumber } = getAppliance(state, applianceId) ?? {};
      return [actions.checkEnrollDosivantSubscription({ serialNumber, selectedTank })];
    },
    { failureText: 'startDosivantTankExhaustedEpic error' },
  ),

  defineEpic(
    'checkEnrollDosivantSubscriptionEpic',
    actions.checkEnrollDosivantSubscription,
    'latest',
    ({ payload }, state) => {
      const { serialNumber, selectedTank } = payload;
      const appliances = Object.values(getAppliances(state));
      // The serial number is checked before the search, so that a missing one can't match an
      // appliance that has none either.
      const appliance = serialNumber && appliances.find((each) => each.serialNumber === serialNumber);
      if (!appliance) return [setFunctionNotAvailable(true)];
      // The route is keyed by MAC address, while the subscription requests below use the serial
      // number.
      NavigationService.navigate('TankPass', { activeApplianceId: appliance.macAddress, selectedTank });
      return [
        actions.retrieveDosivantSubscription({ serialNumber }),
        actions.updateDosivantSubscriptionContext('TANK_EXHAUSTED'),
      ];
    },
  ),

  requestEpic('retrieveDosivantSubscriptionEpic', {
    on: actions.retrieveDosivantSubscription,
    call: ({ serialNumber }, state) =>
      client.enrollDosivantSubscription(serialNumber, authSlice.selectors.userInfoData(state)?.sfPersonAccountId ?? ''),
    // The serial number comes from the request, so a late answer is still filed under the
    // appliance it was asked for, even if another one is active by then.
    store: ({ payload }, { serialNumber }) =>
      actions.storeDosivantSubscription({ serialNumber, subscription: given(payload) }),
    // Sets the flag that the next retrieveDosivantSubscription resets in the slice, so a retry
    // starts without the old failure.
    onFailure: () => [actions.setSubscriptionFailed(true)],
  }),

  requestEpic('retrieveDosivantMaxTanksLevelEpic', {
    on: actions.retrieveDosivantMaxTanksLevel,
    call(_, state) {
      // Yields false in demo mode and undefined without an active appliance or its firmware name.
      // In these cases the client isn't called.
      const firmware = !demoSlice.selectors.getIsDemoMode(state) && getActiveAppliance(state)?.eepromName;
      return firmware ? client.retrieveDosivantMaxTanksLevel(firmware) : undefined;
    },
    store: ({ payload }) => actions.storeDosivantMaxTanksLevel(given(payload)),
  }),

  defineEpic('startDosivantDecoupleEpic', actions.startDosivantDecouple, 'latest', ({ payload }) => {
    const { macAddress, serialNumber } = payload;
    // A missing answer after 10,000 ms raises an error and so takes the same path as a failed
    // request. The catchError sits inside this stream, so the outcome completes normally and the
    // loader can be switched off after it.
    const outcome = client.startDosivantDecouple(serialNumber).pipe(
      timeout(DECOUPLE_MS),
      // The frame shows each status of the change.
      mergeMap(() => [
        updateAppliance({ macAddress, dvTransitionStatus: 'STARTED' }),
        updateApplianceDvTransitionStatus({ macAddress, status: 'STARTED' }),
      ]),
      catchError((error: unknown) => {
        logger.warn('The tank pass could not be left', error);
        // Read at the time of the failure: someone who has moved on gets a notification instead of
        // being pulled to another page.
        if (NavigationService.getCurrentRouteName() !== 'TankPass')
          return of(storeActiveNotification({ type: 'NOT_SAVED', message: 'TANK_PASS.LEAVING.ERROR' }));
        const options = { isDosivant: true, status: 'ERROR', applianceId: macAddress } as const;
        NavigationService.navigate(Screen.ApplianceRedeem, { options });
        // Navigation is the whole reaction here, so no action is emitted, but the stream still
        // completes.
        return EMPTY;
      }),
    );
    // The order matters: concat starts each part only when the previous one has completed, so the
    // loader is on before the request is sent and goes off after success as well as after failure.
    return untilSessionEnds(concat(leaving(true), outcome, leaving(false)));
  }),
];
