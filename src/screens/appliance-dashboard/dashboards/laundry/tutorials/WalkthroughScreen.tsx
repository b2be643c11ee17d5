/*
 * Chooses the slides by the kind of appliance in view and gives them to the shared walkthrough
 * page.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { snapAndWashSlides } from './snapAndWashSlides';

/** Explains snap and wash. Opened on top of that feature; closing it returns there. */
export function WalkthroughScreen() {
  // A falsy answer from unitInSight falls back to the appliance's own type. A type without slides,
  // such as TD, ends in an empty list of steps.
  const applianceType = useFromAppliance((appliance) => unitInSight(appliance) || (appliance?.applianceTypeName ?? ''));
  return (
    <WalkthroughPage
      tutorialKey={TutorialTypeKeys.SnapAndWashWalkthrough}
      steps={() => snapAndWashSlides[applianceType] ?? []}
      isSkipInCapitals
      onBack={NavigationService.goBack}
      onFirstEnd={NavigationService.goBack}
    />
  );
}
