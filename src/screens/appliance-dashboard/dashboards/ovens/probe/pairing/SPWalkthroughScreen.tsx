import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { Screen } from '@/app/core/Screen';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { leaveFor } from '@/screens/content/tutorials/leaveFor';
import { animationAsset, numbered, type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import { dashboardParams } from './useOpenProbe';

const stepsDataSP: StepTable<WalkthroughStep> = (assets) =>
  numbered(4, (number) => ({
    ...animationAsset(assets, `ANIMAT.STAND_ALONE_PROBE.WALKTHROUGH.STEP_0${number}`),
    title: `WALKTHROUGH.SP.STEP_0${number}_TITLE`,
    description: `WALKTHROUGH.SP.STEP_0${number}_DESCRIPTION`,
  }));

export function SPWalkthroughScreen() {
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
