import { createContext, use, useSyncExternalStore } from 'react';
import { logger } from '@/app/core/logger';
import { isDoneIn, type doneTutorials } from './doneTutorials';
import { setTutorialHasUnread, type TutorialRecord } from './Tutorials';

const none: readonly TutorialRecord[] = [];

export const TutorialsContext = createContext<typeof doneTutorials>({
  getDoneTutorials: () => none,
  setTutorialDone: async () => {},
  subscribe: () => () => {},
});

/** For a tutorial: whether it has been done, and a function to mark it as done. */
export function useTutorials() {
  const { getDoneTutorials, setTutorialDone, subscribe } = use(TutorialsContext);
  const tutorials = useSyncExternalStore(subscribe, getDoneTutorials);
  return {
    getDoneTutorials,
    isTutorialAlreadySeenByUser: (name: string) => isDoneIn(tutorials, name),
    completeTutorial: (name: string) =>
      setTutorialDone(name).catch((error: unknown) =>
        logger.warn('[useTutorials  - completeTutorial] error in retrieve setTutorialHasRead', error),
      ),
    /** Shows it again from the next start of the app on. */
    async setHasUnread(name: string) {
      try {
        await setTutorialHasUnread(name);
      } catch (error) {
        logger.warn('[useTutorials  - setHasUnread] error in retrieve setTutorialHasRead', error);
      }
    },
  };
}

export const useTutorialDone = (name: string) => useTutorials().isTutorialAlreadySeenByUser(name);
