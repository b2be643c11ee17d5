import { otaEndpoints } from '@/services/model/otaEndpoints';
import { updateFirmwareEndpoints } from '@/services/model/updateFirmwareEndpoints';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof otaEndpoints> = {
  retrieveActiveOtaCampaigns: () => ({ payload: [] }),
  updateOtaFirmware: () => ({ success: true }),
};

const localHandlers: Handlers<typeof updateFirmwareEndpoints> = {
  getLocalOtaFirmwareBySerial: () => ({
    payload: { version: '1.0.0', name: 'kuv-iot', category: 'iot', md5: 'd41d8cd98f00b204e9800998ecf8427e' },
  }),
};

export const feature: Feature = () => ({
  clients: [serve('ota', otaEndpoints, handlers), serve('enrollment', updateFirmwareEndpoints, localHandlers)],
});
