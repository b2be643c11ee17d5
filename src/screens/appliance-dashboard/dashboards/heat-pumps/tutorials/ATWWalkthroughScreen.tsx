import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { getStepsData } from './walkthroughSteps';

export const ATWWalkthroughScreen = () => (
  <WalkthroughPage tutorialKey={TutorialTypeKeys.ATW_Walkthrough} steps={getStepsData} />
);
