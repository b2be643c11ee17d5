import { useState } from 'react';
import { loadDoneTutorials } from '@/app/frame/tutorials/doneTutorials';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';

const RECORD = TutorialTypeKeys.showEStrovaProTutorial;

/** Unlike other tutorials, these slides are opened on request, by marking the tutorial as seen. */
export function useEStrovaTutorial() {
  const { isTutorialAlreadySeenByUser, completeTutorial, setHasUnread } = useTutorials();
  // Local state, so that the slides close at once even if storing the record fails.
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
