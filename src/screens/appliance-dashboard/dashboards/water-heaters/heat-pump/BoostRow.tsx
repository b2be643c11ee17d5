import { Item } from '@/_shared/design-system/components/items/Item';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { AcBoost } from '@/generated/icons/waterHeater';

/** A reminder of boost, for the lists of a heater that `isBoosting`. */
export const BoostRow = () => (
  <Item.Semantic
    title={translate('HPWH.OPTION_SETTINGS.BOOST_OPTION_TITLE')}
    description={translate('HPWH.OPTION_SETTINGS.BOOST_ON')}
    leadingIcon={{ iconMonochromeName: AcBoost }}
    interactionType="navigation"
    onPress={() => NavigationService.navigate('HpwhOptionSettings')}
    testID="boost-on"
  />
);
