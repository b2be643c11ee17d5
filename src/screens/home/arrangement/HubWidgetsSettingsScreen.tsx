/*
 * Shows a titled page with two settings rows in one list item, for widgets and for units; what a
 * row offers is left to `HomeSettingsRow`.
 */
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { HomeSettingsRow } from '@/account/components/HomeSettingsRow';
import { translate } from '@/app/core/translate';

export const HubWidgetsSettingsScreen = () => (
  <PageFrame title={translate('HUBS.WIDGETS.SETTINGS')}>
    <List.Item>
      <HomeSettingsRow of="widgets" />
      <HomeSettingsRow of="units" />
    </List.Item>
  </PageFrame>
);
