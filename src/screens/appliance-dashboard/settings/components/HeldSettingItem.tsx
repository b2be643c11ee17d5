/*
 * Renders a settings row with the component for its kind. The switch has no default, so a new kind
 * needs a case here or its row shows nothing.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import type { HeldRow } from '../model/HeldRow';
import { ChoiceItem } from './ChoiceItem';
import { LinkItem } from './LinkItem';
import { SwitchItem } from './SwitchItem';
import { toldOf } from './toldOf';

export function HeldSettingItem({ row }: { row: HeldRow }) {
  switch (row.kind) {
    case 'link':
      return <LinkItem row={row} />;
    case 'switch':
      return <SwitchItem row={row} />;
    case 'choice':
      return <ChoiceItem row={row} />;
    // The row brings its own state and handler, so no held setting is involved.
    case 'appSwitch':
      return (
        <Item.Semantic
          {...toldOf(row)}
          interactionType="toggle"
          isSelected={row.isOn}
          onPress={() => row.onChange(!row.isOn)}
        />
      );
  }
}
