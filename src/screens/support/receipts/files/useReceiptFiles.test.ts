import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { receiptsSlice } from '../state/receiptsSlice';
import { useReceiptFiles } from './useReceiptFiles';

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
