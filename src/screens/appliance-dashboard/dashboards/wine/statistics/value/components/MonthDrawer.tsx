/*
 * Offers the months from the current one back to the first with data, and moves the shared period
 * to the chosen one. Offsets count back from the current month: 0 is this month and -2 is two
 * months ago.
 */
import { addMonths, differenceInCalendarMonths, parseISO } from 'date-fns';
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import type { Periods } from '@/_shared/blocks/statistics/usePeriods';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { cloudDateOf, dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';

interface MonthDrawerProps {
  /** Periods of one month. */
  periods: Periods;
  /** The first day with data. */
  first: string;
}

/** Selects a month directly. */
export function MonthDrawer({ periods: { period, move }, first }: MonthDrawerProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Undoes the offset to find the current month: March at offset -2 gives May.
  const current = addMonths(parseISO(period.from), -period.offset);
  // With data since January and May as the current month this is 4, which gives five choices, 0 to
  // -4.
  const earlier = differenceInCalendarMonths(current, cloudDateOf(first));
  // With fewer than two earlier months there is no link at all.
  if (earlier < 2) return null;
  // The drawer returns an absolute offset but move takes a step, hence the subtraction: from -2 to
  // -4 is a step of -2.
  return (
    <>
      <LinkButton label={translate('WC.VIRTUAL_WINE_CELLAR_VALUE.CHOOSE_MONTH')} onPress={() => setIsOpen(true)} />
      <ChoiceDrawer
        isVisible={isOpen}
        title={translate('WC.VIRTUAL_WINE_CELLAR_VALUE.CHOOSE_MONTH')}
        choices={Array.from({ length: earlier + 1 }, (_, months) => ({
          value: -months,
          label: dateText(addMonths(current, -months), { month: 'long', year: 'numeric' }),
        }))}
        value={period.offset}
        onConfirm={(offset) => move(offset - period.offset)}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
