/*
 * Shows the shared assistant guide, set to Alexa.
 */
import { AssistantGuide } from './components/AssistantGuide';

export const AmazonSmartAssistantScreen = () => <AssistantGuide assistant="alexa" />;
