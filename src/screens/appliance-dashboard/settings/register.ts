import type { Subsystem } from '@/app/core/Subsystem';
import { isAboutAppliance } from '../frame/state/dashboardSubject';

const subject = { activeAppliance: true } as const;

export const applianceSettings: Subsystem = {
  name: 'applianceSettings',
  screens: {
    ApplianceSettings: {
      load: async () => (await import('./ApplianceSettingsScreen')).ApplianceSettingsScreen,
      subject: { activeAppliance: isAboutAppliance },
    },
    ApplianceInfo: { load: async () => (await import('./info/ApplianceInfoScreen')).ApplianceInfoScreen, subject },
    ApplianceName: { load: async () => (await import('./info/ApplianceNameScreen')).ApplianceNameScreen, subject },
    ApplianceUnpairing: {
      load: async () => (await import('./unpairing/ApplianceUnpairingScreen')).ApplianceUnpairingScreen,
      subject,
    },
    ApplianceNotificationSettings: {
      load: async () =>
        (await import('./notifications/ApplianceNotificationSettingsScreen')).ApplianceNotificationSettingsScreen,
      header: async () => (await import('../dashboardHeaders')).notificationSettings,
      subject: { activeAppliance: isAboutAppliance },
    },
    TemperatureUnit: {
      load: async () => (await import('./parameter/TemperatureUnitScreen')).TemperatureUnitScreen,
      subject,
    },
    WaterHardnessSettings: {
      load: async () => (await import('./parameter/WaterHardnessSettingsScreen')).WaterHardnessSettingsScreen,
      subject,
    },
    ApplianceModels: {
      load: async () => (await import('./ApplianceModelsScreen')).ApplianceModelsScreen,
      subject: { params: { applianceGroupType: 'string' } },
    },
    ApplianceErrorList: {
      load: async () => (await import('./ApplianceErrorListScreen')).ApplianceErrorListScreen,
      subject,
    },
    InformationalPage: {
      load: async () => (await import('./InformationalPageScreen')).InformationalPageScreen,
      subject: { params: { headerTitle: 'string', description: 'string' } },
    },
  },
};
