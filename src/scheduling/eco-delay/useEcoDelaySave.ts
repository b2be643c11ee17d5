/*
 * Sends an eco delay configuration through `useChange` and joins the outcome with the success flag
 * of the laundry state. An answer that isn't accepted ends in `tellFailure`.
 */
import { failureText } from '@/_shared/blocks/change/failureText';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { ChangeAnswer } from '@/app/frame/sendChange';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import type { EcoDelayStart } from '@/services/model/records/ecoDelay';

const { actions, selectors } = washingSlice;

/** Saves a configuration. A failure shows a toast; `isSaved` stays true until the confirmation is closed. */
export function useEcoDelaySave() {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const { submit, isSaved, ...saving } = useChange();
  const isConfirming = useAppSelector(selectors.getEcoDelayStartSuccess);

  function tellFailure(outcome: ChangeAnswer) {
    const text = failureText(outcome, 'DW.ECODELAYSTART.NOT_SAVED');
    toastMessageV2(NotificationIds.WASH_ID.ECO_DELAY_START_ERROR, { text, isVisible: true });
    // The toast is shown from here, so the error flag in the state is cleared.
    dispatch(actions.showToastErrorEcoDelayStart(false));
  }
  return {
    ...saving,
    isSaved: isSaved && isConfirming,
    // `isSaved` also depends on this flag, so clearing it ends the confirmation even while
    // `useChange` still reports the change as saved.
    closeModal: () => dispatch(actions.showModalSuccessEcoDelayStart(false)),
    save(configuration: EcoDelayStart) {
      // An accepted answer stops at `||`; any other is passed on, because the text of the toast is
      // chosen from it.
      submit(actions.setEcoDelayStart(configuration), undefined, (isAccepted) => isAccepted || tellFailure(isAccepted));
    },
  };
}
