/*
 * Builds the three pages of the timelapse tutorial and shows them in the common tutorial dialog.
 */
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import type { TutorialsType } from '../model/galleryMedia';

/**
 * The last two steps start from the same asset and each add a packaged picture of their own. The
 * description is set last, so it replaces one that came with the asset. Places count from 0 but
 * keys from 1, so the first page gets STEP_1.
 */
const stepsAppGalleryTimelapse: StepTable = (assets) =>
  [
    pictureAsset(assets, 'TUTORIALS.GALLERY_TIMELAPSE.STEP_01'),
    { ...pictureAsset(assets, 'TUTORIALS.HOB.DASHBOARD.STEP_02'), ownPicture: packagedAddress('gallery-tip-films') },
    { ...pictureAsset(assets, 'TUTORIALS.HOB.DASHBOARD.STEP_02'), ownPicture: packagedAddress('gallery-tip-sharing') },
  ].map((picture, place) => ({
    ...picture,
    description: translate(`OV.MORE_GALLERY_ONBOARDING_STEP_${place + 1}.DESCRIPTION`),
  }));

/**
 * The type is split off so that it isn't spread into the dialog.
 */
export const SpecialFeatureTutorials = ({ type: _, ...dialog }: HostedTutorialProps & { type: TutorialsType }) => (
  <FeatureTutorial {...dialog} tutorialKey="AppGalleryTimelapseTutorial" pages={stepsAppGalleryTimelapse} />
);
