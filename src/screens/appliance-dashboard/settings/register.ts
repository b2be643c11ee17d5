/*
 * Declares the settings screens of an appliance as one subsystem, with the name of each screen
 * mapped to a loader. The loaders use dynamic imports, so a screen's module is fetched when its
 * loader is called and not when this table is read. Some entries also state a subject of their
 * own, beside the one of the whole subsystem.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { isAboutAppliance } from '../frame/state/dashboardSubject';

export const applianceSettings: Subsystem = {
  name: 'applianceSettings',
  subject: { activeAppliance: true },
  screens: {
    ApplianceSettings: {
      // The modules export their screens by name, so each loader picks that export from the
      // module; renaming a component means changing its loader too.
      load: async () => (await import('./ApplianceSettingsScreen')).ApplianceSettingsScreen,
      subject: { activeAppliance: isAboutAppliance },
    },
    ApplianceInfo: { load: async () => (await import('./info/ApplianceInfoScreen')).ApplianceInfoScreen },
    ApplianceName: { load: async () => (await import('./info/ApplianceNameScreen')).ApplianceNameScreen },
    ApplianceUnpairing: {
      load: async () => (await import('./unpairing/ApplianceUnpairingScreen')).ApplianceUnpairingScreen,
    },
    ApplianceNotificationSettings: {
      load: async () =>
        (await import('./notifications/ApplianceNotificationSettingsScreen')).ApplianceNotificationSettingsScreen,
      // The header has its own loader, so it can be had without importing the screen.
      header: async () => (await import('../dashboardHeaders')).notificationSettings,
      subject: { activeAppliance: isAboutAppliance },
    },
    TemperatureUnit: { load: async () => (await import('./parameter/TemperatureUnitScreen')).TemperatureUnitScreen },
    WaterHardnessSettings: {
      load: async () => (await import('./parameter/WaterHardnessSettingsScreen')).WaterHardnessSettingsScreen,
    },
    ApplianceModels: {
      load: async () => (await import('./ApplianceModelsScreen')).ApplianceModelsScreen,
      subject: { activeAppliance: 'kept', params: { applianceGroupType: 'string' } },
    },
    ApplianceErrorList: { load: async () => (await import('./ApplianceErrorListScreen')).ApplianceErrorListScreen },
    InformationalPage: {
      load: async () => (await import('./InformationalPageScreen')).InformationalPageScreen,
      subject: { activeAppliance: 'kept', params: { headerTitle: 'string', description: 'string' } },
    },
  },
};
