import type { Action } from '@reduxjs/toolkit';
import { concatMap, last, map, merge, retry, share, take } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { whileEnrolling } from '../../epics/whileEnrolling';
import { enrollmentActions, enrollmentSelectors } from '../../state/enrollmentSlice';
import { BleEnrollService, OTHER_APPLIANCE } from '../BleEnrollService';
import { wifiErrorIn } from '../model/FirmwareLog';
import { mqttLogger } from '../mqttLogger';
import { easyEnrollSlice } from '../state/easyEnrollSlice';
import { attemptEnds } from './attemptEnds';
import { untilVerdict } from './untilVerdict';

const LOG_RETRY = { count: 2, delay: 1000 };

const { actions, selectors } = easyEnrollSlice;
const { failEnrollment, registerAppliance } = enrollmentActions;

const deviceIn = (state: AppState, given?: { deviceId?: string }) =>
  given?.deviceId ?? enrollmentSelectors.getDeviceId(state) ?? '';

export const startEnroll = whileEnrolling(
  'startEnroll',
  actions.startDeviceEnrollment,
  ({ payload }, state) => {
    const service = BleEnrollService.getInstance();
    const deviceId = deviceIn(state, payload);
    const { wifiName = '', pwd = '' } = enrollmentSelectors.getWifiCredentials(state) ?? {};
    const taken$ = service.sendWifiCredentialsToFw({
      deviceIdentifier: deviceId,
      wifiSsid: wifiName,
      wifiPassword: pwd,
      macAddress: enrollmentSelectors.getApplianceMacAddress(state),
    });
    const outcome$ = merge(
      service.emitterEventFailedDataChange.pipe(map(() => [failEnrollment({ errorCode: 'BLE_ERROR' })])),
      taken$.pipe(
        map((macAddress) => [
          actions.setMacAddr(macAddress),
          registerAppliance({ macAddress }),
          actions.startBleFwLogging({ deviceId }),
        ]),
      ),
    );
    return merge(
      service.enrollState$.pipe(map(actions.setEnrollState)),
      outcome$.pipe(
        take(1),
        concatMap((next) => next),
      ),
    );
  },
  {
    until: [actions.cleanBle, ...attemptEnds],
    onFailure: (error) => [failEnrollment({ errorCode: error === OTHER_APPLIANCE ? 'OTHER_APPLIANCE' : 'BLE_ERROR' })],
  },
);

/**
 * Reads the appliance's log while it joins the network. A lost connection isn't an error here: some appliances switch
 * Bluetooth off once they have joined, and the cloud is polled for the result.
 */
export const startBleFwLogging = whileEnrolling(
  'startBleFwLogging',
  actions.startBleFwLogging,
  ({ payload }, state) => {
    // Without credentials the appliance's log is still about the previous attempt. `startEnroll` reads it again later.
    const macAddress = selectors.macAddress(state);
    if (!macAddress) return;
    const logs$ = BleEnrollService.getInstance()
      .startFwLogging(deviceIn(state, payload), true)
      .pipe(
        retry(LOG_RETRY),
        map(({ message }) => message),
        untilVerdict,
        share(),
      );
    const failure$ = logs$.pipe(
      last(null, ''),
      concatMap((log): Action[] => {
        const errorCode = wifiErrorIn(log);
        if (!errorCode) return [];
        mqttLogger('[startBleFwLogging] the appliance has not joined the network', errorCode);
        return [failEnrollment({ errorCode })];
      }),
    );
    return merge(logs$.pipe(map(actions.storeLastFwMessage)), failure$);
  },
  { until: [actions.startDeviceEnrollment, actions.cleanBle, ...attemptEnds] },
);
