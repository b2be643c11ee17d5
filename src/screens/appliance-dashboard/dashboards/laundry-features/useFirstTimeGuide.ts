/*
 * Decides at the first render whether a guide is due and, if so, navigates to the route whose
 * tutorial key is looked up in a small table.
 */
import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useWhen } from '@/app/core/useWhen';
import { useTutorialDone } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { mayShowTutorials } from '@/screens/content/tutorials/state/mayShowTutorials';

const guides = {
  ScanToCareTutorial: TutorialTypeKeys.ScanToCareTutorial,
  WalkthroughScreen: TutorialTypeKeys.SnapAndWashWalkthrough,
};

/** Opens a feature's walkthrough on top of it when it's used for the first time. */
export function useFirstTimeGuide(route: keyof typeof guides) {
  const isDone = useTutorialDone(guides[route]);
  const mayShow = useAppSelector(mayShowTutorials);
  // The initial state is kept for the component's lifetime, so finishing the tutorial or a later
  // change of permission doesn't alter the decision.
  const [isDue] = useState(mayShow && !isDone);
  useWhen(isDue, () => NavigationService.navigate(route));
}
