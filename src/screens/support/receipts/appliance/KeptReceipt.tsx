/*
 * Shows a stored receipt with its preview and the ways to open, rename and delete it. Deleting and
 * opening are left to hooks that get the file, while a new name is saved as a parameter of the
 * appliance, not in the file itself.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ItemAction } from '@/_shared/design-system/components/items/ItemAction';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { translate } from '@/app/core/translate';
import type { WalletFile } from '@/app/frame/widgets/state/applianceReceiptCases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isPdfContent } from '../files/localCopy';
import { ReceiptPreview } from '../files/ReceiptPreview';
import { RenameDrawer } from './RenameDrawer';
import { useDeleteReceipt } from './useDeleteReceipt';
import { useOpenWalletFile } from './useOpenWalletFile';

interface KeptReceiptProps {
  macAddress: string;
  /**
   * If missing or empty, the row shows a general title and the drawer gets an empty text.
   */
  name?: string;
  file: WalletFile;
}

/** The receipt that the cloud keeps with an appliance. */
export function KeptReceipt({ macAddress, name, file }: KeptReceiptProps) {
  // The drawer is mounted only while this is true, so each opening starts from the current name
  // and not from text typed earlier.
  const [isRenaming, setIsRenaming] = useState(false);
  const askToDelete = useDeleteReceipt(macAddress, file.key);
  const openFile = useOpenWalletFile(file);
  // Judged by the content, since a person can rename the receipt to anything, with or without an
  // ending. A PDF gets no address for its preview.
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
