/*
 * Asks for confirmation when the target is a dishwasher whose unit reports the keep-fresh mode,
 * and passes other starts through unasked. The start comes back unchanged, or CANCEL ends it.
 */
import { isDW } from '@/appliances/model/ApplianceType';
import { unitValue } from '@/appliances/model/laundryStatus';
import { MachineMode } from '@/appliances/model/machineModes';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { ask, textsAt } from '../ask';
import type { ProgramStart } from '../model/ProgramStart';
import { subjectOf } from '../subjectOf';

/** Warns that a new program ends the "keep fresh" phase that a dishwasher is in. */
export const showDWOverwriteModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const { type, appliance } = subjectOf(start, asking);
  const isKeepFreshModeOn = isDW(type) && unitValue(appliance, 'machMode') === MachineMode.KEEP_FRESH_MODE;
  if (!isKeepFreshModeOn) return start;

  const answer = await ask(asking, {
    id: NotificationIds.WASH_ID.DW_OVERWRITE_PROGRAM_MODAL,
    ...textsAt('DW.POPUP_OVEWRITE_CYCLE'),
    buttons: { goOn: 'GLOBALS.GENERAL.YES_CONFIRM', cancel: 'GLOBALS.GENERAL.CANCEL' },
  });
  // Dismissing the question counts as cancelling, because nothing but an explicit goOn lets the
  // start through.
  return answer === 'goOn' ? start : CANCEL;
};
