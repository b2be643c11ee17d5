import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { AccountRoute } from '../model/accountRoutes';
import { assistantsEpics } from './assistantsEpics';
import { assistantsSlice } from './state/assistantsSlice';

export const voiceAssistants: Subsystem = {
  name: 'assistants',
  slices: [assistantsSlice],
  epics: assistantsEpics,
  screens: {
    [AccountRoute.LinkSmartHomeAssistant]: {
      load: async () => (await import('./LinkSmartHomeAssistantScreen')).LinkSmartHomeAssistantScreen,
    },
    [AccountRoute.SmartHomeAssistant]: {
      load: async () => (await import('./SmartHomeAssistantScreen')).SmartHomeAssistantScreen,
      presentation: 'modal',
    },
    [AccountRoute.AmazonSmartAssistant]: {
      load: async () => (await import('./AmazonSmartAssistantScreen')).AmazonSmartAssistantScreen,
    },
    [AccountRoute.GoogleSmartAssistant]: {
      load: async () => (await import('./GoogleSmartAssistantScreen')).GoogleSmartAssistantScreen,
    },
    [AccountRoute.AlisaSmartAssistantTutorial]: {
      load: async () => (await import('./AlisaSmartAssistantTutorialScreen')).AlisaSmartAssistantTutorialScreen,
    },
    [AccountRoute.ShowcaseSmartApplianceCommands]: {
      load: async () => (await import('./ShowcaseSmartApplianceCommandsScreen')).ShowcaseSmartApplianceCommandsScreen,
    },
    [Screen.AlexaAuthConfirmationView]: {
      load: async () => (await import('./AlexaAuthConfirmationViewScreen')).AlexaAuthConfirmationViewScreen,
    },
  },
};
