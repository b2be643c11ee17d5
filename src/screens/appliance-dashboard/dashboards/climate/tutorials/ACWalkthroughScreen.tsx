/*
 * Shows one of two walkthroughs, each with its own steps and tutorial key.
 */
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { getStepsDataCAC, getStepsDataRAC } from './walkthroughSteps';

/** Without an installation type, the walkthrough for room units is shown. */
export function ACWalkthroughScreen() {
  const { installationType } = useKuvRoute<'ACWalkthrough'>().params;
  const isCommercial = useFromAppliance((appliance) => appliance?.applianceInstallationType === 'CAC');
  // The route's parameter wins over the appliance's own type: any value but 'cac' shows the room
  // steps, even for a CAC unit. Mind the case: lower in the route, upper in the appliance.
  return (installationType ? installationType === 'cac' : isCommercial) ? (
    <WalkthroughPage tutorialKey={TutorialTypeKeys.CAC_Walkthrough} steps={getStepsDataCAC} />
  ) : (
    <WalkthroughPage tutorialKey={TutorialTypeKeys.RAC_Walkthrough} steps={getStepsDataRAC} />
  );
}
