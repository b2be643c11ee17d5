import { useAssets } from '@/app/frame/utils/useAssets';
import { AssistantGuide } from './components/AssistantGuide';
import { assistants } from './model/assistants';

export function AlisaSmartAssistantTutorialScreen() {
  const { getAsset } = useAssets();
  return <AssistantGuide assistant="alisa" picture={getAsset(assistants.alisa.asset)?.assetPath} />;
}
