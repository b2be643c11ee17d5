/*
 * Shows the walkthrough of the other water heaters, choosing the steps by series before
 * `useWithSmartEnergy` adds its own for a linked provider.
 */
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { WHSeries } from '@/appliances/model/series';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { useWithSmartEnergy } from './useWithSmartEnergy';
import { getGenericStepsData, getKz8StepsData } from './walkthroughSteps';

export function WHWalkthroughScreen() {
  // An appliance that isn't known yet has no series, so it gets the generic steps.
  const isKz8 = useFromAppliance((appliance) => appliance?.series === WHSeries.KZ8);
  const steps = useWithSmartEnergy(isKz8 ? getKz8StepsData : getGenericStepsData);
  return <WalkthroughPage tutorialKey={TutorialTypeKeys.WH_Walkthrough} steps={steps} />;
}
