import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { ItemInline } from '@/_shared/design-system/components/items/ItemInline';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getDateString } from '../model/receiptDates';
import { LEGAL_YEARS, warrantyEnd } from '../model/warranty';

const EXTRA_YEARS = [0, 1, 2, 3, 5];

const yearsText = (extra: number) =>
  extra ? translate('RECEIPTS.EXTENDED_YEARS', { count: extra }) : translate('RECEIPTS.NOT_EXTENDED');

/** When an appliance was bought, and for how long its warranty holds. */
export function WarrantyRows({ appliance }: { appliance: ApplianceRecord }) {
  const dispatch = useAppDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const { macAddress, applianceTypeName, purchaseDate, extendedWarranty = 0 } = appliance;
  return (
    <>
      <List.Item>
        <ItemSemantic
          title={translate('PURCHASE_DATE.PAGE_TITLE')}
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: 'icon.cross.calendar' }}
          feedback={{ label: getDateString(purchaseDate) ?? translate('RECEIPTS.NO_DATE') }}
          onPress={() =>
            NavigationService.navigate('MyReceiptsEditDate', {
              macAddress,
              applianceType: applianceTypeName,
              purchaseDate,
            })
          }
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
      <ChoiceDrawer
        isVisible={isChoosing}
        title={translate('RECEIPTS.EXTENDED_WARRANTY')}
        description={translate('RECEIPTS.EXTENDED_DESCRIPTION', { count: LEGAL_YEARS })}
        choices={EXTRA_YEARS.map((value) => ({ value, label: yearsText(value) }))}
        value={extendedWarranty}
        onConfirm={(years) =>
          dispatch(appliancesSlice.actions.updateApplianceParameters({ macAddress, extendedWarranty: years }))
        }
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}
