import type { Subsystem } from '@/app/core/Subsystem';
import { AccountRoute } from '../model/accountRoutes';
import { settingsEpics } from './settingsEpics';

export const settings: Subsystem = {
  name: 'settings',
  epics: settingsEpics,
  screens: {
    [AccountRoute.GeneralSettings]: {
      load: async () => (await import('./GeneralSettingsScreen')).GeneralSettingsScreen,
    },
    [AccountRoute.LanguageSelection]: {
      load: async () => (await import('./LanguageSelectionScreen')).LanguageSelectionScreen,
    },
    [AccountRoute.HomeScreenSettings]: {
      load: async () => (await import('./HomeScreenSettingsScreen')).HomeScreenSettingsScreen,
    },
    [AccountRoute.NotificatinsSettings]: {
      load: async () => (await import('./NotificatinsSettingsScreen')).NotificatinsSettingsScreen,
    },
    [AccountRoute.AccessibilityWebview]: {
      load: async () => (await import('./AccessibilityWebviewScreen')).AccessibilityWebviewScreen,
    },
  },
};
