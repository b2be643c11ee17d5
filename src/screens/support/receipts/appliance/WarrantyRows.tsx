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
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useWarrantyYears } from '@/screens/enrollment/useWarrantyYears';
import { getDateString } from '../model/receiptDates';
import { isWarrantyOver, LEGAL_YEARS, warrantyEnd } from '../model/warranty';

const EXTRA_YEARS = [0, 1, 2, 3, 5];

const yearsText = (extra?: number) =>
  extra === undefined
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
  const offeredYears = useWarrantyYears(appliance);
  const enterDate = () =>
    NavigationService.navigate('MyReceiptsEditDate', { macAddress, applianceType: applianceTypeName, purchaseDate });
  // An offer may give other years.
  const choices = [...new Set([...EXTRA_YEARS, extendedWarranty ?? 0])].sort((one, other) => one - other);
  return (
    <>
      {!purchaseDate && !!offeredYears && (
        <InfoBoxStandalone
          title={translate('WARRANTY_OFFER.TITLE_YEARS', { count: offeredYears })}
          description={translate('WARRANTY_OFFER.DESCRIPTION')}
          button={{ label: translate('WARRANTY_OFFER.ADD_DATE'), onPress: enterDate }}
        />
      )}
      <List.Item>
        <ItemSemantic
          title={translate('PURCHASE_DATE.PAGE_TITLE')}
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: 'icon.cross.calendar' }}
          feedback={{ label: getDateString(purchaseDate) ?? translate('RECEIPTS.NO_DATE') }}
          onPress={enterDate}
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
      {isWarrantyOver(appliance, today) && <InfoBoxStandalone description={translate('RECEIPTS.OVER_NOTE')} />}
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
