import { Item } from '@/_shared/design-system/components/items/Item';
import { DSList } from '@/_shared/design-system/components/lists/DSList';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { homeSettings } from './model/homeSettings';

/** How the home screen looks. */
export const HomeScreenSettingsScreen = () => (
  <PageFrame title={translate('GENERAL_SETTINGS.HOME_SCREEN')}>
    <DSList divider="blank" ignoreHorizontalMargin>
      {homeSettings.map(({ titleKey, route }) => (
        <Item.Semantic
          key={route}
          title={translate(titleKey)}
          interactionType="navigation"
          onPress={() => NavigationService.navigate(route)}
        />
      ))}
    </DSList>
  </PageFrame>
);
