/*
 * Checks what `downloadWineList` reports after a download, with the platform flag and the file
 * service replaced.
 */
import { expect, test, vi } from 'vitest';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { downloadWineList } from './downloadWineList';

/**
 * Vitest moves `vi.mock` above the imports, so the object that its factory uses has to be hoisted
 * too.
 */
const phone = vi.hoisted(() => ({ isIos: false }));
vi.mock('@/platform/platformFlags', async (load) => ({
  ...(await load<object>()),
  // A getter, so that each case's value is read at the time of the call.
  get IS_IOS() {
    return phone.isIos;
  },
}));

test.each([
  ['saved', false, 'file:///list.pdf', 'SAVED'],
  ['cancelled', false, undefined, undefined],
  ['closed on an iPhone, which calls it saved', true, 'file:///list.pdf', undefined],
])('a wine list whose export is %s', async (_, isIos, saved, result) => {
  phone.isIos = isIos;
  vi.spyOn(FileSystemService.getInstance(), 'downloadResumable').mockResolvedValue(saved);
  expect(await downloadWineList('https://files.kuv.example/list.pdf', 'pdf')).toBe(result);
});
