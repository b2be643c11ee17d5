/*
 * Draws a switch for the oven's light, if the appliance's settings know one, and sends the
 * opposite of the current value when pressed.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';

export function LightRow() {
  const reach = useReach();
  const hasLight = useAppSelector((state) => !!getSettingsSetParameters(state)?.parameters?.lightStatus);
  // The value is read as text but chosen as a number. Anything other than '1', also a missing
  // value, counts as off, so the next press chooses 1.
  const { value, state, choose } = useSetting('lightStatus');
  // The row is left out only after the hooks have run, as their order must not change between
  // renders.
  if (!hasLight) return null;
  return (
    <List.Item>
      <Item.Semantic
        title={translate('APPLIANCE_DASHBOARD.SETTING.LIGHT')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.sun' }}
        interactionType="toggle"
        isSelected={value === '1'}
        state={state}
        isEnabledByChildren={canDrive(reach)}
        disabledReason={translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`)}
        onPress={() => choose(value === '1' ? 0 : 1)}
        testID="setting-lightStatus"
      />
    </List.Item>
  );
}
