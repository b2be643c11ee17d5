/*
 * Builds the lists of steps for the water heater walkthroughs. A table is a function that receives
 * the assets and returns three steps, each with its animation and the keys of its title and
 * description. The keys are composed from the step's number, which counts from 1.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { animationAsset, numbered, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * In the order of the steps, as the position completes the key: step 2 takes index 1 and gives
 * ANIMAT.WATERHEATER.2_ECOMODE.
 */
const heatPumpTopics = ['SHOWERS', 'ECOMODE', 'STERILIZATION'];

export const getStepsData: StepTable<WalkthroughStep> = (assets) =>
  numbered(3, (n) => ({
    ...animationAsset(assets, `ANIMAT.WATERHEATER.${n}_${heatPumpTopics[n - 1]}`),
    title: `WALKTHROUGH.HPWH.STEP_0${n}_TITLE`,
    description: `WALKTHROUGH.HPWH.STEP_0${n}_DESCRIPTION`,
  }));

/**
 * These follow a heater's own steps, yet their keys count from 1 again.
 */
export const getStepSmartEnergy: StepTable<WalkthroughStep> = (assets) =>
  numbered(3, (n) => ({
    ...animationAsset(assets, `ANIMAT.HW.SCENARIO.STEP_${n}`),
    title: `HW.WALKTHROUGH.SMART_ENERGY_STEP${n}_TITLE`,
    description: `HW.WALKTHROUGH.SMART_ENERGY_STEP${n}_DESCRIPTION`,
  }));

export const getGenericStepsData: StepTable<WalkthroughStep> = (assets) =>
  numbered(3, (n) => ({
    ...animationAsset(assets, `ANIMAT.WQ5_STEP${n}`),
    title: `WALKTHROUGH.WH.STEP_0${n}_TITLE`,
    description: `WALKTHROUGH.WH.STEP_0${n}_DESCRIPTION`,
  }));

const kz8FirstTexts = {
  title: 'WALKTHROUGH.WH.KZ8_STEP_01_TITLE',
  description: 'WALKTHROUGH.WH.KZ8_STEP_01_DESCRIPTION',
};

/**
 * Starts from the generic steps and lets later spreads win. Each step gets another animation, but
 * only index 0 gets other texts, as spreading `false` adds nothing. Step 3 thus joins
 * ANIMAT.KZ8_STEP3 with WALKTHROUGH.WH.STEP_03_TITLE.
 */
export const getKz8StepsData: StepTable<WalkthroughStep> = (assets) =>
  getGenericStepsData(assets).map((step, index) => ({
    ...step,
    ...animationAsset(assets, `ANIMAT.KZ8_STEP${index + 1}`),
    ...(index === 0 && kz8FirstTexts),
  }));
