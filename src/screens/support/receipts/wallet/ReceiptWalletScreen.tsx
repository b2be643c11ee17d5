/*
 * Shows the whole wallet and starts new receipts from a photo, a document or the camera. Receipts
 * and categories are loaded together, on opening, on retry and on pulling the list down. Each way
 * of adding empties the shared draft before anything new goes into it; a picked file is then
 * stored and the form opened, while the camera page is opened directly. The form gets its file
 * through the store, not through the route.
 */
import { useState } from 'react';
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { usePull } from '@/_shared/blocks/page-status/usePull';
import { Box } from '@/_shared/design-system/components/Box';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { ReceiptSvg } from '@/generated/icons/receipts';
import { uuid } from '@/notifications/model/uuid';
import { receiptsSlice } from '../state/receiptsSlice';
import { forgetDraft } from '../draft';
import { AddReceiptSheet } from '../files/AddReceiptSheet';
import { useReceiptSources } from '../files/useReceiptSources';
import { ReceiptWalletList } from './ReceiptWalletList';

const { actions, selectors } = receiptsSlice;
const { setNewReceipts, storeReceiptsCamera } = widgetsSlice.actions;

/** All receipts of the account. */
export function ReceiptWalletScreen() {
  const dispatch = useAppDispatch();
  const receipts = useAppSelector(selectors.getAllReceiptWallet);
  const isLoading = useAppSelector(selectors.isReceiptWalletLoading);
  const [isAdding, setIsAdding] = useState(false);
  const { pickPhoto, pickDocument } = useReceiptSources();
  // Both are needed by the list, which builds its sections from the stored categories as well as
  // from the receipts.
  const load = () => {
    dispatch(actions.getReceiptsInWallet());
    dispatch(actions.getReceiptCategories());
  };
  // An empty wallet is an array and counts as there; only a value not yet stored does not. The
  // page thus tells "no receipts" from "not loaded".
  const { status, onRetry } = useAsked({ isThere: !!receipts, isLoading, ask: load, renewWith: true });
  const pull = usePull(isLoading, load);

  // forgetDraft returns the actions that empty the draft, and nothing happens until they are
  // dispatched.
  const begin = () => forgetDraft().forEach(dispatch);
  // The last step for a picked file: the file has to be in the store before the form opens.
  const compose = () => {
    dispatch(setNewReceipts(true));
    NavigationService.navigate('ReceiptWalletAdd', { new: true });
  };
  async function addPhoto() {
    const uri = await pickPhoto();
    // Without a file the function ends here, before begin(), so a draft from earlier outlives a
    // picker that was closed without a choice.
    if (!uri) return;
    begin();
    // Stored after begin(), which could otherwise clear the new photo along with the old draft.
    // The fresh id keeps it apart from other pictures.
    dispatch(storeReceiptsCamera({ id: uuid(), mainUri: uri }));
    compose();
  }
  async function addDocument() {
    const uri = await pickDocument();
    if (!uri) return;
    begin();
    dispatch(actions.saveSelectedDocumentUri(uri));
    compose();
  }

  return (
    <>
      <PageFrame
        title={translate('HUBS.WIDGET.RECEIPT_WALLET')}
        status={status}
        onRetry={onRetry}
        isScrollable={false}
        isWide
        buttons={{
          buttonPrimary: { label: translate('RECEIPTS.ADD'), onPress: () => setIsAdding(true), testID: 'add' },
        }}
      >
        <ReceiptWalletList
          receipts={receipts ?? []}
          onRefresh={pull.onRefresh}
          refreshing={pull.isRefreshing}
          ListHeaderComponent={
            <Box flexDirection="row" alignItems="center" gap={16}>
              <ReceiptSvg />
              <Typography variant="body_md_regular" style={{ flex: 1 }}>
                {translate('RECEIPTS.INTRODUCTION')}
              </Typography>
            </Box>
          }
          ListEmptyComponent={
            <Box paddingTop={24}>
              <EmptyState title={translate('RECEIPTS.EMPTY')} description={translate('RECEIPTS.EMPTY_DESCRIPTION')} />
            </Box>
          }
        />
      </PageFrame>
      <AddReceiptSheet
        isVisible={isAdding}
        onClose={() => setIsAdding(false)}
        onCamera={() => {
          // Here the draft is emptied before there is a picture, as the camera page takes over
          // from this point and nothing comes back to this function.
          begin();
          NavigationService.navigate('MyReceiptsCamera', { receiptWalletWidget: true });
        }}
        onGallery={() => void addPhoto()}
        onDocument={() => void addDocument()}
      />
    </>
  );
}
