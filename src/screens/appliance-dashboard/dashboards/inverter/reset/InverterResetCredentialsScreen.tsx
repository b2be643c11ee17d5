import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { DongleTypeEnum } from '../model/dongles';

/** Selects the dongle that connects the inverter. */
export const InverterResetCredentialsScreen = () => (
  <PageFrame title={translate('IN.SETTINGS.RESET_TITLE')} subtitle={translate('IN.SETTINGS.DONGLE_SELECTION')}>
    <PagePicture name="inverter-reset" />
    <List.Item>
      {Object.entries(DongleTypeEnum).map(([name, dongleType]) => (
        <Item.Semantic
          key={dongleType}
          title={translate(name)}
          description={translate(`${name}_DESCRIPTION`)}
          interactionType="navigation"
          onPress={() => NavigationService.navigate('InverterResetCredentialsProviderSelection', { dongleType })}
          testID={dongleType}
        />
      ))}
    </List.Item>
  </PageFrame>
);
