/*
 * Shares the same film twice and checks when its copies are deleted, with spies in place of
 * downloading and deleting.
 */
import { expect, test, vi } from 'vitest';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { withLocalCopies } from './localCopies';

vi.mock('react-native', async (original) => ({ ...(await original<object>()), Platform: { OS: 'android' } }));

test('on Android a shared film’s copy lasts until the next sharing, as another app may still be reading it', async () => {
  const service = FileSystemService.getInstance();
  // The fake download returns its target, so each copy is known by the unique name made for it.
  vi.spyOn(service, 'fetch').mockImplementation(async (_, target) => target as never);
  const remove = vi.spyOn(service, 'deleteFile').mockResolvedValue();
  const share = () => withLocalCopies([{ path: 'https://cloud/film', type: 'timelapse' }], async ([copy]) => copy);

  const first = await share();
  expect(remove).not.toHaveBeenCalled();
  await share();
  // Exactly one deletion is expected: the first copy is gone, and the second is still there.
  expect(remove.mock.calls.map(([path]) => path)).toEqual([first]);
});
