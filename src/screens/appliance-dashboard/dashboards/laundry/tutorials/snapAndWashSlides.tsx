/*
 * Holds the slides about snap and wash by appliance type. WM and WD share one set with drawn
 * icons, while DW has packaged pictures.
 */
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import {
  SnapAndWashTutorialFirstStep,
  SnapAndWashTutorialSecondStep,
  SnapAndWashTutorialThirdStep,
} from '@/generated/icons/tutorials';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { numbered } from '@/screens/content/tutorials/model/stepAssets';

const SIZE = 280;
const drawings = [SnapAndWashTutorialFirstStep, SnapAndWashTutorialSecondStep, SnapAndWashTutorialThirdStep];

/**
 * The index starts at 0 and the text keys at 1.
 */
const laundrySlides = drawings.map((Drawing, index) => ({
  svg: <Drawing width={SIZE} height={SIZE} />,
  title: `SNAP_AND_WASH.TUTORIAL.STEP_${index + 1}_TITLE`,
  description: `SNAP_AND_WASH.TUTORIAL.STEP_${index + 1}_DESCRIPTION`,
}));

/**
 * The titles are the laundry ones; the descriptions have DW keys.
 */
const dishSlides = numbered(3, (n) => ({
  ownPicture: packagedAddress(`snap-dishes-${n}`),
  title: `SNAP_AND_WASH.TUTORIAL.STEP_${n}_TITLE`,
  description: `SNAP_AND_WASH.TUTORIAL.STEP_${n}_DW_DESCRIPTION`,
}));

/**
 * Partial, so a caller must handle a type without slides.
 */
export const snapAndWashSlides: Partial<Record<string, WalkthroughStep[]>> = {
  WM: laundrySlides,
  WD: laundrySlides,
  DW: dishSlides,
};
