import { map, switchMap, timeout, type Observable } from 'rxjs';
import { fromBase64 } from '@/platform/files/base64';
import { BleManagerService } from './BleManagerService';
import { Characteristic, ENROLL_SERVICE } from './model/bleProtocol';

const TIMEOUT_MS = 15_000;

/** What an exchange with a connected appliance needs. */
export interface ConnectionData {
  serviceUuid: string;
  enrollCharUuid: string;
  monitorCharacteristicUuid: string;
  macAddress: string;
}

const asMacAddress = (base64 = '') =>
  Array.from(fromBase64(base64), (byte) => byte.toString(16).padStart(2, '0')).join('-');

/** Fails for a device that is only named like an appliance. */
export function discoverAppliance(deviceId: string): Observable<ConnectionData> {
  const manager = BleManagerService.getInstance();
  return manager.discoverServices(deviceId).pipe(
    switchMap((services) => {
      const service =
        services.find(({ uuid }) => uuid === ENROLL_SERVICE) ?? services[manager.getServiceIndexWithOffset(0)];
      if (!service) throw new Error(`Device ${deviceId} has no enrollment service`);
      return manager.readCharacteristic(deviceId, service.uuid, Characteristic.macAddress).pipe(
        map(({ value }) => ({
          serviceUuid: service.uuid,
          enrollCharUuid: Characteristic.request,
          monitorCharacteristicUuid: Characteristic.answer,
          macAddress: asMacAddress(value),
        })),
      );
    }),
    timeout(TIMEOUT_MS),
  );
}
