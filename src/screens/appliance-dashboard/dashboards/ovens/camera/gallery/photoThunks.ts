/*
 * Restores the kept photos to the store, and saves new pictures from the camera. A new picture is
 * downloaded, copied to its place, added to the kept list and then to the store, and on request
 * also copied to the phone's photo library. Both thunks check after waiting whether their session
 * is still running, so that photos don't reach the store after it has ended.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';
import { logger } from '@/app/core/logger';
import { watchSession } from '@/app/core/untilSessionEnds';
import { downloadFileAndStorePath } from '@/app/frame/files/downloadFileAndStorePath';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { uuid } from '@/notifications/model/uuid';
import { GALLERY_MEDIA_TYPE } from '@/screens/content/gallery/model/GalleryMedia';
import { placeOfPhoto } from '@/screens/content/gallery/placeOfPhoto';
import { AppGalleryActionType, appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { photoFileName } from '../model/galleryMedia';
import { keptPhotos } from './keptPhotos';
import { saveToCameraRoll, type Toaster } from './saveToCameraRoll';

const { actions } = appGallerySlice;

export const retrieveAllPhotosInAppGallery = createAsyncThunk(
  AppGalleryActionType.RETRIEVE_ALL_PHOTOS_IN_APP_GALLERY,
  async (_, { dispatch }) => {
    // Has to be called before the wait, so that it watches the session in which the thunk began.
    const isInSession = watchSession();
    const photos = await keptPhotos.get();
    if (photos && isInSession()) dispatch(actions.restorePhotosInAppGallery(photos));
  },
);

interface PictureToSave {
  cewMacAddress: string;
  path?: string;
  isAutomaticSaveInGallery?: boolean;
  notification: Toaster;
}

/** Saves a camera's picture as a photo. The payload tells whether it's in the gallery. */
export const saveImageWithIdInCache = createAsyncThunk<boolean, PictureToSave, { rejectValue: true }>(
  AppGalleryActionType.SAVE_IMAGE_IN_CACHE,
  async ({ cewMacAddress, path = '', isAutomaticSaveInGallery, notification }, { dispatch, rejectWithValue }) => {
    // The id and the time are taken once, so the file's name and the photo's entry agree.
    const [id, now, isInSession] = [uuid(), new Date(), watchSession()];
    const fileService = FileSystemService.getInstance();
    try {
      // A packaged picture is used by its path as it is, without a download or a copy.
      const isPackaged = !!packagedName(path);
      const picture = isPackaged ? path : await downloadFileAndStorePath(path, photoFileName(now, id), id, '.png');
      // A missing picture fulfils the thunk with false, whereas an exception rejects it with true.
      // Callers have to tell these apart.
      if (!picture) {
        logger.error('Cached path not generated');
        return false;
      }
      const photo = { id, path: placeOfPhoto(picture), timestamp: now.toISOString() };
      // The download is only deleted after the copy has succeeded.
      if (!isPackaged) {
        await fileService.copyFile(picture, photo.path);
        await fileService.deleteFile(picture);
      }
      // The session may have ended during the download. The picture then gets no entry in the kept
      // list.
      if (!isInSession()) return fileService.deleteFile(photo.path).then(() => false);
      // Appends to the list as it is at the time of the change, and leaves other cameras' photos
      // as they are.
      await keptPhotos.change((all) => ({ ...all, [cewMacAddress]: [...(all?.[cewMacAddress] ?? []), photo] }));
      // Checked again, as writing the list also takes time. If the session has ended by now, the
      // photo stays in the kept list but isn't put into the store.
      if (isInSession()) dispatch(actions.storePhotoInAppGallery({ cewMacAddress, ...photo }));
      const checkedItemsPath = [{ path: photo.path, type: GALLERY_MEDIA_TYPE.PHOTO }];
      // Not awaited, so the thunk's result doesn't depend on the photo library. That function
      // shows its own message, even for a failure.
      if (isAutomaticSaveInGallery && !isPackaged) void saveToCameraRoll({ checkedItemsPath, notification });
      return true;
    } catch {
      return rejectWithValue(true);
    }
  },
);
