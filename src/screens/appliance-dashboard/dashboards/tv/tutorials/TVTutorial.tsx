import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { stepsDataTV } from './tvSteps';

/** The tutorial about the remote control, shown until it has been completed once. */
export const TVTutorial = (props: HostedTutorialProps) => (
  <FeatureTutorial tutorialKey={TutorialTypeKeys.TV_dashboard_tutorial} pages={stepsDataTV} {...props} />
);
