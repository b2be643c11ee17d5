/*
 * Builds the three tutorial pages, joining each step's picture with its texts through the step's
 * number in the keys.
 */
import { translate } from '@/app/core/translate';
import { numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * Being a function, it translates on each call, not once at load.
 */
export const stepsDataEcoDelayStart: StepTable = (assets) =>
  numbered(3, (n) => ({
    ...pictureAsset(assets, `DW.ECODELAYSTART.TUTORIAL.STEP${n}`),
    title: translate(`DW.ECODELAYSTART.TUTORIAL.STEP${n}_TITLE`),
    description: translate(`DW.ECODELAYSTART.TUTORIAL.STEP${n}_DESCRIPTION`),
  }));
