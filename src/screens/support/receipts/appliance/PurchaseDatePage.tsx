/*
 * Lets the person pick a day of purchase on a wheel and saves it, together with the offered years
 * of warranty if there are any. The picked day lives here until it is saved, and the caller
 * decides through onSaved what comes next.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { calendarDay } from '@/_shared/kuv-ui/components/pickers/model/dateColumns';
import { WheelPicker } from '@/_shared/kuv-ui/components/pickers/WheelPicker';
import { isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { receiptsSlice, type PurchaseDate } from '../state/receiptsSlice';
import { offeredWarranty } from '../model/warranty';

/**
 * Counted from the current year: in 2024 the wheel begins at 2004.
 */
const YEARS_BACK = 20;

interface PurchaseDatePageProps {
  macAddress: string;
  known?: string;
  /** The years of warranty that are offered in return for the date. */
  years?: number;
  skip?: ButtonRecord;
  /**
   * Gets the same object that was dispatched, so the caller needn't wait for the store to show it.
   */
  onSaved: (saved: PurchaseDate) => void;
}

export function PurchaseDatePage({ macAddress, known, years, skip, onSaved }: PurchaseDatePageProps) {
  // Kept from the first render, so that the preselected day, the limits of the wheel and the check
  // for future days agree even if the page stays open past midnight.
  const [now] = useState(() => new Date());
  const [purchaseDate, setPurchaseDate] = useState(isoDay(known ?? now));
  const { submit, isSaving, outcome } = useChange();
  const setDate = (text: string) => {
    // Text that gives no day is ignored and the last valid one stays.
    const picked = calendarDay(text);
    // The month goes to Date unchanged, so it has to count from 0: 2 is March.
    if (picked) setPurchaseDate(isoDay(new Date(picked.year, picked.month, picked.day)));
  };
  function save() {
    const saved = { macAddress, purchaseDate, ...offeredWarranty(years) };
    submit(receiptsSlice.actions.savePurchaseDate(saved), () => onSaved(saved));
  }
  return (
    <PageFrame
      title={translate('PURCHASE_DATE.PAGE_TITLE')}
      subtitle={
        years
          ? translate('WARRANTY_OFFER.PURCHASE_QUESTION', { count: years })
          : translate('APPLIANCE_SETTINGS.PURCHASE_QUESTION')
      }
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.SAVE'),
          isLoading: isSaving,
          isDisabled: purchaseDate > isoDay(now),
          disabledReason: translate('APPLIANCE_SETTINGS.PURCHASE_IN_FUTURE'),
          onPress: save,
        },
        buttonGhost: skip,
      }}
    >
      <Box gap={16}>
        <NotSavedNote outcome={outcome} />
        <WheelPicker
          type="date"
          initialData={{ initialSelectedDate: purchaseDate }}
          minValue={{ minYear: now.getFullYear() - YEARS_BACK }}
          maxValue={{ maxYear: now.getFullYear() }}
          setValue={{ setDate }}
        />
      </Box>
    </PageFrame>
  );
}
