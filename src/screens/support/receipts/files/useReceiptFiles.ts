import { useEffect, useEffectEvent } from 'react';
import { usePictureExport } from '@/_shared/blocks/webcam/usePictureExport';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { receiptsSlice } from '@/screens/home/receipts/state/receiptsSlice';
import type { Receipt, ReceiptFile } from '@/services/model/records/Receipt';
import { joinPhotos } from './joinPhotos';
import { localCopy } from './localCopy';

const { downloadGenericFiles, setHttpError } = appliancesSlice.actions;

/** A receipt's files. Downloads them if they aren't in the store. */
export function useReceiptFiles({ imgs = [], fileType }: Partial<Receipt> = {}) {
  const dispatch = useAppDispatch();
  const { onShare } = usePictureExport();
  const downloaded = useAppSelector(receiptsSlice.selectors.getDownloadedReceiptWallet);
  const isPdf = fileType === 'pdf';
  const contentOf = (file: ReceiptFile) => downloaded.find(({ key }) => key === file.key)?.publicUrl;

  const download = (files: readonly ReceiptFile[]) => {
    for (const file of files) if (!contentOf(file)) dispatch(downloadGenericFiles({ key: file.key }));
  };
  const downloadAll = useEffectEvent(() => download(imgs));
  const keys = imgs.map(({ key }) => key).join();
  useEffect(() => downloadAll(), [keys]);

  async function telling(act: () => Promise<unknown>) {
    try {
      await act();
    } catch (error) {
      logger.warn('The file of a receipt could not be had', error);
      dispatch(setHttpError(true));
    }
  }

  const copyOf = (file: ReceiptFile) => localCopy(file, contentOf(file), isPdf && file === imgs[0] ? 'pdf' : 'jpg');
  return {
    copyOf,
    /** Undefined while loading, and after a failure. */
    addressOf(file: ReceiptFile | undefined) {
      const content = file && contentOf(file);
      return content ? `data:image/jpeg;base64,${content}` : file?.url;
    },
    hasFailed: (file: ReceiptFile) => contentOf(file) === '' && !file.url,
    open: (file: ReceiptFile) =>
      contentOf(file) === '' && !file.url
        ? download([file])
        : void telling(async () => FileSystemService.getInstance().openFile(await copyOf(file))),
    /** Several photos go as one document. */
    share: () =>
      telling(async () => {
        const copies = await Promise.all((isPdf ? imgs.slice(0, 1) : imgs).map(copyOf));
        const shared = isPdf ? { file: copies[0]!, isPdf } : await joinPhotos(copies);
        await onShare(shared.file, shared.isPdf ? 'application/pdf' : 'image/jpeg');
      }),
  };
}
