/*
 * Starts and cancels the hood's switch-off delay from a single button. A press cancels a running
 * delay at once, or opens the drawer in which the minutes are picked; confirming there sends the
 * status together with those minutes. The picked minutes are kept here, so the button can show
 * them until the change is settled.
 */
import { use, useState } from 'react';
import { lazyOverlay } from '@/_shared/design-system/components/overlay/lazyOverlay';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { rangeOf } from '@/appliances/model/offers';
import { useHoodControl } from '../dashboard/useHoodControl';
import type { Lock } from '../dashboard/useHoodLocks';
import { useSpeed } from '../dashboard/useSpeed';
import { getDelayTimeIncrementValue, getMaxDelayTime, getMinDelayTime } from '../state/hoodSelectors';
import { HoodTimerButton } from './HoodTimerButton';

const HoodTimerSpinner = lazyOverlay(
  'HoodTimerSpinner',
  async () => (await import('./HoodTimerSpinner')).HoodTimerSpinner,
);

/** Keeps the hood running for some minutes, and then switches it off. */
export function HoodDelay({ disabled, onDisablePress }: Lock) {
  const tellReason = use(TellReasonContext);
  const delay = useHoodControl('delayTimeStatus');
  const minutes = useHoodControl('delayTime');
  // An unknown speed becomes NaN, which isn't above 0, so it counts as not extracting.
  const extracts = Number(useSpeed()) > 0;
  const minDelayTime = Number(useAppSelector(getMinDelayTime));
  const maxDelayTime = Number(useAppSelector(getMaxDelayTime));
  const delayTimeIncrementValue = Number(useAppSelector(getDelayTimeIncrementValue));
  // Unevenly spaced, they can't be told by bounds and a step.
  const { values } = rangeOf({ min: 0, max: 0 }, minutes.definition);
  const [isVisible, setIsVisible] = useState(false);
  // `||` also skips 0 and NaN, so a missing or zero default gives the minimum. This is read on the
  // first render only.
  const [timerValue, setTimerValue] = useState(Number(minutes.definition?.defaultValue) || minDelayTime);

  const tellIsOff = () => tellReason(translate('HO.DASHBOARD.TIMER_NEEDS_EXTRACTION'));

  // The order matters: a lock comes before everything else, and a running delay can be cancelled
  // even if the hood no longer extracts.
  function press() {
    if (disabled) onDisablePress?.();
    else if (delay.isOn) delay.choose('0');
    else if (extracts) setIsVisible(true);
    else tellIsOff();
  }
  function confirm() {
    // The hood may have been switched off while the drawer was open.
    if (extracts) delay.choose('1', { delayTime: String(timerValue) });
    else tellIsOff();
  }
  // While a change is waiting, the reported minutes may still be the old ones, so the picked ones
  // are shown.
  const left = delay.state === 'waiting' ? timerValue : numberOf(minutes.value);

  return (
    <>
      <HoodTimerButton
        isRunning={delay.isOn}
        minutesLeft={delay.isOn ? left : undefined}
        state={delay.state}
        disabled={disabled || !(delay.isOn || extracts)}
        onPress={press}
      />
      <HoodTimerSpinner
        {...{ isVisible, setIsVisible, timerValue, setTimerValue, minDelayTime, maxDelayTime, delayTimeIncrementValue }}
        values={values}
        onConfirmPress={confirm}
      />
    </>
  );
}
