import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';

/** Instructions for an offline heat pump. The usual reason is that the Wi-Fi has changed. */
export const ResetWifi = () => (
  <EmptyState
    variant="page"
    illustrationName="WIFI_UNAVAILABLE"
    title={translate('ATW.DASHBOARD.NO_CONNECTION.TITLE')}
    description={translate('ATW.DASHBOARD.NO_CONNECTION.DESCRIPTION')}
    button={{
      label: translate('ATW.DASHBOARD.NO_CONNECTION.BUTTON'),
      onPress: () => NavigationService.navigate(Screen.ChangeWifiNetwork),
    }}
  />
);
