import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { getStepsDataCAC, getStepsDataRAC } from './walkthroughSteps';

/** A unit whose installation isn't known counts as a room unit. */
export function ACWalkthroughScreen() {
  const { installationType } = useKuvRoute<'ACWalkthrough'>().params;
  const isCommercial = useFromAppliance((appliance) => appliance?.applianceInstallationType === 'CAC');
  return (installationType ? installationType === 'cac' : isCommercial) ? (
    <WalkthroughPage tutorialKey={TutorialTypeKeys.CAC_Walkthrough} steps={getStepsDataCAC} />
  ) : (
    <WalkthroughPage tutorialKey={TutorialTypeKeys.RAC_Walkthrough} steps={getStepsDataRAC} />
  );
}
