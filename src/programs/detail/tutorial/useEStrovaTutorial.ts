import { useState } from 'react';
import { loadDoneTutorials } from '@/app/frame/tutorials/doneTutorials';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';

const RECORD = TutorialTypeKeys.showEStrovaProTutorial;

/** Unlike other tutorials these slides show while their record is done: whoever asked for them gets to their end. */
export function useEStrovaTutorial() {
  const { isTutorialAlreadySeenByUser, completeTutorial, setHasUnread } = useTutorials();
  // They close at once, also where the record can't be written.
  const [isClosed, setIsClosed] = useState(false);
  const isAskedFor = isTutorialAlreadySeenByUser(RECORD);
  return {
    isShown: isAskedFor && !isClosed,
    show() {
      setIsClosed(false);
      void completeTutorial(RECORD);
    },
    hide() {
      setIsClosed(true);
      if (isAskedFor) void setHasUnread(RECORD).then(loadDoneTutorials);
    },
  };
}
