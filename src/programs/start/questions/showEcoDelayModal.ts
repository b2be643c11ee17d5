/*
 * Offers to wait instead of starting at once, provided that eco delay start is active for the
 * appliance, the start has a postpone function and the program can wait.
 */
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { ask, textsAt } from '../ask';
import type { ProgramStart } from '../model/ProgramStart';
import { subjectOf } from '../subjectOf';

/** Who has set up eco delay start is reminded of the cheap hours before a program starts at once. */
export const showEcoDelayModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const { state, canWait, minutes } = subjectOf(start, asking);
  const isActive = washingSlice.selectors.getEcoDelayStartOf(state, asking.macAddress)?.isActive;
  if (!isActive || !start.postpone || !canWait) return start;

  const answer = await ask(asking, {
    id: NotificationIds.WASH_ID.START_ECO_DELAY,
    ...textsAt('START.ECO_DELAY'),
    illustrationName: 'SMART_GRID_HOME',
    buttons: { postpone: 'START.ECO_DELAY.WAIT', goOn: 'WASHING_CMD&CTRL.COMMANDS.START_NOW' },
    canBeHidden: true,
  });
  // Postponing hands the selection to start.postpone and then ends this start with CANCEL, so the
  // program isn't also started now.
  if (answer === 'postpone') start.postpone(false, start.selected, minutes);
  // A question that was hidden earlier answers 'hidden', which has to count as going on.
  return answer === 'goOn' || answer === 'hidden' ? start : CANCEL;
};
