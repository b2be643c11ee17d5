/*
 * Draws one on/off row for a setting stored on the appliance. `useHeldSetting` supplies the value
 * and the way to change it, `useFlip` turns these into a press action, and the wrapper from
 * `useOutsideDemo` gets that action on each press. Only '1' counts as on.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import type { SwitchRow } from '../model/HeldRow';
import { toldOf } from './toldOf';
import { useFlip } from './useFlip';
import { useHeldSetting } from './useHeldSetting';

export function SwitchItem({ row }: { row: SwitchRow }) {
  const { value, state, choose, disabledReason } = useHeldSetting(row);
  const outsideDemo = useOutsideDemo(row.inDemo ?? 'works');
  const flip = useFlip({ value, choose, offQuestion: row.offQuestion });

  return (
    <Item.Semantic
      {...toldOf(row)}
      interactionType="toggle"
      isSelected={value === '1'}
      state={state}
      isEnabledByChildren={!disabledReason}
      disabledReason={disabledReason}
      onPress={() => outsideDemo(flip)}
      testID={`held-${row.name}`}
    />
  );
}
