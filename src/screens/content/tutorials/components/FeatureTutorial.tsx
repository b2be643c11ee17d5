import { useState } from 'react';
import type { TutorialProps } from '@/_shared/blocks/tutorial/model/TutorialProps';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { useAppSelector } from '@/app/core/hooks';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { isActiveBusy } from '@/appliances/state/isBusy';
import { useTurn } from '@/notifications/useTurn';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { StepTable } from '../model/stepAssets';
import { mayShowTutorials } from '../state/mayShowTutorials';

/** What the screen that hosts a tutorial says. */
export type HostedTutorialProps = Omit<TutorialProps, 'items' | 'selectedIndex' | 'setSelectedIndex'>;

interface FeatureTutorialProps extends HostedTutorialProps {
  tutorialKey: string;
  pages: StepTable;
}

function OneTutorial({ tutorialKey, pages, isVisible, ...dialog }: FeatureTutorialProps) {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const mayShow = useAppSelector((state) => mayShowTutorials(state) && !isActiveBusy(state));
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  const [selectedIndex, setSelectedIndex] = useState(0);
  // Local state, so that it closes at once even if storing that fails.
  const [hasEnded, setHasEnded] = useState(false);
  const items = pages(assets);
  const isDue = isVisible && mayShow && !hasEnded && items.length > 0 && !isTutorialAlreadySeenByUser(tutorialKey);

  return (
    <Tutorial
      {...dialog}
      isVisible={useTurn(isDue)}
      items={items}
      selectedIndex={selectedIndex}
      setSelectedIndex={setSelectedIndex}
      completeTutorial={() => {
        setHasEnded(true);
        dialog.completeTutorial?.();
        void completeTutorial(tutorialKey);
      }}
    />
  );
}

/** Tips that show until the person has ended them once. They wait until nothing runs that somebody may want to stop. */
export const FeatureTutorial = (props: FeatureTutorialProps) => <OneTutorial key={props.tutorialKey} {...props} />;
