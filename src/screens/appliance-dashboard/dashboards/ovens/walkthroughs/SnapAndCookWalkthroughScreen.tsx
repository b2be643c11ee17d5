/*
 * Shows the steps for cooking from a picture and gives the page a callback that leaves for
 * QemSnapPicture.
 */
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { leaveFor } from '@/screens/content/tutorials/leaveFor';
import { getStepsDataSnapAndCook } from './model/walkthroughSteps';

export const SnapAndCookWalkthroughScreen = () => (
  <WalkthroughPage
    tutorialKey="SnapAndCookWalkthrough"
    steps={getStepsDataSnapAndCook}
    onFirstEnd={() => leaveFor('QemSnapPicture')}
  />
);
