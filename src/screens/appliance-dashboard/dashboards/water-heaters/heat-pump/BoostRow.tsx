import { Item } from '@/_shared/design-system/components/items/Item';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { AcBoost } from '@/generated/icons/waterHeater';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { valuesOf } from '../model/heaterPhaseOf';

/** A reminder of boost, which goes on in every mode until it's switched off. During a holiday it rests. */
export function BoostRow({ macAddress }: { macAddress: string }) {
  const isOn = useFromAppliance((heater) => {
    const { boostStatus, machMode } = heater ? valuesOf(heater) : {};
    return boostStatus === '1' && machMode !== HPWHMachMode.VAC;
  }, macAddress);
  return (
    <Item.Semantic
      isVisible={isOn}
      title={translate('HPWH.OPTION_SETTINGS.BOOST_OPTION_TITLE')}
      description={translate('HPWH.OPTION_SETTINGS.BOOST_ON')}
      leadingIcon={{ iconMonochromeName: AcBoost }}
      interactionType="navigation"
      onPress={() => NavigationService.navigate('HpwhOptionSettings')}
      testID="boost-on"
    />
  );
}
