/*
 * Converts photos and timelapses between their stored form and what the gallery displays.
 * Timelapse records are first cleaned and given a numeric timestamp and a time text; a medium of
 * either kind is then flattened into tile data, from which the length text is made. The media type
 * decides which fields are read. The date helpers share the order month, day, year.
 */
import { dateText, isoDay, timeOfDay, timeText, twoDigits } from '@/app/core/dates';
import { timeOf } from '@/app/core/timeOf';
import { numberOf } from '@/app/core/units';
import { GALLERY_MEDIA_TYPE, type GalleryMedium } from '@/screens/content/gallery/model/GalleryMedia';
import type { TimelapseRecord } from '@/services/model/records/ovenCamera';

export const GALLERY_TAB_KEY = { ALL: 'ALL', PICTURES: 'PICTURES', TIMELAPSES: 'TIMELAPSES' } as const;
export type GALLERY_TAB_KEY = keyof typeof GALLERY_TAB_KEY;

export const TutorialsType = { GALLERY_TIMELAPSE: 'galleryTimelapse' } as const;
export type TutorialsType = (typeof TutorialsType)[keyof typeof TutorialsType];

/** The limit for one camera. */
export const MOST_PHOTOS = 100;

/** A photo's path, or a timelapse's URL. */
export interface MediaFile {
  path: string;
  type: GALLERY_MEDIA_TYPE;
}

/**
 * A timelapse gives its video here, not the thumbnail that its tile shows as path.
 */
export const fileOf = (medium: GalleryMedium): MediaFile => ({
  path: medium.mediaType === GALLERY_MEDIA_TYPE.PHOTO ? medium.path : medium.video_src,
  type: medium.mediaType,
});

/** Records without a video or a date are left out. */
export const readTimelapses = (records: readonly TimelapseRecord[] | null | undefined) =>
  (records ?? [])
    .map((record) => ({ ...record, timestamp: timeOf(record.timestamp) }))
    .filter(({ video_src, timestamp }) => typeof video_src === 'string' && timestamp > 0)
    .map((record) => ({ ...record, time: timeText(timeOfDay(record.timestamp)) }));

/** "Wednesday 25 December" for "12-25-2024". */
export function getFormattedDate(date: string) {
  // The text counts months from 1 and Date from 0, so 12 becomes 11 for December. The date is
  // built in local time, which keeps the day from shifting with the time zone.
  const [month, day, year] = date.split('-').map(Number);
  return dateText(new Date(year!, month! - 1, day), { weekday: 'long', day: 'numeric', month: 'long' });
}

export function photoFileName(now: Date, id: string) {
  const [year, month, day] = isoDay(now).split('-');
  // The colon of the time is replaced too: 14 March 2025 at 18:05 gives "03-14-2025-18-05-" and
  // the id.
  return `${month}-${day}-${year}-${timeOfDay(now).replace(':', '-')}-${id}`;
}

export interface TileData extends Pick<GalleryMedium, 'time' | 'mediaType'> {
  id: string;
  /** The picture's address. */
  path: string;
  videoUri?: string;
  duration?: number | string;
  durationSec?: number;
  /**
   * The remainder after the whole seconds, from 0 to 99.
   */
  durationHunredths?: number;
  timestamp?: number | string;
}

export function getGalleryMediaData(medium: GalleryMedium): TileData {
  const common = { id: String(medium.id), time: medium.time, mediaType: medium.mediaType };
  if (medium.mediaType === GALLERY_MEDIA_TYPE.PHOTO) return { ...common, path: medium.path };
  const { thumbnail_src: path, video_src: videoUri, duration, timestamp } = medium;
  // Rounds before splitting, so that the hundredths can't reach 100: 9.999 gives 1000, hence 10
  // and 0. An unreadable duration counts as 0, which leaves the length text empty.
  const hundredths = Math.round((numberOf(duration) ?? 0) * 100);
  const length = { durationSec: Math.floor(hundredths / 100), durationHunredths: hundredths % 100 };
  return { ...common, path, videoUri, duration, timestamp, ...length };
}

/** Empty for a photo, and for a video with an unknown length. */
export const lengthText = ({ durationSec = 0, durationHunredths = 0 }: TileData) =>
  durationSec || durationHunredths ? `${durationSec}:${twoDigits(durationHunredths)}` : '';
