/*
 * Shows the walkthrough of heat-pump water heaters, whose three basic steps are followed by those
 * about smart energy if a provider is linked.
 */
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { useWithSmartEnergy } from './useWithSmartEnergy';
import { getStepsData } from './walkthroughSteps';

export function HPWHWalkthroughScreen() {
  const steps = useWithSmartEnergy(getStepsData);
  return <WalkthroughPage tutorialKey={TutorialTypeKeys.HPWH_Walkthrough} steps={steps} />;
}
