/*
 * Finds the enrollment service of a connected device, reads the appliance's MAC address from it
 * and emits both with the characteristics for requests and answers. The address is read before
 * anything is emitted, so a failed read fails the whole discovery.
 */
import { map, switchMap, timeout, type Observable } from 'rxjs';
import { hexOf } from '@/app/core/hexOf';
import { fromBase64 } from '@/platform/files/base64';
import { BleManagerService } from './BleManagerService';
import { Characteristic, ENROLL_SERVICE } from './model/bleProtocol';

/**
 * One limit for discovering the services and reading the address together.
 */
const TIMEOUT_MS = 15_000;

/** The UUIDs and ids for communicating with a connected appliance. */
export interface ConnectionData {
  serviceUuid: string;
  enrollCharUuid: string;
  monitorCharacteristicUuid: string;
  macAddress: string;
}

const asMacAddress = (base64 = '') => hexOf(fromBase64(base64), '-');

/** Fails for a device that has an appliance's name but not its services. */
export function discoverAppliance(deviceId: string): Observable<ConnectionData> {
  const manager = BleManagerService.getInstance();
  return manager.discoverServices(deviceId).pipe(
    switchMap((services) => {
      // The UUID has priority; the manager's index is only the fallback. If that points past the
      // list, the check below throws.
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
