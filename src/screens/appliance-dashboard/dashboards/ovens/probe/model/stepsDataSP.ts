/*
 * Builds the four pages of a walkthrough from the caller's assets, deriving each page's animation,
 * title and description keys from its number.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { animationAsset, numbered, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

export const stepsDataSP: StepTable<WalkthroughStep> = (assets) =>
  numbered(4, (number) => ({
    ...animationAsset(assets, `ANIMAT.STAND_ALONE_PROBE.WALKTHROUGH.STEP_0${number}`),
    title: `WALKTHROUGH.SP.STEP_0${number}_TITLE`,
    description: `WALKTHROUGH.SP.STEP_0${number}_DESCRIPTION`,
  }));
