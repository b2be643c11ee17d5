import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';

/** Replaces the zones while the heat pump only heats the pool. */
export const InactiveMode = () => (
  <List.Item>
    <Item.Alert
      leadingIcon={{ iconMonochromeName: 'icon.cross.info', variant: 'standard' }}
      title={translate('ATW.POOL')}
      description={translate('ATW.DASHBOARD.INACTIVE_MODE_DESCRIPTION')}
    />
  </List.Item>
);
