/*
 * Wraps saving and sharing so that callers needn't handle errors: both functions catch what goes
 * wrong, log it and tell the person in a toast.
 */
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { photoLibrary } from '@/platform/files/photoLibrary';
import { NotPossibleHere } from '@/platform/NotPossibleHere';

/** Saves or shares one of the app's own picture files. */
export function usePictureExport() {
  const { toastMessageV2 } = useNotification();
  // Takes a text key, not a finished text.
  const tell = (key: string) =>
    toastMessageV2(NotificationIds.GENERAL_ID.DISABLED_REASON, { text: translate(key), isVisible: true });

  async function onSave(path: string) {
    try {
      // A refused permission comes back as a falsy result, not as an error, and so gets its own
      // message.
      tell((await photoLibrary.save([path])) ? 'BLOCKS.WEBCAM.SAVED' : 'BLOCKS.WEBCAM.NOT_ALLOWED');
    } catch (error) {
      logger.error('The picture could not be saved', error);
      tell('BLOCKS.WEBCAM.NOT_SAVED');
    }
  }

  // A share that succeeds is just logged, without a toast. `imageType` needs to be given for
  // anything but a JPEG.
  async function onShare(path: string, imageType = 'image/jpeg') {
    try {
      logger.log('Share Response:', await FileSystemService.getInstance().shareFile(path, '', imageType));
    } catch (error) {
      logger.log('Share Error:', error);
      // Browsers refuse a share that comes too long after its press.
      tell(error instanceof NotPossibleHere ? 'BLOCKS.WEBCAM.CANNOT_SHARE' : 'BLOCKS.WEBCAM.NOT_SHARED');
    }
  }

  return { onSave, onShare };
}
