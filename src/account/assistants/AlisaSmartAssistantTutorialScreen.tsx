/*
 * Shows the shared assistant guide, set to Alisa.
 */
import { AssistantGuide } from './components/AssistantGuide';

export const AlisaSmartAssistantTutorialScreen = () => <AssistantGuide assistant="alisa" />;
