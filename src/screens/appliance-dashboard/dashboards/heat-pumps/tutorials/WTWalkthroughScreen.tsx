/*
 * Shows the walkthrough for hot water tanks, with the steps that `ATWWalkthroughScreen` also uses
 * for a tank.
 */
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { stepsData } from './walkthroughSteps';

export const WTWalkthroughScreen = () => (
  <WalkthroughPage tutorialKey={TutorialTypeKeys.WT_Walkthrough} steps={stepsData} pictureShare={0.5} />
);
