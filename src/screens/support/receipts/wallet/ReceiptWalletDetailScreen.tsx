/*
 * Shows the receipt named by the route and lets the person edit, share or delete it. The receipt
 * comes from the store, where a request by uuid puts it, and the page is loading or failed for as
 * long as the store has no match. Editing copies the photos first, then replaces the shared draft
 * and moves on to the form; deleting goes through a question and hands closePage to the change.
 * The loading flag ties these together: it holds back a second request and keeps the edit button
 * busy until the receipt is fresh.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { ItemAction } from '@/_shared/design-system/components/items/ItemAction';
import { ItemInline } from '@/_shared/design-system/components/items/ItemInline';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useToday } from '@/app/core/useToday';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Receipt } from '@/services/model/records/Receipt';
import { receiptsSlice } from '../state/receiptsSlice';
import { WarningModal } from '../components/WarningModal';
import { forgetDraft } from '../draft';
import { ReceiptPreview } from '../files/ReceiptPreview';
import { useReceiptFiles } from '../files/useReceiptFiles';
import { getDateString } from '../model/receiptDates';
import { WarningModalType } from '../model/warningModals';
import { isWarrantyOver, warrantyEnd, warrantyState } from '../model/warranty';
import { categoryName } from './categoryName';

const { actions, selectors } = receiptsSlice;
const { setNewReceipts, storeReceiptsCamera } = widgetsSlice.actions;

/**
 * The facts as pairs of title key and finished text. Where warrantyEnd gives nothing, the end and
 * the state both read '--', while a missing purchase date has a text of its own. The titles serve
 * as React keys too, so they must differ.
 */
const factsOf = ({ category, purchaseDate }: Receipt, today: Date) => {
  const end = warrantyEnd(purchaseDate);
  return [
    ['RECEIPTS.CATEGORY', categoryName(category)],
    ['PURCHASE_DATE.PAGE_TITLE', getDateString(purchaseDate) ?? translate('RECEIPTS.NO_DATE')],
    ['RECEIPTS.WARRANTY_END', getDateString(end) ?? '--'],
    ['RECEIPTS.WARRANTY', end ? translate(`RECEIPTS.WARRANTY.${warrantyState(end, today)}`) : '--'],
  ] as const;
};

/** One receipt of the wallet, with its photos or its document. */
export function ReceiptWalletDetailScreen() {
  const dispatch = useAppDispatch();
  const today = useToday();
  const { uuid } = useKuvRoute<'ReceiptWalletDetail'>().params;
  const selected = useAppSelector(selectors.getSelectedReceiptWallet);
  const isLoading = useAppSelector(selectors.isAllReceiptWalletLoading);
  const { submit, isSaving } = useChange();
  const closePage = useClosePage();
  // A function, not a value: edit() calls it after its wait and needs the focus of that moment,
  // not that of the render in which it began.
  const { isFocused } = useNavigation();
  // Tells whether the question is open. Whether the deletion is running is told by isSaving.
  const [isDeleting, setIsDeleting] = useState(false);
  const [isOpening, setIsOpening] = useState(false);
  // The store has room for one selected receipt, which may still be that of an earlier visit.
  // Comparing the uuid keeps it from appearing here, or being edited, under the wrong route.
  const receipt = selected?.uuid === uuid ? selected : undefined;
  const files = useReceiptFiles(receipt);
  const { imgs = [], fileType } = receipt ?? {};
  const isPdf = fileType === 'pdf';

  const load = () => void dispatch(actions.getSingleReceiptInWallet(uuid));
  // Saving replaces the whole receipt, also what another phone has added to it. The list has just asked for it.
  useKeptFresh(() => !isLoading && load(), uuid);

  // Turns the receipt into the draft of the form. Nothing in the store is touched until all copies
  // are there, so a failed copy leaves an earlier draft as it was.
  async function edit(edited: Receipt) {
    setIsOpening(true);
    try {
      // One failed copy rejects the whole Promise.all and leads to the catch. For a PDF nothing is
      // copied, so no pictures are stored below either.
      const copies = isPdf ? [] : await Promise.all(imgs.map(files.copyOf));
      // The person may be making another receipt by now, whose draft this one would replace.
      if (!isFocused()) return;
      // Must come before the new draft is stored, or it would clear that one as well.
      forgetDraft().forEach(dispatch);
      dispatch(actions.updateTmpReceipt(edited));
      // Promise.all keeps the order of imgs, so the copy at index 1 belongs to imgs[1] and is
      // stored under its key.
      copies.forEach((mainUri, index) => dispatch(storeReceiptsCamera({ id: imgs[index]!.key, mainUri })));
      dispatch(setNewReceipts(!isPdf));
      NavigationService.navigate('ReceiptWalletAdd');
    } catch {
      dispatch(appliancesSlice.actions.setHttpError(true));
    } finally {
      // Also runs after the early return above, so the edit button does not stay busy when the
      // person comes back to this page.
      setIsOpening(false);
    }
  }

  return (
    <>
      <PageFrame
        title={receipt?.receiptName || translate('CVC.VIRTUAL_WALLET.MY_RECEIPT')}
        status={receipt ? undefined : isLoading ? 'loading' : 'failed'}
        onRetry={load}
        buttons={
          receipt && {
            buttonPrimary: {
              label: translate('RECEIPTS.EDIT'),
              isLoading: isOpening || isLoading,
              onPress: () => void edit(receipt),
              testID: 'edit',
            },
            buttonSecondary: { label: translate('RECEIPTS.SHARE'), onPress: () => void files.share() },
          }
        }
      >
        {(isPdf ? imgs.slice(0, 1) : imgs).map((file) => {
          // A PDF has a single preview: its key, loading state and press go by the first file, its
          // address by the second. Photos each use their own.
          const uri = files.addressOf(isPdf ? imgs[1] : file);
          return (
            <ReceiptPreview
              key={file.key}
              uri={uri}
              isPdf={isPdf}
              isLoading={files.isComing(file)}
              onPress={() => files.open(file)}
            />
          );
        })}
        {receipt && (
          <>
            <List.Item>
              {factsOf(receipt, today).map(([title, value]) => (
                <ItemInline key={title} title={translate(title)} feedback={value} />
              ))}
            </List.Item>
            {isWarrantyOver(receipt, today) && <InfoBoxStandalone description={translate('RECEIPTS.OVER_NOTE')} />}
            <ItemAction
              title={translate('CVC.RECEIPTS.DELETE_RECEIPT')}
              iconMonochromeName="icon.cross.delete"
              variant="destructive"
              isDisabled={isSaving}
              onPress={() => setIsDeleting(true)}
            />
          </>
        )}
      </PageFrame>
      <WarningModal
        type={isDeleting ? WarningModalType.DELETE_RECEIPT : undefined}
        onDelete={() => submit(actions.deleteSingleReceiptWallet({ uuid }), closePage)}
        onClose={() => setIsDeleting(false)}
      />
    </>
  );
}
