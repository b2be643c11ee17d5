import type { Action } from '@reduxjs/toolkit';
import { catchError, concat, defer, EMPTY, filter, merge, mergeMap, takeUntil, timer, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { patience } from '@/app/core/patience';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import type { CommandContext } from './analytics/logEventCommand';
import { isGone, isUnconfirmed, statusOf, type HttpFailure } from '@/services/HttpFailure';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ANSWER_MS, ApplianceStatusHandlerService } from './live/ApplianceStatusHandlerService';
import { changesNothing } from './live/model/changesNothing';
import { hasLoaderControlParameter } from './live/model/hasLoaderControlParameter';
import { hasNewsOfRun, hasObeyed, unitOfCommand } from './live/model/runOf';
import { liveSlice } from './live/state/liveSlice';
import { ApplianceTimeoutErrors } from './model/ApplianceTimeoutErrors';
import { isDelayedStart, type CommandPayload, type SendCommandRequest } from './model/CommandPayload';
import { refusalFor, type CommandProblem } from './model/commandProblems';
import { isAcceptedCommandErrorHW } from './model/isAcceptedCommandErrorHW';
import { isOfflineWhenOff } from './model/isWcFreezer';
import { unitInSight } from './model/laundryUnits';
import { isProgramCommand, isUrgent, optimisticStatus, setsRun } from './model/optimisticStatus';
import { isTransitional } from './model/phases/laundryPhases';
import { reportedPhaseOf } from './model/phases/reportedPhaseOf';
import { runsProgram } from './model/phases/runsProgram';
import { LONGEST_WAIT_MS } from './postInTurn';
import { appliancesSlice } from './state/appliancesSlice';
import { demoSlice } from './state/demoSlice';

/** How long a command stays in progress after its failure. */
const FAILURE_MS = 1500;
/** The timeout after which the controls are enabled again, even without a message from the appliance. */
const PATIENCE_MS = 30_000;

/** The status of the response when the appliance itself has refused the command. */
const REFUSED = 409;

const { actions, selectors } = appliancesSlice;

function problemOf(failure: Partial<HttpFailure>, wasOffline: boolean): CommandProblem {
  const status = statusOf(failure);
  if (status === REFUSED) {
    const answer = failure.response?.data as { payload?: { reason?: unknown } | null } | null | undefined;
    return refusalFor(answer?.payload?.reason);
  }
  if (isGone(failure)) return 'APPLIANCE_GONE';
  if (status !== undefined) return isUnconfirmed(failure) ? 'COMMAND_UNCONFIRMED' : 'COMMAND_FAILED';
  // With a network, nothing tells a command that has never left the phone from one whose answer was lost.
  return wasOffline && !failure.aborted && !failure.isUnreadable ? 'COMMAND_NOT_SENT' : 'COMMAND_UNCONFIRMED';
}

/**
 * The path of every command: the expected status is shown at once (optimistically), and the command is posted. On
 * success `commandAccepted` is dispatched, and the appliance's own messages decide from then on. Otherwise
 * `commandFailed` is dispatched, and the status is reverted.
 */
