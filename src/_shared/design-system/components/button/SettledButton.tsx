import type { ButtonRecord } from '../../model/ButtonRecord';
import { lastConfirmation } from '../taps/recent';
import { ActionButton } from './ActionButton';
import { useSettledPress } from './useSettledPress';

/** A button that confirms values. If it's pressed while a wheel is turning, it waits for the value it stops at. */
export function SettledButton(props: ButtonRecord) {
  const { onPress, isDisabled, isLoading } = props;
  const { press, isWaiting } = useSettledPress(() => {
    // The new value may be one that can't be confirmed.
    if (isDisabled || isLoading) return;
    lastConfirmation.note({});
    onPress();
  });
  return <ActionButton {...props} isLoading={isLoading || isWaiting} onPress={() => press()} />;
}
