/*
 * Edits the receipt draft in the store, and saves it as a new entry or, if it has a uuid, as a
 * change to an existing one. Edits go to the draft at once, and leaving the page discards it. A
 * single day read on new photos fills an empty date, while other findings may lead to a question.
 * Saving waits for the reading if no date is known. One state tells which drawer or dialog is
 * open, so two of them can't show together.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { DateDrawer } from '@/_shared/blocks/option-drawer/DateDrawer';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { List } from '@/_shared/design-system/components/items/List';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { OTHER_RECEIPTS, type Receipt } from '@/services/model/records/Receipt';
import { receiptsSlice } from '../state/receiptsSlice';
import { forgetDraft } from '../draft';
import { ReceiptPreview } from '../files/ReceiptPreview';
import { UploadProgress } from '../files/UploadProgress';
import { useReceiptFiles } from '../files/useReceiptFiles';
import { getDateString } from '../model/receiptDates';
import { categoryName, sameCategory } from '../wallet/categoryName';
import { CategoryDrawer } from './CategoryDrawer';
import { contentsOf } from './contentsOf';
import { ReadDatesQuestion } from './ReadDatesQuestion';
import { ReceiptName } from './ReceiptName';
import { ReceiptPictures } from './ReceiptPictures';
import { useReadDates } from './useReadDates';

const { actions, selectors } = receiptsSlice;
/**
 * A shared constant keeps the fallback the same object in each render, so nothing that depends on
 * the receipt sees a change.
 */
const nothing: Partial<Receipt> = {};
const EARLIEST = '2000-01-01';