export function sendCommand(
  { commandName, sendCommandPayload: command, applianceMacAddress: macAddress, ...context }: SendCommandRequest,
  getState: () => AppState,
  post: (command: CommandPayload, context: CommandContext) => Observable<unknown>,
): Observable<Action> {
  const underWay = () => selectors.getCommandUnderWayOf(getState(), macAddress);
  const isLatest = () => selectors.getLastRequestOf(getState(), macAddress)?.request.sendCommandPayload === command;
  /** Only if this is still the appliance's latest command: a later one has its own timeout. */
  const ifUnderWay = (change: typeof actions.stopWaitingForCommand) =>
    underWay() === command ? [change(macAddress)] : [];
  const stopWaiting = () => ifUnderWay(actions.stopWaitingForCommand);
  const failWith = (problem: CommandProblem) =>
    concat([actions.commandFailed({ macAddress, command, problem })], timer(FAILURE_MS).pipe(mergeMap(stopWaiting)));
  if (command.isImpossible) return untilSessionEnds(failWith('COMMAND_IMPOSSIBLE'));

  const appliance = selectors.getAppliance(getState(), macAddress);
  const isConnected = appliance?.connectionStatus?.category === 'CONNECTED';
  const isDemo = demoSlice.selectors.getIsDemoMode(getState());
  const isOffline = () => utilsSlice.selectors.getIsOffline(getState());
  const wasOffline = isOffline();
  const handler = ApplianceStatusHandlerService.getInstance();
  const unitName = unitOfCommand(command);
  function reportedPhase() {
    const present = selectors.getAppliance(getState(), macAddress);
    return present && reportedPhaseOf({ ...present, unitName });
  }
  // The handler knows a laundry centre by the unit in sight, which may be the other one.
  const isAtWork = () => handler.isAtWork(macAddress, unitName && reportedPhase());
  const isStart = commandName === 'startProgram';
  // The status of a laundry centre is that of the unit in sight.
  const isInSight = (unitName ?? '') === unitInSight(appliance);
  const status = isInSight ? optimisticStatus(appliance?.applianceTypeName, commandName) : undefined;
  const getStatus = () => selectors.getStatusOf(getState(), macAddress);
  const getReported = () => selectors.getAppliance(getState(), macAddress)?.lastShadow?.parameters;
  /** All that an air conditioner tells of a start, for example: it has no phases. */
  const isOff = () => getReported()?.onOffStatus?.parNewVal === '0' && !isOfflineWhenOff(appliance);
  const isWatched = isStart
    ? !!status || isOff()
    : isProgramCommand(commandName) && (isAtWork() || isTransitional(getStatus()));
  const takeBack = status && handler.setSingleApplianceStatus(macAddress, status);
  // The appliance's message may arrive before the cloud's response, so the timeouts start before the request.
  if (appliance && !isDemo) handler.startTimeouts(macAddress, isConnected);

  let known = getReported();
  /** Looks at each change by itself, as an earlier command may be obeyed in between. */
  function isObeyed() {
    const [before, news] = [known, getReported()];
    known = news;
    return news !== before && (isStart ? hasNewsOfRun : hasObeyed)(command, news, before);
  }
  /** By its own report: the status may be the guess that a later command, or a look at the other unit, has left. */
  function hasBegun() {
    if (!status) return !isOff();
    const phase = reportedPhase();
    return phase !== 'SCHEDULED' && runsProgram(appliance?.applianceTypeName, phase);
  }
  const wasIgnored = () =>
    !selectors.getTimeoutErrorOf(getState(), macAddress) &&
    (isStart ? isDelayedStart(command) || !hasBegun() : isAtWork());
  /** An appliance that ignores a stop still sends its remaining time, which ends the other timeouts. */
  const tellIfIgnored = patience(ANSWER_MS).pipe(
    takeUntil(whenState((state) => selectors.getLastRunCommandLike(state, command) !== command || isObeyed())),
    filter(wasIgnored),
    mergeMap(() => [
      actions.storeApplianceTimeoutError({ macAddress, command, error: ApplianceTimeoutErrors.COMMAND_NOT_RECEIVED }),
      liveSlice.actions.readAgain(),
    ]),
  );

  /** A start whose answer was lost may arrive after the stop that followed it, which nobody sends again. */
  const tellIfBegun = patience(ANSWER_MS).pipe(
    mergeMap(() => {
      const last = selectors.getLastRunCommandLike(getState(), command);
      const isStopped = last?.commandName === 'stopProgram' && last.timestamp > command.timestamp && !underWay();
      const isRunning = status ? runsProgram(appliance?.applianceTypeName, reportedPhase()) : isAtWork();
      if (!isStopped || !isRunning || selectors.getTimeoutErrorOf(getState(), macAddress)) return [];
      const error = ApplianceTimeoutErrors.COMMAND_NOT_RECEIVED;
      return [actions.storeApplianceTimeoutError({ macAddress, command: last, error })];
    }),
  );

  let wasAccepted = false;
  const accept = (): Observable<Action> => {
    wasAccepted = true;
    const isAnswerDue = isProgramCommand(commandName) || hasLoaderControlParameter(command.parameters ?? {});
    const isDone = isDemo || isDelayedStart(command) || !isAnswerDue;
    return merge(
      [actions.commandAccepted({ macAddress, command }), ...(isDone ? stopWaiting() : [])],
      // It may have obeyed before the cloud's answer.
      isWatched && !isDemo && !isObeyed() ? tellIfIgnored : EMPTY,
    );
  };

  const fail = (error: Partial<HttpFailure>) => {
    if (isAcceptedCommandErrorHW(error, appliance?.applianceTypeName)) return accept();
    logger.warn('Uncaught error in epic sendApplianceCommand', error);
    // A command that had to wait may have been posted with a network again.
    const problem = problemOf(error, wasOffline && isOffline());
    // The appliance's message has already confirmed what the cloud's response couldn't. After a stop or a pause it may
    // only have told that the program runs, and after a setting how warm the room is.
    const isDone = isUrgent(commandName) ? !isAtWork() : changesNothing(command, getReported());
    const isConfirmed = !underWay() && (isDone || hasObeyed(command, getReported(), known));
    // What was posted once more has failed. The start that it had passed may still begin.
    if (wasAccepted && isConfirmed) return isWatched ? tellIfIgnored : EMPTY;
    if (problem === 'COMMAND_UNCONFIRMED' && isConfirmed) return accept();
    // A start whose answer was lost may have begun, and can be stopped until that's known.
    if (!isStart || problem !== 'COMMAND_UNCONFIRMED') takeBack?.();
    // An earlier start may still begin, and is no longer said to if it doesn't.
    if (isLatest()) handler.acknowledge(macAddress, ANSWER_MS);
    if (!isConnected && isProgramCommand(commandName))
      handler.setApplianceError(macAddress, ApplianceTimeoutErrors.APPLIANCE_NOT_REACHED);
    const reading = problem === 'APPLIANCE_GONE' ? [actions.retrieveAppliances()] : [];
    // The appliance's own message may be lost as well, and a start would be pressed twice.
    return merge(
      failWith(problem),
      problem === 'COMMAND_UNCONFIRMED' ? [liveSlice.actions.readAgain()] : reading,
      problem === 'COMMAND_UNCONFIRMED' && setsRun(command) && !isUrgent(commandName) ? tellIfBegun : EMPTY,
    );
  };

  return untilSessionEnds(
    merge(
      defer(() => post(command, context)).pipe(mergeMap(accept), catchError(fail)),
      isUrgent(commandName) ? timer(LONGEST_WAIT_MS).pipe(mergeMap(() => ifUnderWay(actions.stopOverdue))) : EMPTY,
      timer(PATIENCE_MS).pipe(mergeMap(stopWaiting)),
    ),
  );
}
