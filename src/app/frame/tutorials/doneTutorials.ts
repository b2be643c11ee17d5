import { createEmitter } from '@/app/core/createEmitter';
import { logger } from '@/app/core/logger';
import { setTutorialHasRead, Tutorials, type TutorialRecord } from './Tutorials';

const changes = createEmitter();
let held: readonly TutorialRecord[] = [];

function hold(tutorials: readonly TutorialRecord[]) {
  held = tutorials;
  changes.emit();
}

export const isDoneIn = (tutorials: readonly TutorialRecord[], name: string) =>
  tutorials.some((tutorial) => tutorial.name === name && tutorial.tutorialDone);

/** Which tutorials the person has gone through on this device. */
export const doneTutorials = {
  getDoneTutorials: () => held,
  async setTutorialDone(name: string) {
    await setTutorialHasRead(name);
    hold(await Tutorials.getAllTutorials());
  },
  subscribe: changes.subscribe,
};

/** Awaited before a session starts, so that no finished tutorial is shown for a moment. Never rejects. */
export const loadDoneTutorials = () =>
  Tutorials.getAllTutorials().then(hold, (error: unknown) => {
    logger.log('[tutorials] not known which were seen', error);
    hold([]);
  });
