import type { Subsystem } from '@/app/core/Subsystem';
import { otaSlice } from '../../state/otaSlice';

const header = async () => (await import('../../enrollmentHeaders')).applianceUpdate;

/** Updates that the phone brings. They need the radios, which no home should load. */
export const localUpdate: Subsystem = {
  name: 'localUpdate',
  logic: {
    slices: ['firmwareUpdate'],
    on: [otaSlice.actions.checkLocalOtaPage],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    ApplianceConnectionStatusLocalOtaUpdate: {
      load: async () =>
        (await import('./ApplianceConnectionStatusLocalOtaUpdateScreen')).ApplianceConnectionStatusLocalOtaUpdateScreen,
      header,
    },
    FirmwareUpdateScreen: { load: async () => (await import('./FirmwareUpdateScreen')).FirmwareUpdateScreen, header },
    FirmwareUpdateInfo: {
      load: async () => (await import('./FirmwareUpdateInfoScreen')).FirmwareUpdateInfoScreen,
      header: async () => (await import('../../help/helpHeaders')).updateInfo,
    },
    BleFirmwareUpdate: {
      load: async () => (await import('./BleFirmwareUpdateScreen')).BleFirmwareUpdateScreen,
      header,
    },
    FirmwareUpdateProgress: {
      load: async () => (await import('./FirmwareUpdateProgressScreen')).FirmwareUpdateProgressScreen,
    },
  },
};
