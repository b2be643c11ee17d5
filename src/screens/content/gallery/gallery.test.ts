/*
 * Fills a store with photos of two cameras and a timelapse, then checks the grouped days and two
 * deletions through the selectors. Photo '1' and timelapse 1 share an id on purpose, so the test
 * also covers that marks tell the two kinds apart.
 */
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { getAppGalleryForMacAddressSorted, getnumberOfAppGalleryCheckedItems } from './gallerySelectors';
import { appGallerySlice } from './state/appGallerySlice';

// Makes 'camera' the active one, so photo '3' of the other camera must not appear in any day.
vi.mock('@/appliances/state/applianceFacts', () => ({ getIntegratedCameraMacAddress: () => 'camera' }));
// Differs from the folder in the stored paths, to show that the current folder replaces the old
// one.
vi.mock('@/platform/files/files', () => ({ files: { folders: { documents: 'file:///new/' } } }));

const { actions, selectors } = appGallerySlice;
const cewMacAddress = 'camera';

test('a camera’s media are grouped by day, and a deletion is a success only when all of it is done', () => {
  const store = createKuvStore();
  store.register([{ name: 'gallery', slices: [appGallerySlice] }]);
  const days = () =>
    getAppGalleryForMacAddressSorted(store.getState()).map(({ date, items }) => [date, ...items.map(({ id }) => id)]);
  const status = () => selectors.getDeleteNotificationStatus(store.getState());
  for (const [camera, id, timestamp] of [
    [cewMacAddress, '1', '2025-12-31T12:00'],
    [cewMacAddress, '2', '2026-01-02T09:00'],
    ['other', '3', '2026-01-02T10:00'],
  ] as const)
    store.dispatch(
      actions.storePhotoInAppGallery({ cewMacAddress: camera, id, timestamp, path: `file:///old/${id}.png` }),
    );
  store.dispatch(
    actions.storeCewTimelapses([
      { id: 1, timestamp: '2026-01-02T18:00', time: '18:00', duration: 9, thumbnail_src: '', video_src: '' },
    ]),
  );
  // Newest first within a day as well: the timelapse of 18:00 stands before the photo of 09:00.
  expect(days()).toEqual([
    ['01-02-2026', 1, '2'],
    ['12-31-2025', '1'],
  ]);
  expect(getAppGalleryForMacAddressSorted(store.getState())[1]?.items).toMatchObject([{ path: 'file:///new/1.png' }]);

  // Only the photo goes. As no timelapse is marked, the deletion is a success at once.
  store.dispatch(actions.checkMediaInAppGallery({ cewMacAddress, id: '1', mediaType: 'photo' }));
  store.dispatch(actions.deletePhotosInAppGallery({ cewMacAddress }));
  expect([days(), status()]).toEqual([[['01-02-2026', 1, '2']], 'success']);

  // The id is text here but a number in the timelapse; both give the mark 'timelapse/1'.
  store.dispatch(actions.checkMediaInAppGallery({ cewMacAddress, id: '1', mediaType: 'timelapse' }));
  store.dispatch(actions.deletePhotosInAppGallery({ cewMacAddress }));
  // The timelapse stays and remains checked, and the earlier 'success' is withdrawn. The old mark
  // of the deleted photo doesn't count, as the selector counts media and not marks.
  expect([getnumberOfAppGalleryCheckedItems(store.getState()), status()]).toEqual([1, undefined]);
});
