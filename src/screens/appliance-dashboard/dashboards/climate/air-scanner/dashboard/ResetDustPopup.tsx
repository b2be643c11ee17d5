/*
 * Asks the person to confirm a dust reset, optionally together with a reminder. The flag
 * modalResetDust in the scanner's slice decides whether the question is mounted at all. Confirming
 * dispatches confirmDustReset with the appliance's address and the state of the checkbox, while
 * cancelling or closing just clears the flag.
 */
import { useLayoutEffect, useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { confirmDustReset } from '../confirmDustReset';
import { airScannerSlice } from '../state/airScannerSlice';

const { actions, selectors } = airScannerSlice;

function ResetQuestion() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  // With a reminder already set, the checkbox is left out. isTicked then stays false, so
  // confirmDustReset receives false although the reminder is on.
  const remindsAlready = useAppSelector(selectors.getReminderModalResetDust);
  const [isTicked, setIsTicked] = useState(false);
  const close = () => dispatch(actions.setModalResetDust(false));
  // A layout effect also ends when another scanner's dashboard opens: the answer would be about that one.
  useLayoutEffect(() => () => void dispatch(actions.setModalResetDust(false)), [dispatch]);
  return (
    <Popup.Standard
      isVisible
      contents={[
        {
          title: translate('AS.RESET_DUST.TITLE'),
          description: translate('AS.RESET_DUST.DESCRIPTION'),
          checkbox: remindsAlready ? undefined : { label: translate('AS.RESET_DUST.REMIND_ME'), onPress: setIsTicked },
        },
      ]}
      primaryButton={{
        label: translate('AS.RESET_DUST.RESET'),
        // Unlike the cancel button, this handler doesn't clear the flag itself.
        onPress: () => dispatch(confirmDustReset(macAddress, isTicked)),
        testID: 'reset-dust',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: close }}
      onCloseHandler={close}
    />
  );
}

/** Unmounted while it's closed, so that its checkbox is reset. */
export const ResetDustPopup = () => useAppSelector(selectors.getModalResetDust) && <ResetQuestion />;
