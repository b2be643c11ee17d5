import { translate } from '@/app/core/translate';
import { isMW } from '@/appliances/model/ApplianceType';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { ask } from '@/programs/start/ask';
import { isOvenDunel, isOvenFvZero } from '../model/ovenLines';
import { START_MESSAGE } from '../model/vocabulary';
import { microwaveStartMessage } from '../programs/start/microwaveStartMessage';

type Question = StartQuestion<SendCommandRequest>;

const confirmHeat =
  (message: string, mark?: string): Question =>
  async (request, asking) => {
    const answer = await ask(asking, {
      id: NotificationIds.COOK_ID.START_PROGRAM,
      title: translate('OVEN_DASHBOARD.START_TITLE', { program: request.sendCommandPayload.attributes.prStr }),
      description: translate(message),
      buttons: { start: 'APPLIANCE_DASHBOARD.START', cancel: 'GLOBALS.GENERAL.CANCEL' },
      canBeHidden: mark ? { mark } : undefined,
    });
    return answer === 'start' || answer === 'hidden' ? request : CANCEL;
  };

/**
 * A quick start from a card heats the oven, even if nobody is at home, so a warning comes first. Two series show it on
 * a page of its own.
 */
export const cardStartMessage: Question = (request, asking) => {
  const oven = appliancesSlice.selectors.getActiveAppliance(asking.getState());
  if (isMW(oven?.applianceTypeName)) return microwaveStartMessage(request, asking);
  if (isOvenDunel(oven) || isOvenFvZero(oven)) return request;
  return confirmHeat('OVEN_DASHBOARD.START_MESSAGE', START_MESSAGE)(request, asking);
};

export const toasterStartMessage = confirmHeat('TO.DASHBOARD.START_MESSAGE');
