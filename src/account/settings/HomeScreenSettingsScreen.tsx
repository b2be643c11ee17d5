import { DSList } from '@/_shared/design-system/components/lists/DSList';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { HomeSettingsRow } from '@/account/components/HomeSettingsRow';
import { translate } from '@/app/core/translate';

/** How the home screen looks. */
export const HomeScreenSettingsScreen = () => (
  <PageFrame title={translate('GENERAL_SETTINGS.HOME_SCREEN')}>
    <DSList divider="blank" ignoreHorizontalMargin>
      <HomeSettingsRow of="appliances" />
      <HomeSettingsRow of="widgets" />
      <HomeSettingsRow of="units" />
    </DSList>
  </PageFrame>
);
