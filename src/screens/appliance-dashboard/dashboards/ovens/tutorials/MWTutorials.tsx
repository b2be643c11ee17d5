/*
 * Supplies the microwave dashboard's tutorial with its two pages and passes the dialog's props on
 * to FeatureTutorial.
 */
import { translate } from '@/app/core/translate';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * One number selects both the picture and the text: STEP_01 goes with STEP_1. As this is a
 * function, the texts are translated when the pages are requested and not when the module is
 * loaded.
 */
const stepsDataDashboard: StepTable = (assets) =>
  numbered(2, (n) => ({
    ...pictureAsset(assets, `TUTORIALS.MW.DASHBOARD.STEP_0${n}`),
    description: translate(`MW.TUTORIAL_DASHBOARD.STEP_${n}`),
  }));

/** The tutorial on a microwave's dashboard. */
export const MWTutorials = (dialog: HostedTutorialProps) => (
  <FeatureTutorial {...dialog} tutorialKey={TutorialTypeKeys.MW_Dashboard_tutorial} pages={stepsDataDashboard} />
);