/** A receipt of the wallet that is being made or changed. */
export function ReceiptWalletEditDateScreen() {
  const dispatch = useAppDispatch();
  const receipt = useAppSelector(selectors.geTmpReceipt) ?? nothing;
  const saved = useAppSelector(selectors.getSelectedReceiptWallet);
  const documentUri = useAppSelector(selectors.getSelectedDocumentUri);
  const categories = useAppSelector(selectors.getAllCategories);
  const photos = useAppSelector(widgetsSlice.selectors.getReceiptsTakenByCamera);
  // After a reload the form is restored, but the photos are lost.
  const isAdding = useAppSelector(widgetsSlice.selectors.getIsNewReceipts) || photos.length === 0;
  const { submit, ...saving } = useChange();
  const closePage = useClosePage();
  // Taken once, so that the latest date allowed doesn't move while the page stays open past
  // midnight.
  const [today] = useState(() => isoDay(new Date()));
  const [open, setOpen] = useState<'category' | 'newCategory' | 'date'>();
  /** The photos with which the person wanted to save while their date was still being read. */
  const [awaited, setAwaited] = useState<typeof photos>();
  const files = useReceiptFiles(receipt);
  // A photo whose id is the key of a saved image is already in the cloud, and isn't read again.
  const { days, isReading, forget } = useReadDates(
    photos.filter(({ id }) => !receipt.imgs?.some(({ key }) => key === id)),
  );

  // A document that was just picked counts as a PDF before the draft has a file type.
  const isPdf = !!documentUri || receipt.fileType === 'pdf';
  const { uuid, receiptName, category } = receipt;
  // The draft's own date wins. A single read day is shown and saved without being written to the
  // draft; with two days the date stays empty until the question is answered.
  const purchaseDate = receipt.purchaseDate ?? (days.length === 1 ? days[0] : undefined);
  const contents = contentsOf({ receipt, photos, documentUri });
  const change = (changed: Partial<Receipt>) => void dispatch(actions.updateTmpReceipt(changed));
  /** A date entered by the person takes precedence over recognized ones. */
  const changeDate = (day: string) => {
    // Without this the question would come back: if 5 March was read and the person enters 7
    // March, the present day isn't among the read ones.
    forget();
    change({ purchaseDate: day });
  };

  function openDocument() {
    // A picked document is opened from its local address. Otherwise the first saved file is
    // opened, and the slice makes this do nothing for a receipt without files.
    if (documentUri)
      FileSystemService.getInstance()
        .openFile(documentUri)
        .catch(() => dispatch(appliancesSlice.actions.setHttpError(true)));
    else receipt.imgs?.slice(0, 1).forEach(files.open);
  }
  const leave = useEffectEvent(() => forgetDraft().forEach(dispatch));
  // The empty dependencies tie the clean-up to unmounting, so edits don't discard the draft. The
  // effect event still sees the latest values.
  useEffect(() => () => leave(), []);

  function submitReceipt() {
    // A name made of blanks is trimmed to an empty string, which `||` replaces with the default.
    // The category falls back only if it's missing.
    const fields = {
      receiptName: receiptName?.trim() || translate('CVC.VIRTUAL_WALLET.MY_RECEIPT'),
      category: category ?? OTHER_RECEIPTS,
      purchaseDate,
      fileType: isPdf ? ('pdf' as const) : undefined,
    };
    const action = uuid
      ? actions.updateSingleReceiptWallet({ uuid, ...fields, files: contents })
      : actions.addReceiptInWallet({ receipt: fields, files: contents });
    submit(action, closePage);
  }

  // Remembers the list of photos rather than a flag, so the wish to save applies to these photos
  // alone. If the list is replaced meanwhile, the comparison below fails and the wish lapses.
  const save = () => (isReading && !purchaseDate ? setAwaited(photos) : submitReceipt());
  const isAwaited = awaited === photos;
  // Several dates lead to a question first.
  const saveAfterReading = useEffectEvent(() => {
    // A single day has become the purchase date by now, and if none was found the receipt is saved
    // without one. With several days nothing is saved here, and as the effect doesn't run again
    // after the answer, the person has to press save once more.
    if (purchaseDate || days.length === 0) submitReceipt();
  });
  // Runs when the reading ends, not on each edit: the draft's values are left out of the
  // dependencies and read through the effect event.
  useEffect(() => {
    if (isAwaited && !isReading) saveAfterReading();
  }, [isAwaited, isReading]);

  // Compared as JSON because the arrays are built anew. The contents are compared separately,
  // since new or edited photos don't show in the draft itself: an untouched photo yields its saved
  // reference, an edited one an entry with a file. A new receipt is never unchanged.
  const isUnchanged = !!uuid && JSON.stringify([receipt, contents]) === JSON.stringify([saved, saved?.imgs]);
  const draft = { values: receipt, changes: receipt, change, isChanged: contents.length > 0 && !isUnchanged };
  return (
    <>
      <DraftPage<Partial<Receipt>>
        {...saving}
        title={translate(uuid ? 'RECEIPTS.EDIT' : 'RECEIPTS.NEW')}
        draft={draft}
        problem={contents.length === 0 ? translate('RECEIPTS.NO_PICTURE') : undefined}
        onSave={save}
        isSaving={saving.isSaving || (isAwaited && isReading)}
        guardsWhileSaving
      >
        <UploadProgress />
        <ReceiptName name={receiptName} onChange={(name) => change({ receiptName: name })} />
        {isPdf ? (
          <ReceiptPreview
            isPdf
            uri={documentUri ? undefined : files.addressOf(receipt.imgs?.[1])}
            onPress={openDocument}
          />
        ) : (
          <ReceiptPictures photos={photos} isAdding={isAdding} />
        )}
        <List.Item>
          <ItemSemantic
            title={translate('PURCHASE_DATE.PAGE_TITLE')}
            interactionType="navigation"
            leadingIcon={{ iconMonochromeName: 'icon.cross.calendar' }}
            feedback={{ label: getDateString(purchaseDate) ?? translate('RECEIPTS.NO_DATE') }}
            onPress={() => setOpen('date')}
            testID="purchase-date"
          />
          <ItemSemantic
            title={translate('RECEIPTS.CATEGORY')}
            interactionType="navigation"
            leadingIcon={{ iconMonochromeName: 'icon.common.wallet' }}
            feedback={{ label: categoryName(category ?? OTHER_RECEIPTS) }}
            onPress={() => setOpen('category')}
            testID="category"
          />
        </List.Item>
      </DraftPage>
      <DateDrawer
        isVisible={open === 'date'}
        title={translate('PURCHASE_DATE.PAGE_TITLE')}
        value={purchaseDate?.slice(0, 10) ?? today}
        earliest={EARLIEST}
        latest={today}
        onConfirm={changeDate}
        onClose={() => setOpen(undefined)}
      />
      <CategoryDrawer
        isVisible={open === 'category'}
        categories={[...new Set([...categories, OTHER_RECEIPTS])]}
        onClose={() => setOpen(undefined)}
        onConfirm={(chosen) => change({ category: chosen })}
        onAdd={() => setOpen('newCategory')}
      />
      {open === 'newCategory' && (
        <NameDialog
          title={translate('HUBS.RECEIPT_WALLET.ADD_CATEGORY_TEXT')}
          name=""
          field={{ label: translate('RECEIPTS.CATEGORY'), testID: 'new-category' }}
          button={{ label: translate('GLOBALS.GENERAL.CONFIRM'), testID: 'confirm-new-category' }}
          missingText={translate('RECEIPTS.CATEGORY_MISSING')}
          // The service couldn't tell it from the place of all categories.
          errorOf={(name) => (/^\.\.?$/.test(name) ? translate('RECEIPTS.CATEGORY_MISSING') : undefined)}
          onConfirm={(name) => {
            // This unmounts the dialog, so it starts with an empty field when it's opened again.
            setOpen(undefined);
            change({ category: sameCategory(name, categories) });
          }}
          onClose={() => setOpen(undefined)}
        />
      )}
      <ReadDatesQuestion days={days} present={receipt.purchaseDate} onConfirm={changeDate} onClose={forget} />
    </>
  );
}
