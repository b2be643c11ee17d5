import type { NoticeRow } from '@/notifications/manager/noticePopup';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;

/**
 * The command is taken from the store, not from the notification, as a notification from outside could contain any
 * command.
 */
export const arrivalNotice: NoticeRow = {
  picture: 'notice-cold',
  title: 'REF.PROACTIVE.ARRIVAL_TITLE',
  message: 'REF.PROACTIVE.ARRIVAL_QUESTION',
  confirmLabel: 'REF.PROACTIVE.COOL_NOW',
  cancelLabel: 'NOTICES.NO_THANKS',
  onConfirm({ state, dispatch }) {
    const arrival = selectors.proactiveTemperaturePopup(state);
    if (arrival) dispatch(actions.setTemperatureRefrigerator(arrival));
  },
  onEnd: ({ dispatch }) => void dispatch(actions.storeProactiveTemperaturePopup(null)),
};
