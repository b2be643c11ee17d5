/*
 * Lists cares as tips, each with its name and what to do. The texts come from careTexts, as on the
 * care cards, and helpFor supplies the handler that opens the instructions.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { helpFor } from '../helpFor';
import { careTexts } from '../model/care';
import type { Care } from '../model/MaintenanceSection';

/**
 * The counter is the key of a row, so no two cares in the list may share one.
 */
export const CareTips = ({ appliance, cares }: { appliance: ApplianceRecord; cares: readonly Care[] }) => (
  <PageSection title={translate('MAINTENANCE.TIPS')}>
    <List.Item>
      {cares.map((care) => {
        const { name, how } = careTexts(care);
        // May be undefined; the row then has no chevron and nothing to press.
        const onPress = helpFor(appliance, care);
        return (
          <Item.Info
            key={care.counter}
            title={translate(name)}
            description={translate(how)}
            trailingAction={onPress && { iconMonochromeName: 'icon.common.chevron-right', onPress }}
          />
        );
      })}
    </List.Item>
  </PageSection>
);
