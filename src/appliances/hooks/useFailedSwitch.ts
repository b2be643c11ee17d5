import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `tell` once when a press of a switch ends in a failure. Gives what the switch has to call when it's pressed. */
export function useFailedSwitch<Failure>(
  isOn: boolean | undefined,
  failure: Failure | undefined,
  tell: (failure: Failure) => void,
) {
  /** What it showed when it was pressed. Once that has changed, a failure is another command's. */
  const pressedWhileOn = useRef<boolean>(undefined);

  const tellOwn = useEffectEvent((told: Failure) => {
    if (isOn === undefined || pressedWhileOn.current !== isOn) return;
    pressedWhileOn.current = undefined;
    tell(told);
  });
  useEffect(() => {
    if (failure) tellOwn(failure);
  }, [failure]);

  return () => {
    pressedWhileOn.current = isOn;
  };
}
