import { afterEach, expect, test, vi } from 'vitest';
import { DatabaseService } from '@/appliances/database/DatabaseService';
import { setTutorialHasUnread } from '@/appliances/database/Tutorials';
import { databaseFile } from '@/platform/database/databaseFile.node';
import { doneTutorials } from './doneTutorials';

vi.mock('@/platform/database/databaseFile', () => import('@/platform/database/databaseFile.node'));

afterEach(() => DatabaseService.getInstance().forget());

test('a tutorial that was gone through is known after a restart, and the database waits until somebody asks', async () => {
  const opened = vi.spyOn(databaseFile, 'open');
  const first = doneTutorials();
  expect(first.getDoneTutorials()).toEqual([]);
  expect(opened).not.toHaveBeenCalled();
  const heard = vi.fn<() => void>();
  first.subscribe(heard);
  await vi.waitFor(() => expect(heard).toHaveBeenCalledTimes(1));
  await first.setTutorialDone('ScanWine');
  expect(first.getDoneTutorials()).toEqual([{ name: 'ScanWine', tutorialDone: true }]);
  expect(heard).toHaveBeenCalledTimes(2);

  await setTutorialHasUnread('AS_Walkthrough');
  DatabaseService.destroyInstance();
  const next = doneTutorials();
  next.subscribe(() => {});
  await vi.waitFor(() => expect(next.getDoneTutorials()).toHaveLength(2));
  expect(next.getDoneTutorials().filter(({ tutorialDone }) => tutorialDone)).toMatchObject([{ name: 'ScanWine' }]);

  opened.mockRejectedValue(new Error('no database here'));
  DatabaseService.destroyInstance();
  await expect(next.setTutorialDone('AS_Walkthrough')).rejects.toThrow('no database here');
  expect(next.getDoneTutorials()).toHaveLength(2);
  opened.mockRestore();
  DatabaseService.destroyInstance();
});
