/*
 * Provides two ways to get a receipt's file: a photo from the gallery and a PDF from the
 * documents. Both run through one wrapper that turns an empty result into undefined, and a failure
 * into a logged warning, the shared error flag and undefined, so callers needn't catch anything. A
 * photo passes through fitPhoto, while a document is checked by its reported type and then by its
 * content.
 */
import { keepFile } from '@/_shared/kuv-ui/keepPicture';
import { pickPicture } from '@/_shared/kuv-ui/pickPicture';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { mimeTypeOf } from '@/platform/files/mimeTypes';
import { outside } from '@/platform/files/outside';
import { fitPhoto } from '../camera/fitPhoto';
import { isPdfContent } from './localCopy';
import { openGalleryWithPermissions } from './openGalleryWithPermissions';

const PDF = mimeTypeOf('pdf')!;

/** Opens the device's gallery or documents. Both resolve with a URI, or undefined if the person cancels. */
export function useReceiptSources() {
  const dispatch = useAppDispatch();
  const refusedPicture = useAssetPicture('GENERIC.GALLERY_NOT_ALLOWED').uri;

  const goToGalleryPermissionDenied = () =>
    NavigationService.navigate('PermissionDeniedScreen', {
      headerTitle: translate('GLOBALS.GENERAL.GALLERY_NOT_ALLOWED'),
      imageSource: refusedPicture,
      description: translate('WASHING_CMD&CTRL.NEW_ITEM.CAMERA_NOT_ALLOWED_SUBTITLE'),
      textButton: translate('ENROLLMENT_COMMON.GALLERY_PERMISSION_BLOCKED.CHANGE_PERMISSION'),
    });

  // The await inside the try is needed: returning the promise itself would let a rejection slip
  // past the catch. An empty string also becomes undefined.
  async function telling(pick: () => Promise<string | undefined | void>) {
    try {
      return (await pick()) || undefined;
    } catch (error) {
      logger.warn('The receipt could not be picked', error);
      dispatch(appliancesSlice.actions.setHttpError(true));
      return undefined;
    }
  }

  return {
    pickPhoto: () =>
      telling(() =>
        openGalleryWithPermissions(async () => {
          const picked = await pickPicture();
          // A cancelled pick is falsy and is returned before fitPhoto can run on it.
          return picked && (await fitPhoto(picked, 0.6)).uri;
        }, goToGalleryPermissionDenied),
      ),
    pickDocument: () =>
      telling(async () => {
        const file = await outside.pick([PDF]);
        // A file without a reported type passes here, and is judged by its content below.
        if (file?.mimeType && file.mimeType !== PDF) throw new Error(`Not a PDF: ${file.mimeType}`);
        if (!file) return undefined;
        const uri = await keepFile(file.uri, 'pdf');
        // The content is read from the kept copy, so a refused document has to be deleted before
        // the error is thrown.
        if (isPdfContent(await FileSystemService.getInstance().readFile(uri, { encoding: 'base64' }))) return uri;
        await FileSystemService.getInstance().deleteFile(uri);
        throw new Error('Not a PDF: its content');
      }),
  };
}
