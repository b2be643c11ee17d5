import type { OtaCampaign } from './records/OtaCampaign';
import { endpoints, type Body } from './endpoint';
import { get, post, type Done } from './rows';

/** Firmware updates that the cloud sends to appliances, and updates of the app. */
export const otaEndpoints = endpoints({
  updateOtaFirmware: post<(update: { jobId: string; macAddresses: readonly string[] }) => { success: boolean }>(
    'update-ota-firmware',
    { bare: true },
  ),
  retrieveActiveOtaCampaigns: get<(macAddress: string) => Body<OtaCampaign[]>>(
    'active-campaigns?macAddress=:macAddress',
    { cached: true },
  ),
  retrieveAppBundleUpdate:
    get<(app: { platform: string; version: string; country: string }) => Done>('check-app-bundle-update'),
});
