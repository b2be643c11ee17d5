/*
 * Shows the hob walkthrough, with a separate set of steps for a hob that has contents only.
 */
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { getStepsDataDefault, getStepsDataOnlyContent } from './walkthroughSteps';

export function HOBWalkthrough() {
  // While no appliance is found this is false, so the default steps are used.
  const hasContentsOnly = useFromAppliance((hob) => !!hob && isContentsOnly(hob));
  return (
    <WalkthroughPage
      tutorialKey="HOB_Walkthrough"
      steps={hasContentsOnly ? getStepsDataOnlyContent : getStepsDataDefault}
    />
  );
}
