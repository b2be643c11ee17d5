/*
 * Explains sleep mode in a popup that leads on to starting it or to the scheduling screen. The
 * popup is always visible while mounted, so the parent shows and removes it, and each new mount
 * begins with the box unticked.
 */
import { useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';

interface SleepModeModalProps {
  /** `isUnderstood`: don't show it again. */
  onStart: (isUnderstood: boolean) => void;
  onClose: () => void;
}

/** Explains sleep mode, and offers to start it now or to schedule it. */
export function SleepModeModal({ onStart, onClose }: SleepModeModalProps) {
  // Only the start button passes this on; scheduling or closing drops the tick.
  const [isUnderstood, setIsUnderstood] = useState(false);
  // Builds a button handler that closes the popup before it acts, so the popup isn't left open
  // over the screen that is navigated to.
  const closing = (act: () => void) => () => {
    onClose();
    act();
  };
  return (
    <Popup.Standard
      isVisible
      illustrationName="NIGHT_WEATHER"
      contents={[
        {
          title: translate('AP.SLEEP_MODE_SCHEDULE.SLEEP_MODE'),
          description: translate('AP.SLEEP_MODAL.DESCRIPTION'),
          checkbox: { label: translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'), onPress: setIsUnderstood },
        },
      ]}
      primaryButton={{ label: translate('AP.SLEEP_MODAL.START'), onPress: closing(() => onStart(isUnderstood)) }}
      secondaryButton={{
        label: translate('AP.DASHBOARD.PLAN_SLEEP'),
        onPress: closing(() => NavigationService.navigate(Screen.ScheduleProgram)),
      }}
      onCloseHandler={onClose}
    />
  );
}
