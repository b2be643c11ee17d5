/*
 * Builds the three pages of the tank's tutorial from numbered keys and hands them to the shared
 * FeatureTutorial.
 */
import { translate } from '@/app/core/translate';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * The two keys number a step differently: step 2 takes the picture STEP_2 but the text
 * STEP_02_DESCRIPTION.
 */
const getwtTutorialData: StepTable = (assets) =>
  numbered(3, (step) => ({
    ...pictureAsset(assets, `TUTORIALS.AW.WT.DASHBOARD.STEP_${step}`),
    description: translate(`TUTORIALS.AW.WT.DASHBOARD.STEP_0${step}_DESCRIPTION`),
  }));

/** The tutorial on a tank's dashboard. */
export const WtTutorial = (dialog: HostedTutorialProps) => (
  <FeatureTutorial {...dialog} tutorialKey={TutorialTypeKeys.WtDashboardTutorial} pages={getwtTutorialData} />
);
