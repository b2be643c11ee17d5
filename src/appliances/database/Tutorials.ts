/*
 * Reads which tutorials are done, and marks one by its name as done or not done.
 */
import { ownQuery } from './rows';

export interface Tutorial {
  name: string;
  tutorialDone: boolean;
}

export const Tutorials = {
  async getAllTutorials(): Promise<Tutorial[]> {
    const rows = await ownQuery()<Record<keyof Tutorial, unknown>>('READ', 'SELECT name, tutorialDone FROM Tutorials');
    // SQLite has no boolean type, so the stored number is turned into true or false here.
    return rows.map(({ name, tutorialDone }) => ({ name: String(name), tutorialDone: Boolean(tutorialDone) }));
  },
};

const mark = (tutorialDone: boolean) => (name: string) =>
  ownQuery()('INSERT', 'INSERT OR REPLACE INTO Tutorials (name, tutorialDone) VALUES (?, ?)', name, tutorialDone);

/** A tutorial that was gone through once doesn't come again. */
export const setTutorialHasRead = mark(true);
/**
 * Writes the same row with false instead of deleting it.
 */
export const setTutorialHasUnread = mark(false);
