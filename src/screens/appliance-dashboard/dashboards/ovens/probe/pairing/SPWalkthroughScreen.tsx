/*
 * Plays the walkthrough of a probe and, once it is ended for the first time, leads on to the
 * dashboard with the parameters that `useOpenProbe` would have given it directly.
 */
import { Screen } from '@/app/core/Screen';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { leaveFor } from '@/screens/content/tutorials/leaveFor';
import { stepsDataSP } from '../model/stepsDataSP';
import { dashboardParams } from './useOpenProbe';

export function SPWalkthroughScreen() {
  // Not needed for the steps, just for the dashboard that follows them.
  const { activeApplianceId } = useKuvRoute<'SPWalkthrough'>().params;
  return (
    <WalkthroughPage
      tutorialKey={TutorialTypeKeys.SP_Walkthrough}
      steps={stepsDataSP}
      mustBeEnded
      onFirstEnd={() => leaveFor(Screen.ApplianceDashboardWithTab, dashboardParams(activeApplianceId))}
    />
  );
}
