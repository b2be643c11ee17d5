/*
 * Lists the makers and opens the instructions for the dongle type that was chosen on the page
 * before. `dongleType` arrives as a route parameter and is passed on unchanged, while the chosen
 * maker isn't passed on at all. An entry of `dongleProviders` is at once the translation key, the
 * React key and the test ID, so the entries must be unique.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { ShowMoreText } from '@/_shared/kuv-ui/components/flows/ShowMoreText';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { dongleProviders } from '../model/dongles';

/** Selects the dongle's maker. The steps are the same for all. */
export function InverterResetCredentialsProviderSelectionScreen() {
  const { dongleType } = useKuvRoute<'InverterResetCredentialsProviderSelection'>().params;
  return (
    <PageFrame title={translate('IN.SETTINGS.RESET_TITLE')}>
      <ShowMoreText>{translate('IN.SETTINGS.PROVIDER_SELECTION')}</ShowMoreText>
      <PagePicture name="inverter-reset-maker" />
      <List.Item>
        {dongleProviders.map((name) => (
          <Item.Semantic
            key={name}
            title={translate(name)}
            interactionType="navigation"
            onPress={() => NavigationService.navigate(Screen.InverterResetCredentialsSlide, { dongleType })}
            testID={name}
          />
        ))}
      </List.Item>
    </PageFrame>
  );
}
