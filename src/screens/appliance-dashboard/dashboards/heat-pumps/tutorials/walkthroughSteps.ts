import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { animationAsset, numbered, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/** For air-to-water heat pumps. */
export const getStepsData: StepTable<WalkthroughStep> = (assets) =>
  numbered(4, (n) => ({
    ...animationAsset(assets, `ANIMAT.ATW.STEP_0${n}`),
    title: `WALKTHROUGH.ATW.STEP_0${n}_TITLE`,
    description: `WALKTHROUGH.ATW.STEP_0${n}_DESCRIPTION`,
  }));

/** For hot water tanks. */
export const stepsData: StepTable<WalkthroughStep> = (assets) =>
  numbered(3, (n) => ({
    ...animationAsset(assets, `ANIMAT.ATW.WT.TUTORIALS.WT_WALKTHROUGH_0${n}`),
    fromImageUri: n === 1,
    title: `WALKTHROUGH.WT.STEP_0${n}_TITLE`,
    description: `WALKTHROUGH.WT.STEP_0${n}_DESCRIPTION`,
  }));
