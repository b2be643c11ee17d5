import { translate } from '@/app/core/translate';
import { isMW } from '@/appliances/model/ApplianceType';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { ask, textsAt } from '@/programs/start/ask';
import { isOvenDunel, isOvenFvZero } from '../model/ovenLines';
import { MICROWAVE_START_MESSAGE, START_MESSAGE } from '../model/vocabulary';

type Question = StartQuestion<SendCommandRequest>;

/** Only with a `mark` can the question be hidden. */
const confirmHeat =
  (textsOf: (program?: string) => { title: string; description: string }, mark?: string): Question =>
  async (request, asking) => {
    const answer = await ask(asking, {
      id: NotificationIds.COOK_ID.START_PROGRAM,
      ...textsOf(request.sendCommandPayload.attributes.prStr),
      buttons: { start: 'APPLIANCE_DASHBOARD.START', cancel: 'GLOBALS.GENERAL.CANCEL' },
      canBeHidden: mark ? { mark } : undefined,
    });
    return answer === 'start' || answer === 'hidden' ? request : CANCEL;
  };

const startOf = (message: string) => (program?: string) => ({
  title: translate('OVEN_DASHBOARD.START_TITLE', { program }),
  description: translate(message),
});

const confirmMicrowave = (mark?: string) => confirmHeat(() => textsAt('COOKING_START.MICROWAVE'), mark);

/** A warning that a microwave must not run empty or with metal inside. */
export const microwaveStartMessage: Question = (request, asking) =>
  isMW(request.sendCommandPayload.applianceType) ? confirmMicrowave(MICROWAVE_START_MESSAGE)(request, asking) : request;

/**
 * A quick start heats the oven, even if nobody is at home, so a warning comes first. Two series show it on a page of its
 * own.
 */
const quickStartMessage =
  (marks: { OV?: string; MW?: string } = {}): Question =>
  (request, asking) => {
    const oven = appliancesSlice.selectors.getActiveAppliance(asking.getState());
    if (isMW(oven?.applianceTypeName)) return confirmMicrowave(marks.MW)(request, asking);
    if (isOvenDunel(oven) || isOvenFvZero(oven)) return request;
    return confirmHeat(startOf('OVEN_DASHBOARD.START_MESSAGE'), marks.OV)(request, asking);
  };

export const cardStartMessage = quickStartMessage({ OV: START_MESSAGE, MW: MICROWAVE_START_MESSAGE });
/** A swipe may be an accident, so this question can't be hidden. */
export const swipeStartMessage = quickStartMessage();

export const toasterStartMessage = confirmHeat(startOf('TO.DASHBOARD.START_MESSAGE'));
