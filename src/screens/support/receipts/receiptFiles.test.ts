/*
 * Checks the limits that a receipt's pictures and shared files must keep: a page large enough to
 * read, a crop that stays within its picture, and a file name that can't lead out of its folder.
 */
import { expect, test, vi } from 'vitest';
import { shrinkPicture } from '@/_shared/kuv-ui/shrinkPicture';
import { fitPhoto } from './camera/fitPhoto';
import { pointsOf, WHOLE } from './editing/cropArea';
import { sharedCopy } from './files/localCopy';

vi.mock('@/_shared/kuv-ui/shrinkPicture', () => ({ shrinkPicture: vi.fn<typeof shrinkPicture>() }));

test('a page stays large enough for its small print', async () => {
  const page = { uri: 'page.jpg', width: 3000, height: 4000 };
  await fitPhoto(page, 0.8);
  // The mock shrinks nothing, so the length it was asked for is what counts.
  expect(vi.mocked(shrinkPicture).mock.calls[0]?.[1]?.longest).toBeGreaterThanOrEqual(2000);
  const small = { uri: 'small.jpg', width: 900, height: 1200 };
  expect(await fitPhoto(small, 0.8)).toBe(small);
});

test('a frame up to the edge of the picture stays within it', () => {
  // 0.125 of 1500 is 187.5. Rounded up separately, an origin of 188 and a width of 1313 would add
  // up to 1501.
  const { originX, originY, width, height } = pointsOf({ ...WHOLE, left: 0.125 }, { width: 1500, height: 2000 });
  expect([originX + width, originY + height]).toEqual([1500, 2000]);
});

test.each([
  [{ receiptName: 'Soundbar', purchaseDate: '2026-03-05' }, 'Soundbar-2026-03-05.pdf'],
  [{ receiptName: 'Kühlschrank: 50/60 Hz?' }, 'Kuhlschrank-50-60-Hz.pdf'],
  [{ receiptName: '../../Łódź' }, /\/receipts\/[\w-]+\.pdf$/],
  [{ receiptName: '冷蔵庫' }, 'receipt.pdf'],
])('a shared receipt of %j says what it is', (receipt, name) => {
  expect(sharedCopy(receipt, 'pdf')).toMatch(typeof name === 'string' ? new RegExp(`/receipts/${name}$`) : name);
});
