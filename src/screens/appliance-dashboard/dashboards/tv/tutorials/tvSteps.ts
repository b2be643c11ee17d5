/*
 * Builds the pages of the TV tutorial and of the TV walkthrough from the assets passed in.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { translate } from '@/app/core/translate';
import { animationAsset, numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * Pairs of picture name and text name, since the two are numbered differently: STEP_1 belongs to
 * STEP_01_DESCRIPTION.
 */
const tips = [
  ['STEP_1', 'STEP_01'],
  ['STEP_2_BIS', 'STEP_02_BIS'],
  ['STEP_3', 'STEP_03'],
] as const;

/** The steps of the tutorial about the remote control. */
export const stepsDataTV: StepTable = (assets) =>
  tips.map(([asset, text]) => ({
    ...pictureAsset(assets, `TV.TUTORIAL.${asset}`),
    description: translate(`TUTORIALS.TV.${text}_DESCRIPTION`),
  }));

/**
 * Title and description stay translation keys here, unlike in stepsDataTV, which translates them
 * itself.
 */
export const stepsData: StepTable<WalkthroughStep> = (assets) =>
  numbered(3, (n) => ({
    ...animationAsset(assets, `ANIMAT.TV.STEP_0${n}`),
    title: `WALKTHROUGH.TV.STEP_0${n}_TITLE`,
    description: `WALKTHROUGH.TV.STEP_0${n}_DESCRIPTION`,
  }));
