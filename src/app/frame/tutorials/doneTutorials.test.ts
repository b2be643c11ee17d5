/*
 * Checks the two layers of the tutorials' state: the stored marks of each person, and the list
 * held in memory, which only loadDoneTutorials() and setTutorialDone() renew.
 */
import { expect, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { storage } from '@/platform/storage/storage';
import { doneTutorials, isDoneIn, loadDoneTutorials } from './doneTutorials';
import { setTutorialHasUnread } from './Tutorials';

const isDone = (name: string) => isDoneIn(doneTutorials.getDoneTutorials(), name);

/**
 * Only the account's id is mocked. Loading afterwards replaces the held list with that person's.
 */
function signIn(sfPersonAccountId: string) {
  vi.spyOn(AuthDataService.getInstance(), 'getAuthData').mockReturnValue({ sfPersonAccountId } as never);
  return loadDoneTutorials();
}

test('seen tutorials are stored per person', async () => {
  await signIn('ada');
  // Run at the same time, so neither change may overwrite the other's mark.
  await Promise.all([doneTutorials.setTutorialDone('ScanWine'), doneTutorials.setTutorialDone('AS_Walkthrough')]);
  await setTutorialHasUnread('AS_Walkthrough');
  // setTutorialHasUnread() changes the storage but not the held list, so the walkthrough counts as
  // done until the next load.
  expect([isDone('ScanWine'), isDone('AS_Walkthrough')]).toEqual([true, true]);

  await signIn('ben');
  expect(isDone('ScanWine')).toBe(false);
  await signIn('ada');
  expect([isDone('ScanWine'), isDone('AS_Walkthrough')]).toEqual([true, false]);
});

test('a session starts even if the storage fails, without data of the former person', async () => {
  await signIn('cleo');
  await doneTutorials.setTutorialDone('ScanWine');
  // Fails a single read, the one in dan's load. Cleo's list has to be emptied nevertheless.
  vi.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await signIn('dan');
  expect(doneTutorials.getDoneTutorials()).toEqual([]);
});
