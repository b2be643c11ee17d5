/*
 * Turns a press of the shutter into a saved gallery photo by way of state. The returned handler
 * puts the current picture's path into state, an effect hands that path to the save thunk, and a
 * timer then empties it so that the next press counts as a change. A toast reports success or
 * failure. The stored photos are requested on mount and supply both the last photo and the count
 * for the limit.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { getAppGalleryPhotosForMacAddress } from '@/screens/content/gallery/gallerySelectors';
import { retrieveAllPhotosInAppGallery, saveImageWithIdInCache } from '../gallery/photoThunks';
import { getSaveToast } from '../gallery/saveToCameraRoll';
import { getGalleryMediaData, MOST_PHOTOS } from '../model/galleryMedia';
import { ovenCameraSlice } from '../state/ovenCameraSlice';

const { COOK_ID, COOL_ID } = NotificationIds;

/** Debounces the shutter, so that the same picture isn't saved twice. */
const SHUTTER_MS = 500;
/** Short, as the toast covers the shutter button. */
const SAVED_MS = 2000;

/** Saves the camera's current picture to the gallery. */
export function usePhotoTaking(currentCewImage = '') {
  const dispatch = useAppDispatch();
  const notification = useNotification();
  const cewMacAddress = useAppSelector(getIntegratedCameraMacAddress);
  const isAutomaticSaveInGallery = useAppSelector(ovenCameraSlice.selectors.getIsAutomaticSaveInGallery);
  const photos = useAppSelector(getAppGalleryPhotosForMacAddress).flatMap(({ items }) => items);
  const [path, setPath] = useState('');

  const tell = (id: NotificationId, key: string, duration?: number) =>
    notification.toastMessage(id, {
      duration,
      message: translate(key),
      icon: 'camera',
      buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT_2'),
    });

  // As an effect event it reads the latest address and save setting without being a dependency, so
  // changing the setting doesn't save the picture again.
  const saveImagePath = useEffectEvent(async () => {
    try {
      const saving = saveImageWithIdInCache({ path, cewMacAddress, isAutomaticSaveInGallery, notification });
      // A rejected thunk makes unwrap throw, and a falsy result falls through, so both end at the
      // failure toast.
      if (await dispatch(saving).unwrap()) return tell(COOL_ID.WEBCAM_TOASTS, 'OV.WEBCAM.SAVED_PHOTO', SAVED_MS);
    } catch (error) {
      logger.error('Errore in saveImageWithIdInCache:', error);
    }
    getSaveToast(notification, 'FAILURE');
  });

  useEffect(() => void dispatch(retrieveAllPhotosInAppGallery()), [dispatch]);
  useEffect(() => {
    // Repeating a path that is still set changes no state, so the effect doesn't run again.
    // Without a camera address the path waits until there is one.
    if (!path || !cewMacAddress) return undefined;
    void saveImagePath();
    const timer = setTimeout(() => setPath(''), SHUTTER_MS);
    return () => clearTimeout(timer);
  }, [path, cewMacAddress]);

  return {
    lastPhoto: photos[0] && getGalleryMediaData(photos[0]).path,
    handleSavedImage(clear: boolean) {
      // With 99 photos one more is accepted; with 100 the path stays untouched and a toast says
      // why.
      if (photos.length >= MOST_PHOTOS) tell(COOK_ID.WEBCAM_FULL_GALLERY, 'OV.CEW.IMPOSSIBLE_TAKE_PHOTO');
      else setPath(clear ? '' : currentCewImage);
    },
  };
}
