/*
 * Provides a receipt's files for showing, copying, opening and sharing. Missing files are
 * requested by dispatch, and the answers are read from the receipts slice. There, no entry means
 * that a file is still coming, an empty one that its download failed; a `url` of the file itself
 * also makes it available. `open` and `share` build on `copyOf`, which waits for an entry, and run
 * through `telling`, which admits one action at a time and reports errors.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { firstValueFrom } from 'rxjs';
import { usePictureExport } from '@/_shared/blocks/webcam/usePictureExport';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { whenState } from '@/app/core/whenState';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { packagedName } from '@/media/pictures/model/contentPicture';
import type { Receipt, ReceiptFile } from '@/services/model/records/Receipt';
import { receiptsSlice } from '../state/receiptsSlice';
import { joinPhotos } from './joinPhotos';
import { isWeb, localCopy, sharedCopy } from './localCopy';

const { downloadGenericFiles, setHttpError } = appliancesSlice.actions;
const { getDownloadedReceiptWallet } = receiptsSlice.selectors;

/** A receipt's files. Downloads them if they aren't in the store. */
export function useReceiptFiles(receipt: Partial<Receipt> = {}) {
  const { imgs = [], fileType } = receipt;
  const dispatch = useAppDispatch();
  const { onShare } = usePictureExport();
  const { isFocused } = useNavigation();
  const downloaded = useAppSelector(getDownloadedReceiptWallet);
  const isPdf = fileType === 'pdf';
  /** The downloaded content in Base64, or the address that the cloud gives instead. */
  function sourceOf({ key, url }: ReceiptFile, files = downloaded) {
    const found = files.find((file) => file.key === key)?.publicUrl;
    return found && isWeb(found) ? { url: found } : { content: found, url };
  }
  const hasFailed = (file: ReceiptFile) => {
    const { content, url } = sourceOf(file);
    // Compared with the empty string, since undefined content means that the file is still on its
    // way.
    return content === '' && !url;
  };

  const download = (files: readonly ReceiptFile[]) => {
    // An empty `publicUrl` counts as missing, so this also asks again for a file that failed.
    for (const { key } of files)
      if (!downloaded.find((file) => file.key === key)?.publicUrl) dispatch(downloadGenericFiles({ key }));
  };
  const downloadAll = useEffectEvent(() => download(imgs));
  // A string, because `imgs` can be a new array on each render, and as a dependency would start
  // the effect each time.
  const keys = imgs.map(({ key }) => key).join();
  useEffect(() => downloadAll(), [keys]);

  /** Joining photos may take longer than a browser lets a share wait, so the next press finds the document ready. */
  const ready = useRef<{ name: string; receipt: Partial<Receipt>; isPdf: boolean }>(undefined);
  async function toShare() {
    // Of a PDF receipt only the first file is the document, so the others aren't copied for
    // sharing.
    const copies = await Promise.all((isPdf ? imgs.slice(0, 1) : imgs).map(copyOf));
    const shared = isPdf ? { file: copies[0]!, isPdf } : await joinPhotos(copies);
    const name = sharedCopy(receipt, shared.isPdf ? 'pdf' : 'jpg');
    // Copied so that the file goes out under a readable name instead of its key.
    await FileSystemService.getInstance().copyFile(shared.file, name);
    return { name, receipt, isPdf: shared.isPdf };
  }

  // A ref, since a second press may come before the next render, when a state would still have its
  // old value.
  const isBusy = useRef(false);
  async function telling(act: () => Promise<unknown>) {
    // The demo's photos come with the app, and are no files.
    if (imgs.some(({ url }) => url && packagedName(url))) return dispatch(demoSlice.actions.setShowToast(true));
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await act();
    } catch (error) {
      logger.warn('The file of a receipt could not be had', error);
      dispatch(setHttpError(true));
    } finally {
      // Also after a failure, or no further action could start. The early returns stand before the
      // `try`, so a rejected press doesn't release the action that is running.
      isBusy.current = false;
    }
  }

  async function copyOf(file: ReceiptFile) {
    // It may still be on its way. After a failure it's there, too, and empty.
    const hasCome = (state: AppState) =>
      !!file.url || getDownloadedReceiptWallet(state).some(({ key }) => key === file.key);
    // A file with its own `url` doesn't wait. The entries come from the state that ended the wait,
    // as `downloaded` still holds those of an earlier render.
    const files = getDownloadedReceiptWallet(await firstValueFrom(whenState(hasCome)));
    const { content, url } = sourceOf(file, files);
    // Compares by identity, so the caller has to pass the object from `imgs` itself; a copy of the
    // first file would be saved as a JPEG.
    return localCopy({ ...file, url }, content, isPdf && file === imgs[0] ? 'pdf' : 'jpg');
  }
  return {
    copyOf,
    /** Undefined while loading, and after a failure. */
    addressOf(file: ReceiptFile | undefined) {
      const { content, url } = file ? sourceOf(file) : {};
      return content ? `data:image/jpeg;base64,${content}` : url;
    },
    isComing(file: ReceiptFile) {
      const { content, url } = sourceOf(file);
      return content === undefined && !url;
    },
    open: (file: ReceiptFile) =>
      hasFailed(file)
        ? download([file])
        : void telling(async () => {
            const copy = await copyOf(file);
            // The person may have gone to another page during the wait, and then nothing should
            // open there.
            if (isFocused()) await FileSystemService.getInstance().openFile(copy);
          }),
    /** Several photos go as one document. */
    share: () =>
      telling(async () => {
        // The same receipt object reuses its finished document, and another one gets a new
        // document. If `toShare` fails, `ready` stays as it was, so the next press tries again.
        if (ready.current?.receipt !== receipt) ready.current = await toShare();
        const shared = ready.current;
        if (isFocused()) await onShare(shared.name, shared.isPdf ? 'application/pdf' : 'image/jpeg');
      }),
  };
}
