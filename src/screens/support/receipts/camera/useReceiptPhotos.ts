/*
 * Keeps track of the pictures added to the store's camera list since this hook mounted. Each
 * picture given to `keep` is made smaller, stored under a new id, and remembered by that id, so
 * `photos` leaves out whatever was in the list before. On unmount the entries in `photos` are
 * removed from the store, unless `letGo` ran first.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PreparePicture } from '@/_shared/kuv-ui/components/camera/useSnapshot';
import { shrinkPicture } from '@/_shared/kuv-ui/shrinkPicture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { uuid } from '@/notifications/model/uuid';
import { LONGEST_SIDE } from '../model/photoSize';
import { fitPhoto } from './fitPhoto';

const { actions, selectors } = widgetsSlice;

/** The pictures taken since the camera opened. Their files are deleted on unmount, unless `letGo` was called. */
export function useReceiptPhotos() {
  const dispatch = useAppDispatch();
  const [taken, setTaken] = useState<readonly string[]>([]);
  const photos = useAppSelector(selectors.getReceiptsTakenByCamera).filter(({ id }) => taken.includes(String(id)));
  const [isPreparing, setIsPreparing] = useState(false);
  const isOpen = useRef(true);
  const isHandedOver = useRef(false);

  // An effect event sees the photos of the latest render. A plain closure in the effect below,
  // which runs with an empty dependency list, would still see the empty list of the first render.
  const discard = useEffectEvent(() => {
    isOpen.current = false;
    if (!isHandedOver.current) for (const { id } of photos) dispatch(actions.removeReceiptsCamera({ id }));
  });
  useEffect(() => {
    // Set again because React's strict mode runs the cleanup and then the effect once more on the
    // same refs.
    isOpen.current = true;
    return () => discard();
  }, []);

  const keep: PreparePicture = async (picture, isFromLibrary) => {
    setIsPreparing(true);
    const fitting = isFromLibrary
      ? fitPhoto(picture, 0.8)
      : shrinkPicture(picture, { longest: LONGEST_SIDE, compress: 0.6 });
    const kept = await fitting.finally(() => setIsPreparing(false));
    // The camera may have closed while the picture was being prepared. Storing it now would leave
    // an entry that the cleanup, which has already run, can't remove.
    if (!isOpen.current) return kept;
    const id = uuid();
    dispatch(actions.storeReceiptsCamera({ id, mainUri: kept.uri }));
    setTaken((before) => [...before, id]);
    return kept;
  };

  return {
    photos,
    /** A large picture takes seconds. */
    isPreparing,
    keep,
    dropLast: () => void dispatch(actions.removeLastReceiptsCamera()),
    /** The next page takes over the files, so they aren't deleted. */
    letGo() {
      isHandedOver.current = true;
    },
    isHandedOver: () => isHandedOver.current,
  };
}
