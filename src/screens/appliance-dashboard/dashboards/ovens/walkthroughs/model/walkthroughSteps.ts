/*
 * Builds the steps of the oven walkthroughs from short lists of names, in the order of the list.
 * The page's assets are passed through to find each step's animation.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { animationAsset } from '@/screens/content/tutorials/model/stepAssets';
import type { Assets } from '@/services/configuration/model/Configuration';

type Given = Assets | undefined;

/**
 * PROBE becomes the animation ANIMAT.OV.PROBE and the texts OV.WALKTHROUGH.PROBE_TITLE and
 * PROBE_DESCRIPTION. A false entry is dropped, so an optional step can be written as a condition.
 */
const stepsOf = (assets: Given, names: readonly (string | false)[]): WalkthroughStep[] =>
  names
    .filter((name) => name !== false)
    .map((name) => ({
      ...animationAsset(assets, `ANIMAT.OV.${name}`),
      title: `OV.WALKTHROUGH.${name}_TITLE`,
      description: `OV.WALKTHROUGH.${name}_DESCRIPTION`,
    }));

export const getStepsDataOV = (assets: Given, hasProbe: boolean, hasSteam: boolean) =>
  stepsOf(assets, ['PROGRAMS', 'RECIPES', hasProbe && 'PROBE', hasSteam && 'STEAM', 'REMOTE']);

export const getStepsDataVision = (assets: Given) =>
  stepsOf(assets, ['PROGRAMS', 'RECOGNITION', 'CAMERA', 'PROBE', 'REMOTE']);

export const getStepsDataOnlyContent = (assets: Given) => stepsOf(assets, ['READING', 'CARE']);

export const getStepsDataSnapAndCook = (assets: Given) => stepsOf(assets, ['SNAP', 'CHECK', 'COOK']);
