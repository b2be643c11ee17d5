import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { settingText, type DraftRow, type SettingValues } from './model/DraftRow';

interface SettingItemProps<Name extends string> {
  row: DraftRow<Name>;
  values: SettingValues<Name>;
  onPress: () => void;
}

/** A row of a settings page. */
export function SettingItem<Name extends string>({ row, values, onPress }: SettingItemProps<Name>) {
  const today = useToday();
  const value = values[row.name];
  const isSwitch = row.kind === 'switch';
  const reason = row.disabledReason?.(values);
  return (
    <Item.Semantic
      title={translate(row.title, row.titleValues)}
      description={isSwitch && row.description ? translate(row.description) : undefined}
      interactionType={isSwitch ? 'toggle' : 'navigation'}
      isSelected={value === '1'}
      feedback={
        isSwitch
          ? undefined
          : { label: settingText(row, value, today) ?? translate(row.placeholder ?? 'BLOCKS.SETTINGS.CHOOSE') }
      }
      isEnabledByChildren={!reason}
      disabledReason={reason && translate(reason)}
      onPress={onPress}
      testID={`setting-${row.name}`}
    />
  );
}
