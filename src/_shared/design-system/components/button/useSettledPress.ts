import { useEffect, useEffectEvent, useState } from 'react';
import { turningWheels } from '../taps/turningWheels';

/** Renders until a wheel's value has reached the page: some pickers pass it on only in an effect. */
const RENDERS = 2;

/**
 * For a control that confirms a wheel's value, or takes the wheel away. If it's pressed while a wheel is turning, its
 * press waits until the page has the value at which the wheel stops. Of several presses the last one counts.
 */
export function useSettledPress<Pressed = void>(onPress: (pressed: Pressed) => void) {
  const [waiting, setWaiting] = useState<{ pressed: Pressed; rendered: number }>();

  const proceed = useEffectEvent(() => {
    if (!waiting) return;
    const isSettled = waiting.rendered === RENDERS;
    setWaiting(isSettled ? undefined : { ...waiting, rendered: waiting.rendered + 1 });
    if (isSettled) onPress(waiting.pressed);
  });
  useEffect(() => turningWheels.whenAtRest(() => proceed()), [waiting]);

  return {
    press(pressed: Pressed) {
      if (waiting || turningWheels.areThere()) setWaiting({ pressed, rendered: 0 });
      else onPress(pressed);
    },
    isWaiting: !!waiting,
  };
}
