/*
 * Adds the assistants' pages and their parameters to the app's Routes by declaration merging.
 */
import type { NoParams } from '@/app/core/Routes';
import type { AlexaRequest, Assistant } from './assistants';

declare module '@/app/core/Routes' {
  interface Routes {
    SmartHomeAssistant: { assistant: Assistant; address: string };
    /**
     * Partial, because the link that opens the page may lack any of these.
     */
    AlexaAuthConfirmationView: Partial<AlexaRequest>;
    LinkSmartHomeAssistant: NoParams;
    AmazonSmartAssistant: NoParams;
    GoogleSmartAssistant: NoParams;
    AlisaSmartAssistantTutorial: NoParams;
    ShowcaseSmartApplianceCommands: NoParams;
  }
}
