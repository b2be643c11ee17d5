/*
 * Describes the settings to the app as one subsystem. The epics are imported along with this
 * module, while the code of each screen is imported when its `load` is called, which resolves to
 * the component itself rather than to its module.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { settingsEpics } from './settingsEpics';

export const settings: Subsystem = {
  name: 'settings',
  epics: settingsEpics,
  screens: {
    GeneralSettings: {
      load: async () => (await import('./GeneralSettingsScreen')).GeneralSettingsScreen,
    },
    LanguageSelection: {
      load: async () => (await import('./LanguageSelectionScreen')).LanguageSelectionScreen,
    },
    HomeScreenSettings: {
      load: async () => (await import('./HomeScreenSettingsScreen')).HomeScreenSettingsScreen,
    },
    NotificatinsSettings: {
      load: async () => (await import('./NotificatinsSettingsScreen')).NotificatinsSettingsScreen,
    },
    AccessibilityWebview: {
      load: async () => (await import('./AccessibilityWebviewScreen')).AccessibilityWebviewScreen,
    },
  },
};
