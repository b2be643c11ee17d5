import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { sendChange } from '@/app/frame/sendChange';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { smartInventorySlice } from '../state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;
const { POSITION_CREATED, POSITION_EDITED, POSITION_DELETED } = NotificationIds.SMART_INVENTORY_ID;
const FLAG_STAYS_MS = 500;

const outcomes = {
  created: {
    id: POSITION_CREATED,
    text: 'HUBS.WIDGET.SMART_INVENTORY_POSITION.TOAST.CREATED',
    isOn: selectors.getSmartInventoryAddNewPositionAlert,
    show: actions.showSmartInventoryPositionSavedAlert,
  },
  edited: {
    id: POSITION_EDITED,
    text: 'HUBS.WIDGET.SMART_INVENTORY_POSITION.TOAST.EDITED',
    isOn: selectors.getSmartInventoryEditPositionAlert,
    show: actions.showSmartInventoryPositionEditedAlert,
  },
  deleted: {
    id: POSITION_DELETED,
    text: 'HUBS.WIDGET.SMART_INVENTORY_POSITION.TOAST.DELETED',
    isOn: selectors.getSmartInventoryDeletePositionAlert,
    show: actions.showSmartInventoryPositionDeletedAlert,
  },
};
type Outcome = keyof typeof outcomes;

/** Shows a toast when the flag becomes true. Resets the flag after a delay, even if the screen has been closed. */
function useOutcome(outcome: Outcome, onTold?: () => void) {
  const dispatch = useAppDispatch();
  const { toastMessage } = useNotification();
  const { id, text, isOn: select, show } = outcomes[outcome];
  const isOn = useAppSelector(select);
  useWhen(isOn, () => {
    onTold?.();
    toastMessage(id, { message: translate(text), buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT_2') });
    setTimeout(() => dispatch(show(false)), FLAG_STAYS_MS);
  });
}

/** Sends changes of positions, and shows a toast with the result. */
export function usePositionChanges(onNameSaved: () => void) {
  const dispatch = useAppDispatch();
  /** A position can be deleted while another one is still being renamed. */
  const [underWay, setUnderWay] = useState(0);
  useOutcome('created', onNameSaved);
  useOutcome('edited', onNameSaved);
  useOutcome('deleted');

  function send(outcome: Outcome, change: Action) {
    // Reset the flag first, as it may still be true from the previous change.
    dispatch(outcomes[outcome].show(false));
    setUnderWay((count) => count + 1);
    void dispatch(sendChange(change)).then(() => setUnderWay((count) => count - 1));
  }
  return {
    isBusy: underWay > 0,
    create: (customName: string) => send('created', actions.createSmartInventoryPosition({ customName })),
    rename: (customName: string, id: string | number) =>
      send('edited', actions.updateSmartInventoryPosition({ customName, id })),
    remove: (id: string | number) => send('deleted', actions.deleteSmartInventoryPosition({ id })),
  };
}
