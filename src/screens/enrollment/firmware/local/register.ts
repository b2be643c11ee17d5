import type { Subsystem } from '@/app/core/Subsystem';
import { step } from '../../register';
import { otaSlice } from '../../state/otaSlice';

const header = async () => (await import('../../enrollmentHeaders')).applianceUpdate;

/** Updates by phone. Separate, as they need Bluetooth and Wi-Fi code that shouldn't be loaded for the home screen. */
export const localUpdate: Subsystem = {
  name: 'localUpdate',
  logic: {
    slices: ['firmwareUpdate'],
    on: [otaSlice.actions.checkLocalOtaPage],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    ApplianceConnectionStatusLocalOtaUpdate: {
      load: step(
        async () =>
          (await import('./ApplianceConnectionStatusLocalOtaUpdateScreen'))
            .ApplianceConnectionStatusLocalOtaUpdateScreen,
      ),
      header,
    },
    FirmwareUpdateScreen: {
      load: step(async () => (await import('./FirmwareUpdateScreen')).FirmwareUpdateScreen),
      header,
    },
    FirmwareUpdateInfo: {
      load: async () => (await import('./FirmwareUpdateInfoScreen')).FirmwareUpdateInfoScreen,
      header: async () => (await import('../../help/helpHeaders')).updateInfo,
    },
    BleFirmwareUpdate: {
      load: step(async () => (await import('./BleFirmwareUpdateScreen')).BleFirmwareUpdateScreen),
      header,
    },
    FirmwareUpdateProgress: {
      load: async () => (await import('./FirmwareUpdateProgressScreen')).FirmwareUpdateProgressScreen,
    },
  },
};
