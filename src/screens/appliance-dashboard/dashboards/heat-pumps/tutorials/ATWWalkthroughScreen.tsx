import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { getStepsData, stepsData } from './walkthroughSteps';

/** The first steps with a heat pump. One that only heats water has those of a tank. */
export function ATWWalkthroughScreen() {
  const steps = useConfigSetupChecker().isTank ? { steps: stepsData, pictureShare: 0.5 } : { steps: getStepsData };
  return <WalkthroughPage tutorialKey={TutorialTypeKeys.ATW_Walkthrough} {...steps} />;
}
