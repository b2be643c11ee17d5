import {
  catchError,
  concat,
  defaultIfEmpty,
  defer,
  EMPTY,
  filter,
  finalize,
  ignoreElements,
  map,
  mergeMap,
  race,
  share,
  throwIfEmpty,
  type Observable,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { held } from '@/app/core/held';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { refusal, saysNo } from '@/services/HttpFailure';
import { commandStamp } from './mapSendCommandPayload';
import type { CommandPayload } from './model/CommandPayload';
import { isUrgent, setsRun } from './model/optimisticStatus';
import { isOvertaken, mayRepeat, undoes } from './model/overtaking';
import { appliancesSlice } from './state/appliancesSlice';

/** Whatever has become of the former command by then, the next one is sent: it may switch something off. */
export const LONGEST_WAIT_MS = 6000;
/** Later than that nobody expects the appliance to change, for example when an app that was put away is opened again. */
const REPEATABLE_MS = 30_000;

const { actions, selectors } = appliancesSlice;
const { getAppliance, getCommandsBeingSentTo, getLastRequestOf, getLastRunCommandLike, getWishesOf, isNextToSend } =
  selectors;

type Post<Answer> = (commands: readonly CommandPayload[]) => Observable<Answer>;

/**
 * Finds the commands that a command may overtake if it's posted now. Once the cloud has answered them, `isLate` tells
 * whether it has to be posted again. Nothing else is waited for: two stops would wait for each other.
 */
function watchOrder(command: CommandPayload) {
  const { getState } = getStore();
  const { macAddress } = command;
  const reported = () => getAppliance(getState(), macAddress)?.lastShadow?.parameters;
  const isLastWord = () =>
    command.commandName === 'stopProgram'
      ? getLastRunCommandLike(getState(), command) === command
      : getLastRequestOf(getState(), macAddress)?.request.sendCommandPayload === command &&
        !Object.values(getWishesOf(getState(), macAddress) ?? {}).some((wish) => wish?.stage === 'chosen');
  const before = reported();
  const overtaken = getCommandsBeingSentTo(getState(), macAddress)?.filter((former) => undoes(former, command)) ?? [];
  return {
    command,
    isAnswered: (state: AppState) =>
      !getCommandsBeingSentTo(state, macAddress)?.some((former) => overtaken.includes(former)),
    isLate: () => overtaken.length > 0 && isLastWord() && mayRepeat(command, overtaken, before, reported()),
  };
}

/** Whether a stop is posted before the cloud has answered the start that it should end. */
const isAheadOfStart = ({ commandName, macAddress }: CommandPayload) =>
  commandName === 'stopProgram' &&
  !!getCommandsBeingSentTo(getStore().getState(), macAddress)?.some((other) => other.commandName === 'startProgram');

/** Whether a stop was pressed while this one waited for its turn: nothing may begin or go on by it any more. */
function isStopped(command: CommandPayload) {
  const latest = getLastRunCommandLike(getStore().getState(), command);
  const isStop = command.commandName === 'stopProgram';
  if (isStop || !setsRun(command) || latest?.commandName !== 'stopProgram') return false;
  return latest.timestamp > command.timestamp && isOvertaken(command, latest);
}

/** Whether something begins or goes on by a command. */
const keepsOn = (command: CommandPayload) => setsRun(command) && !isUrgent(command.commandName);

/** Posts commands once more. What is chosen meanwhile comes after them. */
function inLine<Answer>(commands: readonly CommandPayload[], post: Post<Answer>) {
  const tell = (change: typeof actions.repeatEnded) =>
    commands.forEach((command) => getStore().dispatch(change({ macAddress: command.macAddress, command })));
  tell(actions.commandRepeated);
  return post(commands).pipe(finalize(() => tell(actions.repeatEnded)));
}

/**
 * What didn't wait for its turn may arrive before the commands that it should replace. Once these have been answered,
 * it's posted again, if it's still the last word.
 */
function postAgain<Answer>(commands: readonly CommandPayload[], post: Post<Answer>): Observable<Answer> {
  const postedAt = Date.now();
  const watched = commands.map(watchOrder);
  return whenState((state) => watched.every(({ isAnswered }) => isAnswered(state))).pipe(
    filter(() => Date.now() - postedAt < REPEATABLE_MS),
    map(() =>
      watched.flatMap(({ command, isLate }) => (isLate() ? { ...command, ...commandStamp(command.macAddress) } : [])),
    ),
    mergeMap((late) => (late.length > 0 ? inLine(late, post) : EMPTY)),
  );
}

/**
 * Posts commands once the cloud has answered the former ones to the same appliances: on a slow network the first of two
 * choices could otherwise arrive last, and win. When the app leaves the foreground they are posted at once, as nobody
 * expects them any more when it returns. When the session ends, too, but then nothing starts: nobody could stop it here.
 */
export const postInTurn = <Answer>(commands: readonly CommandPayload[], post: Post<Answer>) =>
  untilSessionEnds(
    race(
      whenState((state) => commands.every((command) => isNextToSend(state, command))),
      held(LONGEST_WAIT_MS),
    ).pipe(map(() => false)),
  ).pipe(
    defaultIfEmpty(true),
    mergeMap((hasSessionEnded) => {
      const due = commands.filter((command) => !isStopped(command) && !(hasSessionEnded && keepsOn(command)));
      if (due.length === 0) throw refusal('stopped before it was sent');
      const passesStart = due.some(isAheadOfStart);
      const again = postAgain(due, post);
      let isPosted = false;
      const repeat = defer(() => {
        isPosted = true;
        return again.pipe(ignoreElements());
      });
      return concat(post(due), repeat).pipe(
        catchError((error: unknown) => {
          // Nobody waits for the answer to what was posted once more, unless a stop got lost: one that's refused has mostly
          // been obeyed before.
          if (isPosted) {
            if (saysNo(error) || !due.some(({ commandName }) => commandName === 'stopProgram')) return EMPTY;
            throw error;
          }
          // A stop may be refused only because the start before it hasn't arrived yet: then the next answer counts.
          if (passesStart && saysNo(error)) return again.pipe(throwIfEmpty(() => error));
          untilSessionEnds(again.pipe(catchError(() => EMPTY))).subscribe();
          throw error;
        }),
      );
    }),
    share({ resetOnRefCountZero: false }),
  );
