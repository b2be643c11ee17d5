import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ItemAction } from '@/_shared/design-system/components/items/ItemAction';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import type { WalletFile } from '@/app/frame/widgets/state/applianceReceiptCases';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { isPdfContent, localCopy } from '../files/localCopy';
import { ReceiptPreview } from '../files/ReceiptPreview';
import { RenameDrawer } from './RenameDrawer';

/** Shows an appliance's receipt in whatever the device has for it. */
function useOpenWalletFile(wallet: WalletFile) {
  const dispatch = useAppDispatch();
  return async () => {
    try {
      const path = await localCopy({ key: wallet.key }, wallet.file, isPdfContent(wallet.file) ? 'pdf' : 'jpg');
      await FileSystemService.getInstance().openFile(path);
    } catch {
      dispatch(appliancesSlice.actions.setHttpError(true));
    }
  };
}

/** Asks before an appliance's receipt is deleted in the cloud. */
function useDeleteReceipt(macAddress: string, key: string | undefined) {
  const dispatch = useAppDispatch();
  const { immersivePopup } = useNotification();
  return () =>
    immersivePopup(NotificationIds.SDA_ID.DELETE_RECEIPT_IMMERSIVE, {
      isBgRed: true,
      title: translate('CVC.RECEIPTS.DELETE_RECEIPT_ALERT_TITLE'),
      description: translate('CVC.RECEIPTS.DELETE_RECEIPT_ALERT_DESCRIPTION'),
      isCloseButtonVisible: true,
      secondaryButtonText: translate('CVC.RECEIPTS.KEEP_RECEIPT'),
      primaryButtonText: translate('CVC.RECEIPTS.DELETE_RECEIPT'),
      onPressPrimaryButton: () => {
        if (key) dispatch(widgetsSlice.actions.deleteVirtualWalletFile({ macAddress, key }));
      },
    });
}

interface KeptReceiptProps {
  macAddress: string;
  name?: string;
  file: WalletFile;
}

/** The receipt that the cloud keeps with an appliance. */
export function KeptReceipt({ macAddress, name, file }: KeptReceiptProps) {
  const [isRenaming, setIsRenaming] = useState(false);
  const askToDelete = useDeleteReceipt(macAddress, file.key);
  const openFile = useOpenWalletFile(file);
  const isPdf = isPdfContent(file.file);
  return (
    <Box gap={12}>
      <ReceiptPreview
        uri={isPdf ? undefined : `data:image/jpeg;base64,${file.file}`}
        isPdf={isPdf}
        onPress={() => void openFile()}
      />
      <ItemSemantic
        title={name || translate('CVC.VIRTUAL_WALLET.MY_RECEIPT')}
        interactionType="navigation"
        leadingIcon={{ iconMonochromeName: 'icon.common.edit' }}
        onPress={() => setIsRenaming(true)}
        testID="rename-receipt"
      />
      <ItemAction
        title={translate('CVC.RECEIPTS.DELETE_RECEIPT')}
        iconMonochromeName="icon.cross.delete"
        variant="destructive"
        onPress={askToDelete}
      />
      {isRenaming && (
        <RenameDrawer
          name={name ?? ''}
          rename={(receiptPhotoFilename) =>
            appliancesSlice.actions.updateApplianceParameters({ macAddress, receiptPhotoFilename })
          }
          onClose={() => setIsRenaming(false)}
        />
      )}
    </Box>
  );
}
