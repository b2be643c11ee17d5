/*
 * Builds the three steps of the air conditioner walkthrough for both installations, which differ
 * only in the picture of the first step.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { animationAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * Title and description stay text keys here, whereas onePage in ACTutorials translates its texts
 * itself.
 */
const stepsOf =
  (installation: 'CAC' | 'RAC'): StepTable<WalkthroughStep> =>
  (assets) =>
    [
      [`${installation}_CONTROL`, 'CONTROL_FINGERTIPS'],
      ['SCHEDULE', 'SAVE_YOUR_TIME'],
      ['GROUPS', 'GROUPS'],
    ].map(([animation, text]) => ({
      ...animationAsset(assets, `ANIMAT.AIR_CONDITIONER.WALKTHROUGH.${animation}`),
      title: `WALKTHROUGH.AC.${text}_TITLE`,
      description: `WALKTHROUGH.AC.${text}_DESCRIPTION`,
    }));

export const getStepsDataCAC = stepsOf('CAC');
export const getStepsDataRAC = stepsOf('RAC');
