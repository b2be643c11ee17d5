import { useEffect, useEffectEvent, useState } from 'react';
import type { ButtonRecord } from '../../model/ButtonRecord';
import { turningWheels } from '../taps/turningWheels';
import { ActionButton } from './ActionButton';

/** Renders until a wheel's value has reached the page: some pickers pass it on only in an effect. */
const RENDERS = 2;

/** A button that confirms values. If it's pressed while a wheel is turning, it waits for the value it stops at. */
export function SettledButton(props: ButtonRecord) {
  const { onPress, isDisabled, isLoading } = props;
  /** How often the page has been rendered at rest since the press. */
  const [rendered, setRendered] = useState<number>();

  const proceed = useEffectEvent(() => {
    if (rendered === undefined) return;
    setRendered(rendered < RENDERS ? rendered + 1 : undefined);
    // The new value may be one that can't be confirmed.
    if (rendered === RENDERS && !isDisabled && !isLoading) onPress();
  });
  useEffect(() => turningWheels.whenAtRest(() => proceed()), [rendered]);

  return (
    <ActionButton
      {...props}
      isLoading={isLoading || rendered !== undefined}
      onPress={() => (turningWheels.areThere() ? setRendered(0) : onPress())}
    />
  );
}
