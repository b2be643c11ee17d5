/*
 * Draws one settings row either as a toggle, which is on for exactly "1", or as a link showing the
 * current value as text.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { settingText, type DraftRow } from './model/DraftRow';

interface SettingItemProps<Name extends string> {
  row: DraftRow<Name>;
  value: string;
  onPress: () => void;
}

/** A row of a settings page. */
export function SettingItem<Name extends string>({ row, value, onPress }: SettingItemProps<Name>) {
  const today = useToday();
  // A switch shows its description in the row. For the other kinds the text comes from
  // `settingText`, and where that gives undefined, from the row's placeholder or a general prompt.
  const isSwitch = row.kind === 'switch';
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
      onPress={onPress}
      testID={`setting-${row.name}`}
    />
  );
}
