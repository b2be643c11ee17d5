import type { PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { sendChange } from '../sendChange';
import { useOperation } from '../shopping/useOperation';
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
  const tell = useEffectEvent(() => {
    onTold?.();
    toastMessage(id, { message: translate(text), buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT_2') });
    setTimeout(() => dispatch(show(false)), FLAG_STAYS_MS);
  });
  useEffect(() => {
    if (isOn) tell();
  }, [isOn]);
}

/** Sends changes of positions, and shows a toast with the result. */
export function usePositionChanges(onNameSaved: () => void) {
  const dispatch = useAppDispatch();
  const { run, isSaving: isBusy } = useOperation();
  useOutcome('created', onNameSaved);
  useOutcome('edited', onNameSaved);
  useOutcome('deleted');

  const send = (outcome: Outcome, change: PayloadAction<object>) => {
    // Reset the flag first, as it may still be true from the previous change.
    dispatch(outcomes[outcome].show(false));
    void run(sendChange(change));
  };
  return {
    isBusy,
    create: (customName: string) => send('created', actions.createSmartInventoryPosition({ customName })),
    rename: (customName: string, id: string | number) =>
      send('edited', actions.updateSmartInventoryPosition({ customName, id })),
    remove: (id: string | number) => send('deleted', actions.deleteSmartInventoryPosition({ id })),
  };
}
