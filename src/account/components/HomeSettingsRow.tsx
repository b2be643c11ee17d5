import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { homeSettings } from '../settings/model/homeSettings';

/** Opens one of the pages that arrange the home screen. */
export function HomeSettingsRow({ of }: { of: keyof typeof homeSettings }) {
  const { titleKey, descriptionKey, icon, route } = homeSettings[of];
  return <Item.Semantic {...rowTo(titleKey, icon, route)} description={translate(descriptionKey)} />;
}
