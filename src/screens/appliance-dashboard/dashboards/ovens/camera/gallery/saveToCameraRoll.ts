/*
 * Maps each way a save can end to one of four outcomes, and each outcome to a toast. Films are
 * first turned into local files by withLocalCopies, and the photo library receives the paths.
 * Errors from either step are logged and become a message, so callers don't need to catch them.
 */
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import type { ToastMessageProps } from '@/notifications/model/NotificationRequest';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import { photoLibrary } from '@/platform/files/photoLibrary';
import type { MediaFile } from '../model/galleryMedia';
import { withLocalCopies } from './localCopies';

export const GALLERY_SAVE_TOAST_MESSAGE_TYPE = {
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
  FULL_STORAGE: 'FULL_STORAGE',
  NOT_ALLOWED: 'NOT_ALLOWED',
} as const;
/**
 * The keys equal their values, so a constant such as SUCCESS is also a valid type. A new outcome
 * won't compile until it has a text in `messages`.
 */
type ToastType = keyof typeof GALLERY_SAVE_TOAST_MESSAGE_TYPE;
const { SUCCESS, FAILURE, FULL_STORAGE, NOT_ALLOWED } = GALLERY_SAVE_TOAST_MESSAGE_TYPE;

export interface Toaster {
  toastMessage: (id: NotificationId, toast: ToastMessageProps) => void;
}

interface Saving {
  notification: Toaster;
  checkedItemsPath: readonly MediaFile[];
}

/** The error messages for a full disk differ between systems. The photo library of iOS only tells a number. */
const NO_ROOM = /ENOSPC|no space|not enough (disk )?space|out of space|quota|PHPhotosErrorDomain error 3305/i;

/**
 * `saved` only affects the text of a success: two items give the plural, while one item or the
 * empty default gives the singular.
 */
export function getSaveToast(notification: Toaster, type: ToastType, saved: readonly MediaFile[] = []) {
  const messages: Record<ToastType, string> = {
    SUCCESS: `APP_GALLERY.TOASTS.SAVED_${saved.length > 1 ? 'ITEMS' : 'ITEM'}`,
    FAILURE: 'GENERAL.APP_GALLERY.DOWNLOAD_FAIL',
    FULL_STORAGE: 'GENERAL.APP_GALLERY.DOWNLOAD_MEMORY_FAIL',
    NOT_ALLOWED: 'BLOCKS.WEBCAM.NOT_ALLOWED',
  };
  notification.toastMessage(NotificationIds.COOK_ID.CEW_ITEMS_SAVED_IN_GALLERY, {
    message: translate(messages[type]),
    icon: type === SUCCESS ? 'camera' : 'exclamation-circle',
    buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT_2'),
  });
}

/** Copies media to the phone's photo library, and shows a message with the result. */
export async function saveToCameraRoll({ checkedItemsPath, notification }: Saving) {
  // A refused permission isn't an error: the library resolves to false. The second handler
  // receives failures of the download as well as of the library.
  const outcome = await withLocalCopies(checkedItemsPath, (paths) => photoLibrary.save(paths)).then(
    (isAllowed) => (isAllowed ? SUCCESS : NOT_ALLOWED),
    (error: unknown) => {
      logger.error('The media could not be saved', error);
      // The error is searched as text, including its name. "Error: ENOSPC: no space left" gives
      // FULL_STORAGE, and "Error: Network request failed" gives FAILURE.
      return NO_ROOM.test(String(error)) ? FULL_STORAGE : FAILURE;
    },
  );
  getSaveToast(notification, outcome, checkedItemsPath);
}
