import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import type { SwitchRow } from '../model/SettingRow';
import { toldOf } from './toldOf';
import { useHeldSetting } from './useHeldSetting';
import { useOutsideDemo } from './useOutsideDemo';

export function SwitchItem({ row }: { row: SwitchRow }) {
  const { value, state, choose, disabledReason } = useHeldSetting(row);
  const { immersivePopupV2 } = useNotification();
  const outsideDemo = useOutsideDemo(row.inDemo);
  const { offQuestion } = row;
  const isOn = value === '1';

  function flip() {
    if (!isOn || !offQuestion) return choose(isOn ? '0' : '1');
    immersivePopupV2('', {
      contents: [toldOf(offQuestion)],
      primaryButton: { label: translate(offQuestion.confirm), onPress: () => choose('0') },
      secondaryButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => {} },
    });
  }

  return (
    <Item.Semantic
      {...toldOf(row)}
      interactionType="toggle"
      isSelected={isOn}
      state={state}
      isEnabledByChildren={!disabledReason}
      disabledReason={disabledReason}
      onPress={() => outsideDemo(flip)}
      testID={`held-${row.name}`}
    />
  );
}
