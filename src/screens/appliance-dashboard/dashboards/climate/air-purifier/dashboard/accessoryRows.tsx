/*
 * Builds the two dashboard rows that show the state of the diffuser and the humidifier and open
 * their drawers. Each row reads its setting, turns the value into a label and passes on the state
 * of the change. The caller supplies the press handler and the reason for being disabled.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { NO_VALUE, withUnit } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { PurifierAroma, PurifierHumidity } from '@/generated/icons/airPurifier';
import { diffuserLevelOf } from '../model/diffuserLevels';
import { humidityLevelOf, percentOf } from '../model/humidityLevels';

interface RowProps {
  disabledReason: string | undefined;
  onPress: () => void;
}

export function DiffuserRow(row: RowProps) {
  const { value, state } = useSetting('aromaStatus');
  return (
    <Item.Semantic
      {...row}
      title={translate('AP.TITLES.AROMA_DIFFUSER')}
      leadingIcon={{ iconMonochromeName: PurifierAroma }}
      feedback={{
        label: value === undefined ? NO_VALUE : translate(diffuserLevelOf(value)?.title ?? 'GLOBALS.GENERAL.OFF'),
      }}
      state={state}
      interactionType="navigation"
      isEnabledByChildren={!row.disabledReason}
      testID="diffuser"
    />
  );
}

export function HumidifierRow(row: RowProps) {
  const { value, state } = useSetting('humidificationStatus');
  const level = humidityLevelOf(value);
  // A hook can't be skipped, so a parameter has to be named even when there is no level. The low
  // one then only fills the place: the label says off and its state is ignored.
  const aim = useSetting(level?.parameter ?? 'humiditySelLow');
  const measured = useParameter('humidityIndoor');
  const levelText = level
    ? `${translate(level.title)}, ${withUnit(percentOf(level, aim.value), '%')}`
    : translate('GLOBALS.GENERAL.OFF');
  // An unknown value gives the no-value label, whereas a known value without a level gives off.
  // The state of the level itself comes before that of its target humidity.
  return (
    <Item.Semantic
      {...row}
      title={translate('AP.TITLES.HUMIDIFIER')}
      description={
        row.disabledReason
          ? undefined
          : translate('AP.DASHBOARD.HUMIDITY_IN_ROOM', { humidity: withUnit(measured, '%') })
      }
      leadingIcon={{ iconMonochromeName: PurifierHumidity }}
      feedback={{ label: value === undefined ? NO_VALUE : levelText }}
      state={state ?? (level && aim.state)}
      interactionType="navigation"
      isEnabledByChildren={!row.disabledReason}
      testID="humidifier"
    />
  );
}
