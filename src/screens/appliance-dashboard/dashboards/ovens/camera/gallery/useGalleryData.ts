/*
 * Starts the loading of what the gallery shows, and reports how it is going. The kept photos and
 * the retention period are requested on mounting, and the timelapses through useKeptFresh. The
 * media themselves arrive in the store; the hook returns only flags and a function that requests
 * the timelapses again.
 */
import { useEffect } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { useNotification } from '@/notifications/useNotification';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { retrieveAllPhotosInAppGallery } from './photoThunks';

const { actions, selectors } = appGallerySlice;

/** Loads the gallery's media from the phone and the cloud, and shows the result of a deletion. */
export function useGalleryData() {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const deleteNotificationStatus = useAppSelector(selectors.getDeleteNotificationStatus);
  const retrieveTimelapses = () => void dispatch(actions.retrieveCewTimelapses());

  useEffect(() => {
    void dispatch(retrieveAllPhotosInAppGallery());
    dispatch(configSlice.actions.retrieveTimelapseRetentionDays());
  }, [dispatch]);
  useKeptFresh(retrieveTimelapses);

  // The status is cleared once its message is shown. Otherwise a second deletion with the same
  // outcome would leave the status unchanged, and nothing would be told.
  useWhen(deleteNotificationStatus, (outcome) => {
    toastMessageV2('', { text: translate(`APP_GALLERY.TOASTS.DELETE_${outcome.toUpperCase()}`) });
    dispatch(actions.clearDeleteNotification());
  });

  // The flags concern timelapses only, so a page can show the phone's photos while these are still
  // loading or have failed.
  return {
    isLoading: useLoader('retrieveTimelapses'),
    isDeleting: useLoader('deleteTimelapses'),
    hasFailed: useAppSelector(ovenCameraSlice.selectors.getHasTimelapsesFailed),
    retrieveTimelapses,
  };
}
