/*
 * Describes two requests about local firmware updates: a GET for the firmware record of one
 * appliance, and a POST that reports a status along with the target and the appliance's version.
 */
import { endpoints, type Body } from './endpoint';
import { get, post, type Done } from './rows';

interface FirmwareReport {
  status: string;
  serialNumber: string;
  macAddress: string;
  targetFwVersion: string;
  applianceFwVersion: string;
  fwLabel: string;
}

export type Firmware = { version: string; name: string; category: string; md5: string; url: string };

/** Firmware updates that the phone transfers to an appliance. */
export const updateFirmwareEndpoints = endpoints({
  updateStatus: post<(report: FirmwareReport) => Done>('local-ota/update-status', { bare: true }),
  getLocalOtaFirmwareBySerial: get<
    (appliance: { serialNumber: string; macAddress: string; fwLabel: string }) => Body<Firmware>
  >('local-ota/firmware/:serialNumber', {
    // Only the serial number fills the placeholder in the path; the address and the label become
    // query parameters, beside a fixed category.
    request: ({ serialNumber, macAddress, fwLabel }) => ({
      path: { serialNumber },
      params: { macAddress, category: 'iot', fwLabel },
    }),
  }),
});
