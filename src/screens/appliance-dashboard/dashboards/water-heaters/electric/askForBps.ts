/*
 * Puts one question before the start of a mode and turns the answer into what happens next: the
 * hygiene program, the start as it was, or a cancellation. The program's name is bound first,
 * which leaves a function that fits the list of questions.
 */
import { translate } from '@/app/core/translate';
import { CANCEL, type Asking } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { ask } from '@/programs/start/ask';
import { BPS_SUGGESTION } from '../model/modes';
import type { ModeStart } from '../sendMode';

/**
 * Suggests the heating against bacteria first. If the person has hidden this question, the selected mode is started.
 */
export const askForBps = (bpsProgram: string) => async (start: ModeStart, asking: Asking) => {
  const answer = await ask(asking, {
    id: NotificationIds.WATER_HEATER.BPS_SUGGESTION,
    title: translate('WH.MODE_SETTINGS.BPS_TITLE'),
    description: translate('WH.MODE_SETTINGS.BPS_DESCRIPTION'),
    buttons: { bps: 'WH.MODE_SETTINGS.BPS_SWITCH', keep: 'WH.MODE_SETTINGS.BPS_KEEP' },
    canBeHidden: { mark: BPS_SUGGESTION },
  });
  if (answer === 'closed') return CANCEL;
  // The replacement carries no `tempSel`, as the temperature was chosen for the other mode.
  return answer === 'bps' ? { programName: bpsProgram } : start;
};
