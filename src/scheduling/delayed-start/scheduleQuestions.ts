/*
 * Lists what must be settled before a delayed start is sent. A start passes from question to
 * question, each handing it on, perhaps changed, or cancelling it. The check of the time comes
 * after the popups because answering them can take longer than the wait itself.
 */
import { translate } from '@/app/core/translate';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import type { ProgramStart } from '@/programs/start/model/ProgramStart';
import { showBadWeatherModal, showStartReminder } from '@/programs/start/questions/confirmation';
import { despitePlan } from '@/programs/start/questions/despitePlan';
import { ifStillFree } from '@/programs/start/questions/ifStillFree';
import { showMissingSaltModal } from '@/programs/start/questions/showMissingSaltModal';
import type { ScheduleChoice } from './buildScheduleStartCommand';
import type { Run } from './model/timing';

export interface Wish extends Omit<ScheduleChoice, 'delayTime'> {
  /** The run that the app has shown. */
  run: Run;
}

export type DelayedStart = ProgramStart & { wish: Wish };

/** Once the time has passed, the next possible start could be at any hour, so the person chooses again. */
const ifStillAhead: StartQuestion<DelayedStart> = (start, { tellReason }) => {
  // A start at this very moment is also too late.
  if (start.wish.run.start > Date.now()) return start;
  tellReason(translate('SCHEDULES.TOO_SOON'));
  return CANCEL;
};

export const scheduleQuestions: readonly StartQuestion<DelayedStart>[] = [
  ...[despitePlan, showMissingSaltModal, showBadWeatherModal, showStartReminder].map(
    (question): StartQuestion<DelayedStart> =>
      async (start, asking) => {
        const answer = await question(start, asking);
        // The shared questions know nothing of `wish`; spreading the answer over the start keeps
        // it for ifStillAhead.
        return answer === CANCEL ? CANCEL : { ...start, ...answer };
      },
  ),
  ifStillAhead,
  ifStillFree,
];
