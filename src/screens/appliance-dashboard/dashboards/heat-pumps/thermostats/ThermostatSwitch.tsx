/*
 * A toggle bound directly to the room's on/off parameter, which holds '1' for on.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';

/** Switches the heating and cooling of a room on or off. */
export function ThermostatSwitch({ number }: { number: number }) {
  // Any value other than '1', including one not reported yet, shows as off, and pressing then
  // sends 1.
  const { value, state, choose } = useSetting(`onOffStatusTempCon${number}`);
  return (
    <Item.Semantic
      interactionType="toggle"
      title={translate('ATW.THERMOSTAT_DETAILS.ON')}
      isSelected={value === '1'}
      state={state}
      onPress={() => choose(value === '1' ? 0 : 1)}
      testID="thermostat-on"
    />
  );
}
