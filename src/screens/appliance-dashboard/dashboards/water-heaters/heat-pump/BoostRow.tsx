import { Item } from '@/_shared/design-system/components/items/Item';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { AcBoost } from '@/generated/icons/waterHeater';
import { useParameter } from '@/appliances/hooks/useParameter';

/** A reminder of boost, which goes on in every mode until it's switched off. */
export const BoostRow = ({ macAddress }: { macAddress: string }) => (
  <Item.Semantic
    isVisible={useParameter('boostStatus', macAddress) === '1'}
    title={translate('HPWH.OPTION_SETTINGS.BOOST_OPTION_TITLE')}
    description={translate('HPWH.OPTION_SETTINGS.BOOST_ON')}
    leadingIcon={{ iconMonochromeName: AcBoost }}
    interactionType="navigation"
    onPress={() => NavigationService.navigate('HpwhOptionSettings')}
    testID="boost-on"
  />
);
