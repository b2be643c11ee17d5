/*
 * Supplies the walkthrough page with three steps, whose text keys and animation names are derived
 * from the step number. The animation names match the keys in `pictures.ts`, so another step needs
 * an entry there too.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { animationAsset, numbered, type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';

/**
 * Number 2 gives the title key HUBS.SCAN_TO_CARE.TITLE_STEP_2 and the animation
 * TUTORIALS.SCAN_TO_CARE.STEP_02. The zero is fixed text.
 */
const steps: StepTable<WalkthroughStep> = (assets) =>
  numbered(3, (number) => ({
    title: `HUBS.SCAN_TO_CARE.TITLE_STEP_${number}`,
    description: `HUBS.SCAN_TO_CARE.DESCRIPTION_STEP_${number}`,
    ...animationAsset(assets, `TUTORIALS.SCAN_TO_CARE.STEP_0${number}`),
  }));

/** Explains the care label scanner. It opens above that feature, and returns to it. */
export const ScanToCareTutorialScreen = () => (
  <WalkthroughPage
    tutorialKey={TutorialTypeKeys.ScanToCareTutorial}
    steps={steps}
    backgroundColor={colors.botticelli}
    onFirstEnd={NavigationService.goBack}
  />
);
