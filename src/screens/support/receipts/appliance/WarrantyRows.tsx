/*
 * Shows an appliance's purchase date, extra warranty years and end of warranty, and lets the first
 * two be changed. The date is edited on a page of its own, while the extra years are picked in a
 * drawer and dispatched to the store. The end date, the offer and the note about a warranty that
 * is over are worked out again on each render, so they follow the stored facts. The only state
 * kept here is whether the drawer is open.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { ItemInline } from '@/_shared/design-system/components/items/ItemInline';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useWarrantyYears } from '@/screens/enrollment/useWarrantyYears';
import { getDateString } from '../model/receiptDates';
import { isWarrantyOver, LEGAL_YEARS, warrantyEnd } from '../model/warranty';

/**
 * The usual choices, where 0 means no extension. A stored value that isn't among them is merged in
 * and sorted: 4 gives 0, 1, 2, 3, 4, 5, while 2 changes nothing, as the set drops duplicates.
 */
const EXTRA_YEARS = [0, 1, 2, 3, 5];

/**
 * Keeps "never answered" apart from "none": undefined or null reads as not entered, 0 as not
 * extended, and 3 as a text with that count. A plain truth test would merge the first two.
 */
const yearsText = (extra?: number) =>
  extra == null
    ? translate('RECEIPTS.NOT_ENTERED')
    : extra
      ? translate('RECEIPTS.EXTENDED_YEARS', { count: extra })
      : translate('RECEIPTS.NOT_EXTENDED');

/** When an appliance was bought, and for how long its warranty holds. */
export function WarrantyRows({ appliance }: { appliance: ApplianceRecord }) {
  const dispatch = useAppDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const { macAddress, applianceTypeName, purchaseDate, extendedWarranty } = appliance;
  const today = useToday();
  // Undefined and 0 both mean that there is nothing to offer.
  const offeredYears = useWarrantyYears(appliance);
  // This hides the offer and shows the note below the rows, so the two are never seen together.
  const isOver = isWarrantyOver(appliance, today);
  // A date from a receipt, say, doesn't answer the offer.
  const isOffered = !!offeredYears && extendedWarranty == null && !isOver && !isContentsOnly(appliance);
  // The offer and the date row open the same page with the same facts. Only warrantyFlow differs,
  // and it is true when the person came through the offer.
  const enterDate = (warrantyFlow: boolean) =>
    NavigationService.navigate('MyReceiptsEditDate', {
      macAddress,
      applianceType: applianceTypeName,
      purchaseDate,
      warrantyFlow,
    });
  // An offer may give other years.
  const choices = [...new Set([...EXTRA_YEARS, extendedWarranty ?? 0])].sort((one, other) => one - other);
  return (
    <>
      {isOffered && (
        <InfoBoxStandalone
          title={translate('WARRANTY_OFFER.TITLE_YEARS', { count: offeredYears })}
          description={translate('RECEIPTS.OFFER')}
          button={{ label: translate('GLOBALS.GENERAL.ADD_IT_NOW'), onPress: () => enterDate(true) }}
        />
      )}
      <List.Item>
        <ItemSemantic
          title={translate('PURCHASE_DATE.PAGE_TITLE')}
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: 'icon.cross.calendar' }}
          feedback={{ label: getDateString(purchaseDate) ?? translate('RECEIPTS.NO_DATE') }}
          onPress={() => enterDate(false)}
          testID="purchase-date"
        />
        <ItemSemantic
          title={translate('RECEIPTS.EXTENDED_WARRANTY')}
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: 'icon.cross.diamond' }}
          feedback={{ label: yearsText(extendedWarranty) }}
          onPress={() => setIsChoosing(true)}
          testID="extended-warranty"
        />
        <ItemInline
          title={translate('RECEIPTS.WARRANTY_END')}
          feedback={getDateString(warrantyEnd(purchaseDate, extendedWarranty)) ?? '--'}
        />
      </List.Item>
      {isOver && <InfoBoxStandalone description={translate('RECEIPTS.OVER_NOTE')} />}
      <ChoiceDrawer
        isVisible={isChoosing}
        title={translate('RECEIPTS.EXTENDED_WARRANTY')}
        description={translate('RECEIPTS.EXTENDED_DESCRIPTION', { count: LEGAL_YEARS })}
        choices={choices.map((value) => ({ value, label: yearsText(value) }))}
        value={extendedWarranty ?? 0}
        onConfirm={(years) =>
          dispatch(appliancesSlice.actions.updateApplianceParameters({ macAddress, extendedWarranty: years }))
        }
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}
