export const GALLERY_MEDIA_TYPE = { PHOTO: 'photo', TIMELAPSE: 'timelapse' } as const;
export type GALLERY_MEDIA_TYPE = (typeof GALLERY_MEDIA_TYPE)[keyof typeof GALLERY_MEDIA_TYPE];

export const DELETE_NOTIFICATION_STATUS = { SUCCESS: 'success', FAILURE: 'failure' } as const;
export type DELETE_NOTIFICATION_STATUS = (typeof DELETE_NOTIFICATION_STATUS)[keyof typeof DELETE_NOTIFICATION_STATUS];

export interface Photo {
  id: string;
  /** The file's path when it was saved. Use `placeOfPhoto` for the current one. */
  path: string;
  /** ISO 8601. */
  timestamp: string;
}

export interface Timelapse {
  id: string | number;
  thumbnail_src: string;
  video_src: string;
  time: string;
  duration: number | string;
  timestamp: string | number;
}

export type GalleryMedium = { checked: boolean; time: string } & (
  | (Photo & { mediaType: typeof GALLERY_MEDIA_TYPE.PHOTO })
  | (Timelapse & { mediaType: typeof GALLERY_MEDIA_TYPE.TIMELAPSE })
);

export interface GalleryDay {
  /** "MM-DD-YYYY". */
  date: string;
  items: GalleryMedium[];
}

/** A unique key, as photos and timelapses can have the same id. */
export const markOf = (mediaType: GALLERY_MEDIA_TYPE, id: string | number) => `${mediaType}/${id}`;
