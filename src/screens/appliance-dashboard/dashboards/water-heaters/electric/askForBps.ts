import { translate } from '@/app/core/translate';
import { CANCEL, type Asking } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { ask } from '@/programs/start/ask';
import type { ModeStart } from '../sendMode';

/** Proposes to heat the tank against bacteria first. Who has hidden the question goes on with their mode. */
export const askForBps = (bpsProgram: string) => async (start: ModeStart, asking: Asking) => {
  const answer = await ask(asking, {
    id: NotificationIds.WATER_HEATER.BPS_SUGGESTION,
    title: translate('WH.MODE_SETTINGS.BPS_TITLE'),
    description: translate('WH.MODE_SETTINGS.BPS_DESCRIPTION'),
    buttons: { bps: 'WH.MODE_SETTINGS.BPS_SWITCH', keep: 'WH.MODE_SETTINGS.BPS_KEEP' },
    canBeHidden: { mark: 'BpsSuggestionPopup' },
  });
  if (answer === 'closed') return CANCEL;
  return answer === 'bps' ? { programName: bpsProgram } : start;
};
