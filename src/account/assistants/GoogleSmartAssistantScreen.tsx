/*
 * Shows the shared assistant guide, set to Google's assistant.
 */
import { AssistantGuide } from './components/AssistantGuide';

export const GoogleSmartAssistantScreen = () => <AssistantGuide assistant="google" />;
