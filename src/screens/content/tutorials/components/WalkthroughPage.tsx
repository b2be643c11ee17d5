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
  /** What follows its first showing, if not the appliance's dashboard. */
  onFirstEnd?: () => void;
  /** It comes again until it has been finished or skipped. */
  mustBeEnded?: boolean;
}

/** The whole of a walkthrough's screen: it remembers that it was shown, and knows where to go on. */
export function WalkthroughPage({ tutorialKey, steps, onFirstEnd, mustBeEnded, ...look }: WalkthroughPageProps) {
  const { walkthroughFromSupport }: WalkthroughParams = useKuvRoute().params;
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  const [isFirstTime] = useState(() => !isTutorialAlreadySeenByUser(tutorialKey));
  const [selectedIndex, setSelectedIndex] = useState(0);

  // Remembered at once: who leaves by the phone's back button doesn't want it again either.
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
