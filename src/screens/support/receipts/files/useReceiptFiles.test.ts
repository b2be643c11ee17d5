/*
 * Runs `useReceiptFiles` against a store with the receipts slice alone. One test covers the
 * address for showing a file, from content and from a web address; the other checks that a copy
 * waits for a download that comes later.
 */
import { expect, test, vi } from 'vitest';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { receiptsSlice } from '../state/receiptsSlice';
import { useReceiptFiles } from './useReceiptFiles';

// Neither test shares anything, so an empty object is enough here.
vi.mock('@/_shared/blocks/webcam/usePictureExport', () => ({ usePictureExport: () => ({}) }));

test.each([
  ['the picture itself', 'aGVsbG8=', 'data:image/jpeg;base64,aGVsbG8='],
  ['its address', 'https://files.example/r.jpg', 'https://files.example/r.jpg'],
])('a receipt is shown, whether the cloud answers with %s', (_, publicUrl, address) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [receiptsSlice] }]);
  store.dispatch(receiptsSlice.actions.storeDownloadedFile({ key: 'r', publicUrl }));
  expect(valueOnce(store, () => useReceiptFiles()).addressOf({ key: 'r' })).toBe(address);
});

test('who wants a receipt’s file before it has come gets it then', async () => {
  const written = vi.spyOn(FileSystemService.getInstance(), 'writeFile').mockResolvedValue(undefined);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [receiptsSlice] }]);
  const file = { key: 'r' };
  // Not awaited yet: the store has no entry and the file has no `url`, so the copy can't go on
  // before the dispatch below.
  const copy = valueOnce(store, () => useReceiptFiles({ imgs: [file] })).copyOf(file);
  store.dispatch(receiptsSlice.actions.storeDownloadedFile({ ...file, publicUrl: 'aGVsbG8=' }));
  // Only the writing is judged here, so it doesn't matter if a step after it fails.
  await copy.catch(() => {});
  expect(written.mock.calls).toEqual([[expect.stringMatching(/r\.jpg$/), 'aGVsbG8=', { encoding: 'base64' }]]);
});
