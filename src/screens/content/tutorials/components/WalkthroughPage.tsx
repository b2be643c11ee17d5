import { useEffect, useEffectEvent, useState } from 'react';
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { Walkthrough, type WalkthroughProps } from '@/_shared/blocks/tutorial/Walkthrough';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { leaveFor } from '../leaveFor';
import type { WalkthroughParams } from '../model/routes';
import type { StepTable } from '../model/stepAssets';

interface WalkthroughPageProps extends Pick<
  WalkthroughProps,
  'pictureShare' | 'isSkipInCapitals' | 'onBack' | 'backgroundColor'
> {
  tutorialKey: string;
  steps: StepTable<WalkthroughStep>;
  /** Called when it's finished for the first time, instead of opening the appliance's dashboard. */
  onFirstEnd?: () => void;
  /** Shown again until it has been finished or skipped. By default it's only shown once. */
  mustBeEnded?: boolean;
}

/** The complete screen of a walkthrough. Stores that it was shown, and navigates on at the end. */
export function WalkthroughPage({ tutorialKey, steps, onFirstEnd, mustBeEnded, ...look }: WalkthroughPageProps) {
  const { walkthroughFromSupport }: WalkthroughParams = useKuvRoute().params;
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  const [isFirstTime] = useState(() => !isTutorialAlreadySeenByUser(tutorialKey));
  const [selectedIndex, setSelectedIndex] = useState(0);

  // Stored as shown when it opens, so that it isn't repeated after leaving with the system's back button.
  const remember = useEffectEvent(() => void completeTutorial(tutorialKey));
  useEffect(() => {
    if (isFirstTime && !mustBeEnded) remember();
  }, [isFirstTime, mustBeEnded]);

  const openDashboard = () => leaveFor(Screen.ApplianceDashboardWithTab, { macAddress });
  const goBack = () => (walkthroughFromSupport ? leaveFor(Screen.Support) : NavigationService.goBack());
  function endFirstShowing() {
    if (mustBeEnded) void completeTutorial(tutorialKey);
    (onFirstEnd ?? openDashboard)();
  }
  const end = isFirstTime ? endFirstShowing : goBack;
  return (
    <Walkthrough
      {...look}
      items={steps(assets)}
      selectedIndex={selectedIndex}
      setSelectedIndex={setSelectedIndex}
      onPressSkipLink={end}
      lastStepButtonText={translate('GLOBALS.GENERAL.GOT_IT')}
      lastStepButtonOnPress={end}
    />
  );
}
