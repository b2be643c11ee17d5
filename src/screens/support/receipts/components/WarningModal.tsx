/*
 * Draws one popup for five situations, four about the date of purchase and one about deleting.
 * `type` picks the texts and decides which callback the primary button calls: deleting, entering a
 * date by hand, or taking a date that was read. If several dates were read, the person picks one
 * first; otherwise the first of `dates` counts. The parent decides whether the popup is there, as
 * nothing is drawn without a type.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { dayOf } from '../model/dayOf';
import { getDateString, mappedDataRadioGroup } from '../model/receiptDates';
import { WarningModalType as Kind } from '../model/warningModals';

interface WarningModalProps {
  type: Kind | undefined;
  /** As `recogniseDates` returns them. */
  dates?: readonly string[];
  /**
   * Goes into the description as `known`, beside the date that was read.
   */
  purchaseDate?: string;
  /** Takes one of the dates as that of the purchase. */
  onUseDate?: (day: string) => void;
  onEnterDate?: () => void;
  onDelete?: () => void;
  onClose: () => void;
}

/**
 * Title, description and label of the primary button, in this order, as keys for `translate`. The
 * order matters, as the rows are taken apart by position.
 */
const texts = {
  [Kind.PURCHASE_ERROR]: ['RECEIPTS.UNREAD_DATE', 'RECEIPTS.UNREAD_DATE_KEPT', 'RECEIPTS.CHANGE_DATE'],
  [Kind.PURCHASE_MANUALLY]: ['RECEIPTS.UNREAD_DATE', 'RECEIPTS.UNREAD_DATE_MISSING', 'RECEIPTS.ENTER_DATE'],
  [Kind.PURCHASE_SINGLE_DATE]: ['RECEIPTS.ONE_DATE', 'RECEIPTS.ONE_DATE_DESCRIPTION', 'RECEIPTS.USE_DATE'],
  [Kind.PURCHASE_MULTIPLE_DATE]: ['RECEIPTS.SEVERAL_DATES', 'RECEIPTS.SEVERAL_DATES_DESCRIPTION', 'RECEIPTS.USE_DATE'],
  [Kind.DELETE_RECEIPT]: [
    'CVC.RECEIPTS.DELETE_RECEIPT_ALERT_TITLE',
    'CVC.RECEIPTS.DELETE_RECEIPT_ALERT_DESCRIPTION',
    'CVC.RECEIPTS.DELETE_RECEIPT',
  ],
} as const;

/** Asks what follows from the dates on a receipt, or whether the receipt may go. */
export function WarningModal(props: WarningModalProps) {
  const { type, dates = [], purchaseDate, onUseDate, onEnterDate, onDelete, onClose } = props;
  const [chosen, setChosen] = useState<string>();
  // Stands after the hook, since React needs the same hooks in each render, with or without a
  // type.
  if (!type) return null;

  const [title, description, action] = texts[type];
  const isDeleting = type === Kind.DELETE_RECEIPT;
  const hasChoice = type === Kind.PURCHASE_MULTIPLE_DATE;
  // While none of several dates is chosen this is undefined. The description then gets no `read`,
  // and the primary button is disabled.
  const date = hasChoice ? chosen : dates[0];
  const choices = mappedDataRadioGroup(dates).map(({ title: label, value }) => ({ value, label }));

  function confirm() {
    // Closes before the callback runs, so that whatever the callback opens next isn't closed again
    // by this call.
    onClose();
    if (isDeleting) return onDelete?.();
    if (type === Kind.PURCHASE_ERROR || type === Kind.PURCHASE_MANUALLY) return onEnterDate?.();
    // If `dayOf` yields nothing, the popup has closed and `onUseDate` isn't called.
    const day = dayOf(date);
    if (day) onUseDate?.(day);
  }
  return (
    <CustomModal isVisible onClose={onClose} accessibilityLabel={translate(title)}>
      <PopupCard
        onClose={onClose}
        footer={
          <ButtonGroup
            buttonPrimary={{
              label: translate(action),
              variant: isDeleting ? 'dangerPrimary' : undefined,
              isDisabled: hasChoice && !chosen,
              disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
              onPress: confirm,
              testID: 'confirm-warning',
            }}
            buttonGhost={{
              label: translate(isDeleting ? 'CVC.RECEIPTS.KEEP_RECEIPT' : 'RECEIPTS.NOT_NOW'),
              onPress: onClose,
            }}
          />
        }
      >
        <SectionTitle>{translate(title)}</SectionTitle>
        <Typography variant="body_md_regular">
          {translate(description, { read: date && getDateString(date), known: getDateString(purchaseDate) })}
        </Typography>
        {hasChoice && (
          <OneChoice choices={choices} value={chosen} onChange={setChosen} accessibilityLabel={translate(title)} />
        )}
      </PopupCard>
    </CustomModal>
  );
}
