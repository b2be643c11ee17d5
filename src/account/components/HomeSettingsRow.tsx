import { Item } from '@/_shared/design-system/components/items/Item';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { homeSettings } from '../settings/model/homeSettings';

/** Opens one of the pages that arrange the home screen. */
export function HomeSettingsRow({ of }: { of: keyof typeof homeSettings }) {
  const { titleKey, descriptionKey, icon, route } = homeSettings[of];
  return (
    <Item.Semantic
      title={translate(titleKey)}
      description={translate(descriptionKey)}
      leadingIcon={{ iconMonochromeName: icon }}
      interactionType="navigation"
      onPress={() => NavigationService.navigate(route)}
    />
  );
}
