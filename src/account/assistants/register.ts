/*
 * Describes the assistants' pages and state to the app as a table of names and loading functions.
 * The dynamic imports keep the screens and the logic out of the initial code until one of these
 * functions is called.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * The slice is named by a string because importing it here would defeat the deferred loading. The
 * string has to equal the name given in assistantsSlice.ts.
 */
export const voiceAssistants: Subsystem = {
  name: 'assistants',
  logic: { slices: ['assistants'], load: async () => (await import('./logic')).logic },
  screens: {
    LinkSmartHomeAssistant: {
      load: async () => (await import('./LinkSmartHomeAssistantScreen')).LinkSmartHomeAssistantScreen,
    },
    SmartHomeAssistant: {
      // The params below repeat at run time what routes.ts declares as types, which no longer
      // exist then; both have to change together.
      load: async () => (await import('./SmartHomeAssistantScreen')).SmartHomeAssistantScreen,
      subject: { params: { assistant: 'string', address: 'string' } },
      presentation: 'modal',
    },
    AmazonSmartAssistant: {
      load: async () => (await import('./AmazonSmartAssistantScreen')).AmazonSmartAssistantScreen,
    },
    GoogleSmartAssistant: {
      load: async () => (await import('./GoogleSmartAssistantScreen')).GoogleSmartAssistantScreen,
    },
    AlisaSmartAssistantTutorial: {
      load: async () => (await import('./AlisaSmartAssistantTutorialScreen')).AlisaSmartAssistantTutorialScreen,
    },
    ShowcaseSmartApplianceCommands: {
      load: async () => (await import('./ShowcaseSmartApplianceCommandsScreen')).ShowcaseSmartApplianceCommandsScreen,
    },
    [Screen.AlexaAuthConfirmationView]: {
      load: async () => (await import('./AlexaAuthConfirmationViewScreen')).AlexaAuthConfirmationViewScreen,
    },
  },
};
