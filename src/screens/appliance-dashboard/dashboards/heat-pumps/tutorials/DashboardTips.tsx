/*
 * Shows the three tips for the heat pump dashboard as a tutorial in a dialog that its host
 * controls through the props.
 */
import { translate } from '@/app/core/translate';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { numbered, pictureAsset, type StepTable } from '@/screens/content/tutorials/model/stepAssets';

/**
 * Picture keys have a plain number and texts a padded one: `STEP_2` goes with
 * `STEP_02_DESCRIPTION`.
 */
const getAwTutorialData: StepTable = (assets) =>
  numbered(3, (n) => ({
    ...pictureAsset(assets, `TUTORIALS.AW.DASHBOARD.STEP_${n}`),
    description: translate(`TUTORIALS.AW.DASHBOARD.STEP_0${n}_DESCRIPTION`),
  }));

export const DashboardTips = (dialog: HostedTutorialProps) => (
  <FeatureTutorial {...dialog} tutorialKey={TutorialTypeKeys.AwDashboardTutorial} pages={getAwTutorialData} />
);
