/*
 * Holds the gallery's photos and check marks by camera, one common list of timelapses, and the
 * outcome of the last deletion. Photos leave the state as soon as their deletion is dispatched,
 * whereas timelapses are requested, removed and reported by separate actions. Check marks link the
 * parts: they are texts made by `markOf`, so any code that sets or looks up a mark must build it
 * the same way.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import {
  DELETE_NOTIFICATION_STATUS,
  GALLERY_MEDIA_TYPE,
  markOf,
  type Photo,
  type Timelapse,
} from '../model/GalleryMedia';

export const APP_GALLERY_STATE_KEY = 'appGallery';

/** Action types of the camera's thunks. They have no reducer here. */
export const AppGalleryActionType = {
  SAVE_IMAGE_IN_CACHE: 'appGallery/SAVE_IMAGE_IN_CACHE',
  GET_IMAGE_FROM_CACHE: 'appGallery/GET_IMAGE_FROM_CACHE',
  RETRIEVE_ALL_PHOTOS_IN_APP_GALLERY: 'appGallery/RETRIEVE_ALL_PHOTOS_IN_APP_GALLERY',
} as const;

const { PHOTO, TIMELAPSE } = GALLERY_MEDIA_TYPE;

/**
 * A camera without entries gives undefined, so readers need a fallback.
 */
type ByCamera<Entry> = Record<string, readonly Entry[] | undefined>;
type OfCamera<More = unknown> = PayloadAction<{ cewMacAddress: string } & More>;

interface AppGalleryState {
  photos: ByCamera<Photo>;
  timelapses: readonly Timelapse[];
  /**
   * Marks such as 'photo/1', not plain ids.
   */
  checked: ByCamera<string>;
  /**
   * Undefined if there is nothing to report: no deletion yet, a cleared notice, or timelapses
   * still waiting for the cloud.
   */
  deleteStatus?: DELETE_NOTIFICATION_STATUS;
}

const initialState: AppGalleryState = { photos: {}, timelapses: [], checked: {} };

/** The photos and timelapses of the cameras in ovens. */
export const appGallerySlice = defineSlice({
  name: APP_GALLERY_STATE_KEY,
  initialState,
  reducers: {
    /** The photos that this person has kept on the phone, of all cameras. */
    restorePhotosInAppGallery(state, { payload }: PayloadAction<ByCamera<Photo>>) {
      // Replaces the photos of all cameras and doesn't merge, so the payload has to be the
      // complete record.
      return { ...state, photos: payload };
    },
    storePhotoInAppGallery({ photos }, { payload: { cewMacAddress, id, path, timestamp } }: OfCamera<Photo>) {
      // Storing an id again replaces the earlier entry, which keeps ids unique within a camera.
      // The photo moves to the end, which doesn't matter to the selectors, as they sort by time.
      const others = photos[cewMacAddress]?.filter((photo) => photo.id !== id) ?? [];
      photos[cewMacAddress] = [...others, { id, path, timestamp }];
    },
    checkMediaInAppGallery(
      { checked },
      { payload }: OfCamera<{ id: string | number; date?: string; mediaType: GALLERY_MEDIA_TYPE }>,
    ) {
      const marks = checked[payload.cewMacAddress] ?? [];
      const mark = markOf(payload.mediaType, payload.id);
      // Works as a switch: the first dispatch for a photo '1' adds 'photo/1', the second takes it
      // out again.
      checked[payload.cewMacAddress] = marks.includes(mark) ? marks.filter((each) => each !== mark) : [...marks, mark];
    },
    uncheckAllMediaInAppGallery({ checked }, { payload }: OfCamera) {
      delete checked[payload.cewMacAddress];
    },
    /** Removes selected photos at once. Selected timelapses stay until the cloud has responded. */
    deletePhotosInAppGallery(state, { payload: { cewMacAddress } }: OfCamera) {
      const marks = state.checked[cewMacAddress] ?? [];
      // Changes the state only; this reducer doesn't touch the files. A camera without photos
      // stays undefined.
      state.photos[cewMacAddress] = state.photos[cewMacAddress]?.filter(({ id }) => !marks.includes(markOf(PHOTO, id)));
      // With photo '1' and timelapse 1 both marked, the photo is gone now but the status stays
      // undefined, so success isn't reported for half of the deletion.
      const waitsForCloud = state.timelapses.some(({ id }) => marks.includes(markOf(TIMELAPSE, id)));
      state.deleteStatus = waitsForCloud ? undefined : DELETE_NOTIFICATION_STATUS.SUCCESS;
    },
    retrieveCewTimelapses: request(),
    storeCewTimelapses: settersOf<AppGalleryState>()('timelapses'),
    deleteCewTimelapses: request<readonly Timelapse['id'][]>(),
    deleteTimelapsesInAppGallery(state, { payload: ids }: PayloadAction<readonly Timelapse['id'][]>) {
      // Compared as text, since a timelapse's id may be a number or a string: '1' also removes 1.
      // Ids that aren't in the list are ignored.
      state.timelapses = state.timelapses.filter(({ id }) => !ids.map(String).includes(String(id)));
    },
    // Sets the outcome only; the timelapses are removed by `deleteTimelapsesInAppGallery`.
    notifyAppGalleryDeleteSuccess(state) {
      state.deleteStatus = DELETE_NOTIFICATION_STATUS.SUCCESS;
    },
    // Leaves timelapses and marks as they are, so the same selection can be deleted again.
    notifyAppGalleryDeleteFailure(state) {
      state.deleteStatus = DELETE_NOTIFICATION_STATUS.FAILURE;
    },
    clearDeleteNotification(state) {
      state.deleteStatus = undefined;
    },
  },
  oddTypes: {
    checkMediaInAppGallery: 'appGallery/CHECK_PHOTOS_IN_APP_GALLERY',
    uncheckAllMediaInAppGallery: 'appGallery/UNCHECK_ALL_PHOTOS_IN_APP_GALLERY',
    clearDeleteNotification: 'app-gallery/clear-delete-notification',
  },
  selectors: { getDeleteNotificationStatus: (state) => state.deleteStatus },
});
