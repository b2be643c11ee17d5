/*
 * Derives the gallery's lists from its slice and the active camera's address. One base selector
 * merges photos and timelapses, adds the check marks and sorts by time; the lists by day and the
 * checked items only filter or group its result. They therefore agree on order, paths and marks,
 * and are recomputed only when their inputs change.
 */
import { createSelector } from '@reduxjs/toolkit';
import { dateOf, isoDay, timeOfDay, timeText } from '@/app/core/dates';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import { GALLERY_MEDIA_TYPE, markOf, type GalleryDay, type GalleryMedium } from './model/GalleryMedia';
import { placeOfPhoto } from './placeOfPhoto';
import { appGallerySlice } from './state/appGallerySlice';

const { PHOTO, TIMELAPSE } = GALLERY_MEDIA_TYPE;

const getMedia = createSelector([appGallerySlice.select, getIntegratedCameraMacAddress], (gallery, camera) => {
  // Without an active camera the gallery is empty, timelapses included.
  if (!camera) return [];
  const marks = gallery.checked[camera] ?? [];
  const photos = (gallery.photos[camera] ?? []).map((photo) => ({
    ...photo,
    mediaType: PHOTO,
    path: placeOfPhoto(photo.path),
    time: timeText(timeOfDay(photo.timestamp)),
  }));
  // Timelapses aren't stored by camera, so the whole list is joined to the active camera's photos.
  const timelapses = gallery.timelapses.map((timelapse) => ({ ...timelapse, mediaType: TIMELAPSE }));
  return [...photos, ...timelapses]
    .map((medium): GalleryMedium => ({ ...medium, checked: marks.includes(markOf(medium.mediaType, medium.id)) }))
    .sort((a, b) => dateOf(b.timestamp).getTime() - dateOf(a.timestamp).getTime());
});

/** The active camera's media of some kinds, by the phone's days, the newest first. */
const byDay = (...kinds: GALLERY_MEDIA_TYPE[]) =>
  createSelector([getMedia], (media) => {
    const days: GalleryDay[] = [];
    // Filtering comes before grouping, so a day without media of the wanted kinds doesn't appear
    // at all.
    for (const medium of media.filter(({ mediaType }) => kinds.includes(mediaType))) {
      // Turns 2026-01-02 into "01-02-2026".
      const [year, month, day] = isoDay(medium.timestamp).split('-');
      const date = `${month}-${day}-${year}`;
      // Comparing with the last day is enough, because the media are sorted by time and those of
      // one day stand next to each other.
      const last = days.at(-1);
      if (last?.date === date) last.items.push(medium);
      else days.push({ date, items: [medium] });
    }
    return days;
  });

export const getAppGalleryForMacAddressSorted = byDay(PHOTO, TIMELAPSE);
export const getAppGalleryPhotosForMacAddress = byDay(PHOTO);
export const getAppGalleryTimelapsesForMacAddress = byDay(TIMELAPSE);
/**
 * Starts from the media, so a mark whose medium is gone has no effect.
 */
export const getAppGalleryCheckedItems = createSelector([getMedia], (media) => media.filter(({ checked }) => checked));
export const getnumberOfAppGalleryCheckedItems = createSelector([getAppGalleryCheckedItems], (media) => media.length);
