import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { NotificationRequest } from '@/notifications/model/notices';

/** The answer that ends a start. */
export const CANCEL = Symbol('cancel');

export interface Asking {
  macAddress: string;
  getState: () => AppState;
  dispatch: AppDispatch;
  /**
   * Shows a popup, whose buttons call `answer`, and tells when it's gone: the first answer, else "closed", however it
   * went. One that the person has hidden for good is "hidden" at once.
   */
  popup: <const Answer>(
    build: (answer: (given: Answer) => void) => NotificationRequest,
  ) => Promise<Answer | 'closed' | 'hidden'>;
}

/**
 * Something to tell or to ask before a start. It gives back the start, changed or not, or `CANCEL`; where it doesn't
 * apply it gives it back at once.
 */
export type StartQuestion<Start> = (
  start: Start,
  asking: Asking,
) => Start | typeof CANCEL | Promise<Start | typeof CANCEL>;

/** Puts the questions one after another. Nothing starts after a cancel, a failure, or when the person has left. */
export async function askInTurn<Start>(
  questions: readonly StartQuestion<Start>[],
  wanted: Start,
  asking: Asking,
  left: AbortSignal,
): Promise<Start | typeof CANCEL> {
  let start = wanted;
  try {
    for (const question of questions) {
      const answer = await question(start, asking);
      if (answer === CANCEL || left.aborted) {
        logger.log('[useStartProgram] Cancel modal display and programme launch');
        return CANCEL;
      }
      start = answer;
    }
    return start;
  } catch (error) {
    logger.warn('[start] a question failed', error);
    return CANCEL;
  }
}
