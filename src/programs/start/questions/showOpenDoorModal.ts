/*
 * Offers to add the openDoor option to a start that can have it and hasn't got it. It opens a
 * draft of the selection to check that no chosen option blocks the door, then asks. Accepting
 * returns a changed copy of the start; declining returns the start as it was.
 */
import { translate } from '@/app/core/translate';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { blockedOptions } from '@/programs/engine/model/draft/changeDraft';
import { openDraft } from '@/programs/engine/model/draft/openDraft';
import { isOn, ON } from '@/programs/engine/model/values';
import { ask } from '../ask';
import { withValues, type ProgramStart } from '../model/ProgramStart';
import { assetAddress } from '../assetAddress';
import { subjectOf } from '../subjectOf';

export const OPEN_DOOR_POPUP = 'CloseActivateOpenDoor';
const BUTTONS = 'WASHING_CMD.PROGRAM_CYCLE_DETAIL.ACTIVATE_OPEN_DOOR_POPUP';

/** A dishwasher offers to open its door at the end, where that goes with the options already chosen. */
export const showOpenDoorModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const { state, machine, offers, values } = subjectOf(start, asking);
  const draft = offers('openDoor') && !isOn(values.openDoor) && openDraft(machine, start.selected);
  // No draft means that the option isn't offered, is on already, or that the selection gave no
  // draft.
  if (!draft || blockedOptions(machine, draft).includes('openDoor')) return start;

  const answer = await ask(asking, {
    id: NotificationIds.WASH_ID.DW_ACTIVATE_OPEN_DOOR,
    title: translate('WASHING_CMD.PROGRAM_CYCLE_DETAIL.ACTIVATE_OPEN_DOOR_POPUP_TITLE'),
    description: translate('WASHING_CMD&CTRL.NOTIFICATIONS_LIST.END_CYCLE_CLASSIC_DW_ASK_OPEN_DOOR_SUBTITLE'),
    mediaUrl: assetAddress(state, 'DW.COMMAND_AND_CONTROL.OPEN_DOOR_END_CYCLE_ALERT'),
    buttons: { open: `${BUTTONS}.PRIMARY_BUTTON_TEXT`, goOn: `${BUTTONS}.SECONDARY_BUTTON_TEXT` },
    canBeHidden: { mark: OPEN_DOOR_POPUP },
  });
  if (answer === 'closed') return CANCEL;
  // The minutes of the old selection are dropped along with the change. Declining and a question
  // hidden earlier both go on without the door.
  return answer === 'open' ? { ...withValues(start, { openDoor: ON }), minutes: undefined } : start;
};
