/*
 * Two epics that work as a chain: the first looks up the devices and, if the probe isn't among the
 * person's own, emits the update action that the second one sends to the service. Both skip the
 * request when the id is missing.
 */
import { authSlice } from '@/account/state/authSlice';
import { logger } from '@/app/core/logger';
import { requestEpic } from '@/app/frame/requestEpic';
import { ElectronicDeviceDeviceType } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';

const { actions } = configSlice;
const { configMicroservice: client } = httpClients;

export const registrationEpics = [
  /** Registers a probe for the person, if it isn't registered yet. */
  requestEpic('retrieveElectronicDeviceConfigEpic', {
    on: actions.retrieveElectronicDeviceConfig,
    call: (wanted) => (wanted.deviceId ? client.getElectronicDevices(wanted) : undefined),
    store: (devices, { deviceId = '' }, state) => {
      const person = authSlice.selectors.userInfoData(state)?.sfPersonAccountId ?? '';
      // Id and person both have to match, so a probe listed for somebody else still gets
      // registered. A missing device list counts as not registered.
      const isKnown = devices?.some((device) => device.deviceId === deviceId && device.userId === person);
      const deviceType = ElectronicDeviceDeviceType.COOKING_PROBE;
      return isKnown ? undefined : actions.updateElectronicDeviceConfig({ deviceId, deviceType });
    },
    failureText: 'retrieveElectronicDeviceConfigEpic:',
  }),

  requestEpic('updateElectronicDeviceConfigEpic', {
    on: actions.updateElectronicDeviceConfig,
    // The id is checked again because this action can also be dispatched directly, without passing
    // through the lookup above.
    call: (device) => {
      if (device.deviceId) return client.updateElectronicDevice(device);
      logger.warn('updateElectronicDeviceConfigEpic: Missing id (', device, ')');
      return undefined;
    },
    failureText: 'updateElectronicDeviceConfigEpic:',
  }),
];
