/*
 * Explains eco delay start in three steps. The table below fills each step's picture from the
 * assets that it is given, while titles and descriptions stay text keys made from the step's
 * number.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { NavigationService } from '@/app/core/NavigationService';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { animationAsset, numbered, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * For step 2 this gives the animation ANIMAT.ECO_DELAY_START.STEP_2 with the keys TITLE_STEP_2 and
 * DESCRIPTION_STEP_2.
 */
const getStepsEcoDelayStart: StepTable<WalkthroughStep> = (assets) =>
  numbered(3, (n) => ({
    ...animationAsset(assets, `ANIMAT.ECO_DELAY_START.STEP_${n}`),
    title: `WALKTHROUGH.ECO_DELAY.TITLE_STEP_${n}`,
    description: `WALKTHROUGH.ECO_DELAY.DESCRIPTION_STEP_${n}`,
  }));

/** Opened on top of the feature that it explains. Closing it returns there. */
export const EcoDelayWalkthroughScreen = () => (
  <WalkthroughPage
    tutorialKey={TutorialTypeKeys.EcoDelayWalkthrough}
    steps={getStepsEcoDelayStart}
    onFirstEnd={NavigationService.goBack}
  />
);
