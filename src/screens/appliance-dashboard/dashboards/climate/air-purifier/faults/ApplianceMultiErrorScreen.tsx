/*
 * Shows one row for each bit mask in the active appliance's error code. A row has the mask's
 * title, or a general text where `titleOfError` finds none, and the mask itself as its code.
 * Pressing a row opens troubleshooting for that mask alone, so the help gets a single `errorCode`
 * instead of a list.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { masksOf } from '@/appliances/model/getErrorCodes';
import { ApplianceErrorListScreen } from '../../../../settings/ApplianceErrorListScreen';
import { titleOfError } from '../model/faults';
import { openTroubleshooting } from './openFaultHelp';

/** The active purifier's faults, each with a link to its help. */
export function ApplianceMultiErrorScreen() {
  // The code "A5", for example, splits into 01, 04, 20 and 80, which makes four rows.
  const masks = masksOf(useFromAppliance(getErrorCode));
  // Until the type is known to be AP, `titleOfError` gives undefined and the rows show the
  // unknown-fault text.
  const type = useFromAppliance((appliance) => appliance?.applianceTypeName);
  // The general page handles an empty code, and a code that isn't a bit mask.
  if (masks.length === 0) return <ApplianceErrorListScreen />;
  return (
    <PageFrame title={translate('DASHBOARD_FRAME.ERROR_LOG')} subtitle={translate('AP.DASHBOARD.FAULTS_DESCRIPTION')}>
      <List.Item>
        {masks.map((mask) => (
          <Item.Semantic
            key={mask}
            title={titleOfError(mask, type) ?? translate('AP.DASHBOARD.UNKNOWN_FAULT')}
            description={translate('APPLIANCE_SETTINGS.FAULTS.CODE', { code: mask })}
            leadingIcon={{ iconMonochromeName: 'icon.cross.danger' }}
            interactionType="navigation"
            onPress={() => openTroubleshooting([mask])}
          />
        ))}
      </List.Item>
    </PageFrame>
  );
}
