/*
 * Puts a warning before the start of a microwave, as one question in the sequence of a start.
 * Other appliances and a warning that was switched off pass straight through; otherwise the answer
 * decides between the request and CANCEL.
 */
import { translate } from '@/app/core/translate';
import { isMW } from '@/appliances/model/ApplianceType';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { textsAt } from '@/programs/start/ask';
import { MICROWAVE_START_MESSAGE } from '../../model/vocabulary';

const disableStartMessage = () => popupsSlice.actions.hidePopup(MICROWAVE_START_MESSAGE);

/** A warning that a microwave must not run empty or with metal inside. */
export const microwaveStartMessage: StartQuestion<SendCommandRequest> = async (request, asking) => {
  const isHidden = popupsSlice.selectors.getPopup(asking.getState(), MICROWAVE_START_MESSAGE);
  if (isHidden || !isMW(request.sendCommandPayload.applianceType)) return request;

  // The checkbox only notes its state here. The choice is stored after a start, so ticking it and
  // then cancelling brings the warning back next time.
  let isLastTime = false;
  const checkbox = {
    label: translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
    onPress: (isSelected: boolean) => void (isLastTime = isSelected),
  };
  const answer = await asking.popup<'start'>((say) => ({
    id: NotificationIds.COOK_ID.START_PROGRAM,
    notificationTypes: 'immersivePopupV2',
    props: {
      contents: [{ ...textsAt('COOKING_START.MICROWAVE'), checkbox }],
      primaryButton: { label: translate('OV.COMMON.START'), onPress: () => say('start'), testID: 'answer-start' },
      ghostButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress() {} },
      onCloseHandler() {},
    },
  }));
  // The cancel button and the close handler don't call say, so anything but 'start' counts as a
  // refusal.
  if (answer !== 'start') return CANCEL;
  if (isLastTime) asking.dispatch(disableStartMessage());
  return request;
};
