import { useState } from 'react';
import type { TutorialProps } from '@/_shared/blocks/tutorial/model/TutorialProps';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { useAppSelector } from '@/app/core/hooks';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { useTurn } from '@/notifications/useTurn';
import { configSlice } from '@/services/configuration/state/configSlice';
import { stepsDataTV } from './tvSteps';

const { TV_dashboard_tutorial } = TutorialTypeKeys;

/** The tutorial about the remote control, shown until it has been completed once. */
export function TVTutorial({ isVisible, setIsVisible }: Pick<TutorialProps, 'isVisible' | 'setIsVisible'>) {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  const [selectedIndex, setSelectedIndex] = useState(0);
  return (
    <Tutorial
      isVisible={useTurn(isVisible && !isTutorialAlreadySeenByUser(TV_dashboard_tutorial))}
      setIsVisible={setIsVisible}
      items={stepsDataTV(assets)}
      selectedIndex={selectedIndex}
      setSelectedIndex={setSelectedIndex}
      completeTutorial={() => void completeTutorial(TV_dashboard_tutorial)}
    />
  );
}
