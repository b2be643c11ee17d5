/*
 * Keeps one stored record per person that maps the name of a tutorial to whether it is done, and
 * hands it out as a list.
 */
import { personalValue } from '@/account/session/personalStorage';

export interface TutorialRecord {
  name: string;
  tutorialDone: boolean;
}

const marks = personalValue<Record<string, boolean>>('tutorials');

export const Tutorials = {
  getAllTutorials: async (): Promise<TutorialRecord[]> =>
    Object.entries((await marks.get()) ?? {}).map(([name, tutorialDone]) => ({ name, tutorialDone })),
};

/**
 * Copies the known marks, so that changing one name keeps the others.
 */
const mark = (isDone: boolean) => (name: string) => marks.change((known) => ({ ...known, [name]: isDone }));

/** Marks a tutorial as done, so that it isn't shown again. */
export const setTutorialHasRead = mark(true);
/**
 * Leaves the name in the record, with false.
 */
export const setTutorialHasUnread = mark(false);
