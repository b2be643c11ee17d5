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
   * Shows a popup whose buttons call `answer`. Resolves when it's closed: with the first answer, or with "closed". If
   * the person has chosen not to see it again, it resolves with "hidden" immediately.
   */
  popup: <const Answer>(
    build: (answer: (given: Answer) => void) => NotificationRequest,
  ) => Promise<Answer | 'closed' | 'hidden'>;
}

/**
 * A message or question before a start. Resolves with the start, changed or not, or with `CANCEL`. If it doesn't apply,
 * it resolves immediately.
 */
export type StartQuestion<Start> = (
  start: Start,
  asking: Asking,
) => Start | typeof CANCEL | Promise<Start | typeof CANCEL>;

/**
 * Asks the questions one after the other. After a cancel, an error, or when the person has left the page, nothing
 * starts.
 */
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
