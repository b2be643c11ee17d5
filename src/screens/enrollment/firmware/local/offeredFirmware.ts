import { map } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { httpClients } from '@/services/httpClients';
import { enrollmentSelectors } from '../../state/enrollmentSlice';
import type { FirmwareFile } from './model/firmwareRecords';
import { firmwareInfoOf } from './model/versions';

/** Requests the firmware for the appliance being added; undefined if not enough is known about it. */
export function offeredFirmware(state: AppState) {
  const { macAddress, fwLabel = '' } = enrollmentSelectors.getApplianceData(state);
  const serialNumber = enrollmentSelectors.getSerialNumber(state);
  const installed = enrollmentSelectors.getFirmwareVersion(state);
  if (!macAddress || !serialNumber || !installed) return undefined;
  return httpClients.updateFirmwareMicroservice.getLocalOtaFirmwareBySerial({ serialNumber, macAddress, fwLabel }).pipe(
    map(({ data: { payload } }) => {
      const file: FirmwareFile = { url: payload.url, md5: payload.md5, version: payload.version, macAddress };
      return { info: firmwareInfoOf(payload, installed), file };
    }),
  );
}
