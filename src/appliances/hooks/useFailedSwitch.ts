import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `tell` once when a press of a switch has failed. Returns the function to call on each press. */
export function useFailedSwitch<Failure>(
  isOn: boolean | undefined,
  failure: Failure | undefined,
  tell: (failure: Failure) => void,
) {
  /** The switch's state when it was pressed. If it has changed since, a failure belongs to another command. */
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
