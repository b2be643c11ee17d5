/*
 * Shows the active appliance's receipt with its warranty and takes in a new one from the camera,
 * the gallery or a document. Three sources decide what is seen: the file from the cloud, the pages
 * still waiting in the store, and the status of the loading. A new receipt goes through
 * useNewReceipt, which may hand back a replacement to be confirmed, and the purchase questions
 * follow from its event and dates.
 */
import { useState } from 'react';
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getActiveApplianceReceipts } from './getActiveApplianceReceipts';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { AddReceiptSheet } from '../files/AddReceiptSheet';
import { KeptReceipt } from './KeptReceipt';
import { MyReceiptsSummary } from './MyReceiptsSummary';
import { PurchaseQuestions } from './PurchaseQuestions';
import { useNewReceipt } from './useNewReceipt';
import { useVirtualWallet } from './useVirtualWallet';
import { WarrantyRows } from './WarrantyRows';

/**
 * Title, description, accept and refuse, in this order: the wallet takes them apart by position,
 * so both lists have to keep it.
 */
const replacing = [
  'RECEIPTS.REPLACE_QUESTION',
  'RECEIPTS.REPLACE_DESCRIPTION',
  'RECEIPTS.REPLACE',
  'RECEIPTS.KEEP_OLD',
] as const;
const maybeReplacing = ['RECEIPTS.ADD', 'RECEIPTS.MAY_REPLACE', 'RECEIPTS.ADD', 'GLOBALS.GENERAL.CANCEL'] as const;

function Wallet({ appliance }: { appliance: ApplianceRecord }) {
  const { macAddress, receiptPhotoFilename: name } = appliance;
  const dispatch = useAppDispatch();
  // Null and undefined differ here: null without a file name counts as knowing that there is no
  // receipt, undefined as not knowing yet.
  const file = useVirtualWallet();
  // Pages that were chosen but not saved yet. They go back to keep as they are when the person
  // tries again.
  const waiting = useAppSelector(getActiveApplianceReceipts)?.receiptsPicture ?? [];
  const [isAdding, setIsAdding] = useState(false);
  // The name is enough, so that the page speaks of replacing even before the file has arrived.
  const isReplacing = !!file || !!name;
  const hasFailed = useAppSelector((state) => widgetsSlice.selectors.hasWalletFailed(state, macAddress));
  // With a name such as bill.pdf and a null file, nothing counts as there, so the page loads until
  // a failure is stored and then offers to try again. Without a name, the same null is an answer
  // and the empty state can show.
  const { status, onRetry } = useAsked({
    isThere: !!file || (file === null && !name),
    isLoading: !hasFailed,
    ask: () => dispatch(widgetsSlice.actions.retrieveApplianceReceipts(macAddress)),
  });
  // One that couldn't be read would be replaced, too.
  const { replacement, ...receipt } = useNewReceipt(appliance, isReplacing || !!status);
  const { keep, isSaving, isKept, endKept, eventName, dates, endQuestion, addPhoto, addDocument } = receipt;
  // The second list serves when no receipt is known but the wallet couldn't be read, and so speaks
  // only of a possible replacement.
  const [title, description, accept, refuse] = isReplacing ? replacing : maybeReplacing;
  return (
    <>
      <PageFrame
        buttons={{
          buttonPrimary: {
            label: translate(isReplacing ? 'RECEIPTS.REPLACE' : 'RECEIPTS.ADD'),
            isLoading: isSaving || status === 'loading',
            onPress: () => setIsAdding(true),
            testID: 'add',
          },
        }}
      >
        <MyReceiptsSummary
          macAddress={macAddress}
          pictures={waiting}
          isSaving={isSaving}
          onRetry={() => keep(waiting)}
        />
        {status && <PageStatus status={status} onRetry={onRetry} />}
        {file && <KeptReceipt macAddress={macAddress} name={name} file={file} />}
        {!status && !isReplacing && waiting.length === 0 && (
          <EmptyState
            illustrationName="CAMERA"
            title={translate('RECEIPTS.NO_RECEIPT')}
            description={translate('RECEIPTS.NO_RECEIPT_DESCRIPTION')}
          />
        )}
        <WarrantyRows appliance={appliance} />
      </PageFrame>
      <AddReceiptSheet
        isVisible={isAdding}
        isReplacing={isReplacing}
        onClose={() => setIsAdding(false)}
        onCamera={() => NavigationService.navigate('MyReceiptsCamera')}
        onGallery={() => void addPhoto()}
        onDocument={() => void addDocument()}
      />
      {replacement && (
        <Popup.Standard
          mediaUrl={replacement.picture}
          contents={[{ title: translate(title), description: translate(description) }]}
          primaryButton={{
            label: translate(accept),
            variant: 'dangerPrimary',
            onPress: replacement.accept,
            testID: 'confirm-replacing',
          }}
          ghostButton={{ label: translate(refuse), onPress: replacement.refuse }}
          onCloseHandler={replacement.refuse}
        />
      )}
      <PurchaseQuestions
        appliance={appliance}
        eventName={eventName}
        dates={dates}
        onAnswer={endQuestion}
        isReceiptKept={isKept}
        onDone={endKept}
      />
    </>
  );
}

/** The receipt of the open appliance, and the warranty that follows from it. */
export function VirtualWalletScreen() {
  const appliance = useApplianceRecord();
  // The key mounts a new wallet when the appliance changes, so local state such as an open sheet
  // doesn't pass from one appliance to the next. Without a record nothing is shown.
  return appliance ? <Wallet key={appliance.macAddress} appliance={appliance} /> : null;
}
