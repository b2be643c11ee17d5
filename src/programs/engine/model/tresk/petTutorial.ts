import { translate } from '@/app/core/translate';
import { entryAt, firstGiven } from '../values';

/** How the dryer's two pet programs go before and after a wash. */
export const getStepTdPetProgramsTutorial = (assets: unknown) =>
  [1, 2].map((step) => ({
    imageUri: firstGiven(entryAt(assets, 'TD', 'LINKED_PET_PROGRAMS_TUTORIAL', `STEP_${step}`, 'assetPath')),
    description: translate(`TUTORIALS.TD_LINKED_PET_PROGRAMS.STEP_0${step}_DESCRIPTION`),
  }));
