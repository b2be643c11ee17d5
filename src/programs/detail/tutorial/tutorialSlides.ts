/*
 * Builds the steps of two tutorials, each with a picture found by the tutorial's group and the
 * step's number. The texts are translation keys, not yet translated.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { getStepTdPetProgramsTutorial } from '../../engine/model/tresk/petTutorial';
import { entryAt, firstGiven } from '../../engine/model/values';

/**
 * One path serves both sources. Step 2 of a group G is read from the assets at TD, G, STEP_2,
 * assetPath, and its packaged picture has the name TD.G.STEP_2.
 */
function pictureOf(assets: unknown, group: string, step: number) {
  const path = ['TD', group, `STEP_${step}`];
  return { imageUri: firstGiven(entryAt(assets, ...path, 'assetPath')), ownPicture: packagedAddress(path.join('.')) };
}

export const getEStrovaProTutorialData = (assets: unknown): WalkthroughStep[] =>
  [1, 2, 3, 4, 5].map((step) => ({
    title: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.E_STROVA_TUTORIAL_TITLE',
    description: `WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.E_STROVA_TUTORIAL_DESCRIPTION_STEP_${step}`,
    ...pictureOf(assets, 'E_STROVA_PRO_TUTORIAL', step),
  }));

/**
 * Series versions and appliance types stand in one set, as a match of either is enough. Undefined
 * is allowed in the type so that a missing version can be looked up; it simply doesn't match.
 */
const fullSize = new Set<string | undefined>(['velmora3d3', 'zizarezedud100', 'WD', 'WM', 'TD', 'DW', 'OV', 'HW']);

export const hasImagesWithFullSize = (seriesVersion: string | undefined, applianceType: string | undefined) =>
  fullSize.has(seriesVersion) || fullSize.has(applianceType);

/**
 * The step is spread last, so a title or picture of its own replaces the common one. Pictures
 * count from 1, hence index + 1.
 */
export const getPetTutorialData = (assets: unknown): WalkthroughStep[] =>
  getStepTdPetProgramsTutorial(assets).map((step, index) => ({
    title: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.PET_TUTORIAL_TITLE',
    ...pictureOf(assets, 'LINKED_PET_PROGRAMS_TUTORIAL', index + 1),
    ...step,
  }));
