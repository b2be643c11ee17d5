import { logger } from '@/app/core/logger';
import type { Tutorial } from '@/appliances/database/Tutorials';

/** Which tutorials a person has gone through on this device. */
export interface DoneTutorials {
  getDoneTutorials(): readonly Tutorial[];
  setTutorialDone(name: string): Promise<void>;
  /** Hears of changes. For the first who asks the list is read. */
  subscribe(listener: () => void): () => void;
}

/** The database is no business of the first screen: it's loaded and opened for the first tutorial that asks. */
const table = () => import('@/appliances/database/Tutorials');

export function doneTutorials(): DoneTutorials {
  const listeners = new Set<() => void>();
  let tutorials: readonly Tutorial[] = [];
  let isAsked = false;

  const read = async () => {
    tutorials = await (await table()).Tutorials.getAllTutorials();
    listeners.forEach((listener) => listener());
  };

  return {
    getDoneTutorials: () => tutorials,
    async setTutorialDone(name) {
      await (await table()).setTutorialHasRead(name);
      await read();
    },
    subscribe(listener) {
      listeners.add(listener);
      if (!isAsked) {
        isAsked = true;
        read().catch((error: unknown) => logger.log('[tutorials] not known which were seen', error));
      }
      return () => void listeners.delete(listener);
    },
  };
}
