/*
 * Supplies the five steps of the air scanner's walkthrough to the shared page, which picks the
 * tutorial by its key.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { animationAsset, numbered, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * The zero is part of the pattern, so it fits steps of one digit: step 3 gets the title
 * `WALKTHROUGH.AS.STEP_03_TITLE`.
 */
const getStepsData: StepTable<WalkthroughStep> = (assets) =>
  numbered(5, (step) => ({
    ...animationAsset(assets, `ANIMAT.AIR_SCANNER.WALKTHROUGH.STEP_0${step}`),
    title: `WALKTHROUGH.AS.STEP_0${step}_TITLE`,
    description: `WALKTHROUGH.AS.STEP_0${step}_DESCRIPTION`,
  }));

export const ASWalkthrough = () => (
  <WalkthroughPage tutorialKey={TutorialTypeKeys.AS_Walkthrough} steps={getStepsData} />
);
