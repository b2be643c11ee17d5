/*
 * Ties the selection in the store to the life of a component. The hook has no state of its own: it
 * dispatches changes for the active oven's camera and reads the count back. Components that use it
 * at the same time therefore share one selection, and the first to unmount clears it for the
 * others too.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import { getnumberOfAppGalleryCheckedItems } from '@/screens/content/gallery/gallerySelectors';
import type { GalleryMedium } from '@/screens/content/gallery/model/GalleryMedia';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';

const { checkMediaInAppGallery, uncheckAllMediaInAppGallery } = appGallerySlice.actions;

/** The selected media of the active oven's camera. The selection is cleared when the page is closed. */
export function useSelection() {
  const dispatch = useAppDispatch();
  const cewMacAddress = useAppSelector(getIntegratedCameraMacAddress);
  // The effect only returns a cleanup. This also runs when the address changes, and then clears
  // the selection of the previous camera.
  useEffect(() => () => void dispatch(uncheckAllMediaInAppGallery({ cewMacAddress })), [dispatch, cewMacAddress]);
  return {
    count: useAppSelector(getnumberOfAppGalleryCheckedItems),
    toggle: ({ id, mediaType }: GalleryMedium, date: string) =>
      dispatch(checkMediaInAppGallery({ cewMacAddress, id, date, mediaType })),
    clear: () => dispatch(uncheckAllMediaInAppGallery({ cewMacAddress })),
  };
}
