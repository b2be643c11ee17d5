/*
 * Asks for a confirmation in a popup and hands the answer to the caller through two callbacks. The
 * popup is always visible while mounted, so the caller has to unmount it after either answer. The
 * checkbox is kept in local state and reaches the store only through the confirm button.
 */
import { useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { HIDE_PROBE_REMINDER } from '../model/promptKeys';

const disableRemindProbeTemperatureSelected = () => popupsSlice.actions.hidePopup(HIDE_PROBE_REMINDER);

/** A reminder that the program ends by the probe's temperature, not by time. */
export function ContinueWithProbePopup({ onConfirm, onCancel }: { onConfirm: () => void; onCancel: () => void }) {
  const dispatch = useAppDispatch();
  const [isSelected, setIsSelected] = useState(false);

  function confirm() {
    // Ticking the box and then cancelling or closing stores nothing. The dispatch comes before
    // `onConfirm`, because ProbeActivationScreen passes a handler that leaves the page.
    if (isSelected) dispatch(disableRemindProbeTemperatureSelected());
    onConfirm();
  }

  return (
    <Popup.Standard
      isVisible
      contents={[
        {
          title: translate('OV.COMMON.PROBE_CONTINUE_DESCRIPTION'),
          description: translate('OV.COMMON.PROBE_CONTINUE_DESCRIPTION_SUBTITLE'),
          checkbox: {
            label: translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
            isSelected,
            onPress: setIsSelected,
          },
        },
      ]}
      primaryButton={{ label: translate('GLOBALS.GENERAL.YES_CONFIRM'), onPress: confirm }}
      secondaryButton={{ label: translate('GLOBALS.GENERAL.NO_I_DONT_EXTENDED'), onPress: onCancel }}
      onCloseHandler={onCancel}
    />
  );
}
