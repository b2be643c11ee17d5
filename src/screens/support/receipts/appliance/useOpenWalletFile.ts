/*
 * Writes the receipt's content to a file on the device and has that file opened. Without a receipt
 * nothing happens, and a failure in either step raises the shared error.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import type { WalletFile } from '@/app/frame/widgets/state/applianceReceiptCases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isPdfContent, localCopy } from '../files/localCopy';

/** Shows an appliance's receipt in whatever the device has for it. */
export function useOpenWalletFile(wallet: WalletFile | null) {
  const dispatch = useAppDispatch();
  return async () => {
    if (!wallet) return;
    try {
      // The ending follows the content, as the wallet holds no file type.
      const path = await localCopy({ key: wallet.key }, wallet.file, isPdfContent(wallet.file) ? 'pdf' : 'jpg');
      await FileSystemService.getInstance().openFile(path);
    } catch {
      dispatch(appliancesSlice.actions.setHttpError(true));
    }
  };
}
