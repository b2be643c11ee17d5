/*
 * Shows dialogs about chosen options on the way to a start. The start itself is never changed:
 * it's passed on as it came, or cancelled by the tumbling question. The notes made by `noteOn`
 * depend on one parameter and can't stop anything.
 */
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import { isOn } from '@/programs/engine/model/values';
import { getTumblingHours } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/durationTexts';
import { ask, textsAt } from '../ask';
import type { ProgramStart } from '../model/ProgramStart';
import { subjectOf } from '../subjectOf';

const { WASH_ID } = NotificationIds;

/** Explains a chosen option. Closing the dialog doesn't cancel the start. */
const noteOn =
  (option: string, id: NotificationId, texts: string): StartQuestion<ProgramStart> =>
  async (start, asking) => {
    // The answer isn't used, but it's awaited, so that the next question doesn't open over this
    // note.
    if (isOn(start.selected.command.parameters[option]))
      await ask(asking, { id, ...textsAt(texts), buttons: { goOn: 'GLOBALS.GENERAL.CONTINUE' }, canBeHidden: true });
    return start;
  };

export const showTambloVireModal = noteOn('freshAirStatus', WASH_ID.START_TAMBLO_VIRE, 'START.TAMBLO_VIRE');
export const showSmartAiStartModal = noteOn('ironRemindStatus', WASH_ID.START_SMART_AI, 'START.SMART_AI');

export const showTumblingModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const { permanentPressStatus, antiCreaseTime } = start.selected.command.parameters;
  // One of the two parameters is enough, and both together still give a single dialog.
  if (![permanentPressStatus, antiCreaseTime].some(isOn)) return start;
  const answer = await ask(asking, {
    id: WASH_ID.START_TUMBLING,
    ...textsAt('START.TUMBLING', { count: Number(getTumblingHours(subjectOf(start, asking).type)) }),
    buttons: { goOn: 'GLOBALS.GENERAL.CONTINUE', cancel: 'GLOBALS.GENERAL.CANCEL' },
    canBeHidden: true,
  });
  // Unlike in `noteOn`, closing this dialog cancels the start. A hidden one lets it go on.
  return answer === 'goOn' || answer === 'hidden' ? start : CANCEL;
};
