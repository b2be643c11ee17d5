/*
 * Builds the two variants of the hob walkthrough by pairing title and description keys with
 * animations. The pairing goes by position, so reordering the entries changes which animation each
 * text gets.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { animationAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * Shared by both variants: second in the default one (STEP_02), first in the contents-only one
 * (STEP_1).
 */
const recipes = { title: 'IH.WALKTHROUGH.STEP_1_RECIPE_TITLE', description: 'IH.WALKTHROUGH.STEP_1_RECIPE_SUBTITLE' };

export const getStepsDataDefault: StepTable<WalkthroughStep> = (assets) =>
  [
    { title: 'IH.WALKTHROUGH.STEP_2_COOK_TITLE', description: 'IH.WALKTHROUGH.STEP_2_COOK_SUBTITLE' },
    recipes,
    { title: 'IH.WALKTHROUGH.STEP_3_CONSUMPTION_TITLE', description: 'IH.WALKTHROUGH.STEP_3_CONSUMPTION_SUBTITLE' },
  ].map((texts, index) => ({ ...texts, ...animationAsset(assets, `ANIMAT.HOB.WALKTHROUGH.STEP_0${index + 1}`) }));

/**
 * These asset keys have no leading zero, unlike the default ones.
 */
export const getStepsDataOnlyContent: StepTable<WalkthroughStep> = (assets) =>
  [
    recipes,
    { title: 'WALKTHROUGH.OVEN.ONLY_CONTENT_STEP_2_TITLE', description: 'OV.TUTORIAL_GUIDED.FIRST_ACCESS' },
    { title: 'CVC.DASHBOARD.HINTS_AND_TIPS', description: 'WALKTHROUGH.OVEN.ONLY_CONTENT_STEP_3_DESCRIPTION' },
  ].map((texts, index) => ({
    ...texts,
    ...animationAsset(assets, `ANIMAT.OVEN.WALKTHROUGH.ONLY_CONTENT.STEP_${index + 1}`),
  }));
