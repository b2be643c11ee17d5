import type { AppState } from '@/app/core/AppState';
import { HOUR_MS } from '@/app/core/durations';
import { logger } from '@/app/core/logger';
import type { AppDispatch } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import type { NotificationRequest } from '@/notifications/model/NotificationRequest';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { troubleHint } from '@/services/state/troubleHint';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { isStillExpected } from './isStillExpected';
import { whenProgramsHaveCome } from './whenProgramsHaveCome';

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
  /** Shows briefly why nothing starts. */
  tellReason: (reason: string) => void;
}

/**
 * A message or question before a start. Resolves with the start, changed or not, or with `CANCEL`. If it doesn't apply,
 * it resolves immediately.
 */
export type StartQuestion<Start> = (
  start: Start,
  asking: Asking,
) => Start | typeof CANCEL | Promise<Start | typeof CANCEL>;

/** Builds a start from the appliance's programs; undefined if they don't allow it. */
type Builder<Start> = (programs: ApplianceCommands) => Start | typeof CANCEL | undefined;

/** A start, or a function that builds it as soon as the programs are loaded. */
export type Wanted<Start> = Start | Builder<Start>;

const isBuilder = <Start>(wanted: Wanted<Start>): wanted is Builder<Start> => typeof wanted === 'function';

const askToTryAgain = ({ popup, getState }: Asking) =>
  popup<'again'>((say) => ({
    id: NotificationIds.GENERAL_ID.PROGRAMS_NOT_LOADED,
    notificationTypes: 'immersivePopupV2',
    props: {
      contents: [
        {
          title: translate('APPLIANCE_DASHBOARD.NO_PROGRAMS_TITLE'),
          description: translate(troubleHint(getState())),
        },
      ],
      primaryButton: {
        label: translate('GLOBALS.GENERAL.TRY_AGAIN'),
        onPress: () => say('again'),
        testID: 'load-again',
      },
      onCloseHandler() {},
    },
  }));

async function buildFromPrograms<Start>(
  build: Builder<Start>,
  asking: Asking,
  left: AbortSignal,
): Promise<Start | typeof CANCEL> {
  const programs = await whenProgramsHaveCome(asking.macAddress, { left });
  if (!programs) return (await askToTryAgain(asking)) === 'again' ? buildFromPrograms(build, asking, left) : CANCEL;
  const start = build(programs);
  if (start === undefined) asking.tellReason(translate('LAUNDRY.UNKNOWN_PROGRAM'));
  return start ?? CANCEL;
}

/**
 * Asks the questions one after the other. After a cancel, an error, or when the person has left the page, nothing
 * starts. Nor does it if the phone has slept since the last press, or after an hour: a question that is still open when a
 * phone is taken up again is closed, not answered.
 */
export async function askInTurn<Start>(
  questions: readonly StartQuestion<Start>[],
  wanted: Wanted<Start>,
  asked: Asking,
  left: AbortSignal,
): Promise<Start | typeof CANCEL> {
  const begunAt = Date.now();
  let pressedAt = begunAt;
  const popup: Asking['popup'] = async (build) => {
    const answer = await asked.popup(build);
    if (answer !== 'hidden') pressedAt = Date.now();
    return answer;
  };
  const asking = { ...asked, popup };
  try {
    let start = isBuilder(wanted) ? await buildFromPrograms(wanted, asking, left) : wanted;
    for (const question of questions) {
      if (start === CANCEL || left.aborted || !isStillExpected(pressedAt)) break;
      start = await question(start, asking);
    }
    if (start !== CANCEL && !left.aborted) {
      const isInTime = Date.now() - begunAt < HOUR_MS;
      if (isInTime && isStillExpected(pressedAt)) return start;
      asking.tellReason(
        translate(isInTime ? 'APPLIANCE_COMMAND.OUTDATED.TITLE' : 'APPLIANCE_DASHBOARD.ANSWERED_TOO_LATE'),
      );
    }
    logger.log('[useStartProgram] Cancel modal display and programme launch');
  } catch (error) {
    logger.warn('[start] a question failed', error);
  }
  return CANCEL;
}
