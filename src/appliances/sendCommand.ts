import { createAction, type Action } from '@reduxjs/toolkit';
import { catchError, concat, defer, mergeMap, timer, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import type { CommandContext } from '@/app/frame/analytics/logEventCommand';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { statusOf, type HttpFailure } from '@/services/HttpFailure';
import { ApplianceStatusHandlerService } from './live/ApplianceStatusHandlerService';
import { hasLoaderControlParameter } from './live/model/hasLoaderControlParameter';
import { ApplianceTimeoutErrors } from './model/ApplianceTimeoutErrors';
import { CommandName, type CommandPayload, type SendCommandRequest } from './model/CommandPayload';
import type { CommandProblem } from './model/commandProblems';
import { canSendFeedbackEvent, getFeedbackEventName } from './model/feedbackEvents';
import { MachineMode } from './model/machineModes';
import { isProgramCommand, optimisticStatus } from './model/optimisticStatus';
import { appliancesSlice } from './state/appliancesSlice';
import { demoSlice } from './state/demoSlice';

/** How long the loaders stay after a failure. */
const FAILURE_MS = 1500;

const { actions, selectors } = appliancesSlice;
/** The choice that a heat-pump water heater shows until its command is through. */
const storeHpwhEcoParams = createAction<null>('hpwh/STORE_HPWH_ECO_PARAMS');

const switchLoaders = (value: boolean, ...names: string[]) =>
  names.map((loaderName) => loadersSlice.actions.setLoader({ loaderName, value }));

export const endCommandLoaders = () =>
  switchLoaders(false, 'sendCommand', 'changeTemperature', 'sendCommandPulseLoader');

/** A request that ran out of time may have got through: the person should look before sending it again. */
const problemOf = (failure: Partial<HttpFailure>): CommandProblem => {
  if (statusOf(failure) !== undefined) return 'COMMAND_REFUSED';
  return failure.aborted ? 'COMMAND_NOT_RECEIVED' : 'COMMAND_NOT_SENT';
};

const isAutodoseSetting = (
  commandName: CommandName,
  { autoDetergentStatus, autoSoftenerStatus }: CommandPayload['parameters'],
) => commandName === CommandName.setParameters && Boolean(autoDetergentStatus || autoSoftenerStatus);

const isDelayedStart = (commandName: CommandName, { delayTime }: CommandPayload['parameters']) =>
  commandName === CommandName.startProgram && Math.abs(Number(delayTime)) > 0;

/**
 * The road of every command: the appliance is said to be doing it at once, the command is posted, and the answer
 * either leaves the word to the appliance or takes everything back and says why.
 */
export function sendCommand(
  { commandName, sendCommandPayload: payload, applianceMacAddress: macAddress, ...context }: SendCommandRequest,
  state: AppState,
  post: (payload: CommandPayload, context: CommandContext) => Observable<unknown>,
): Observable<Action> {
  const appliance = selectors.getAppliance(state, macAddress);
  const isConnected = appliance?.connectionStatus?.category === 'CONNECTED';
  const isDemo = demoSlice.selectors.getIsDemoMode(state);
  const parameters = payload?.parameters ?? {};
  const type = appliance?.applianceTypeName ?? '';
  const handler = ApplianceStatusHandlerService.getInstance();
  const status = optimisticStatus(type, commandName);
  const takeBack = status && handler.setSingleApplianceStatus(macAddress, status);
  // The appliance may speak before the cloud answers, so it's awaited from now on.
  if (appliance && !isDemo) handler.startTimeouts(macAddress, isConnected);

  const succeed = (): Action[] => {
    const feedbackEvent =
      commandName === CommandName.startProgram && canSendFeedbackEvent(type) && getFeedbackEventName(type);
    const machMode = { parNewVal: MachineMode.DELAY_START_EXECUTION_MODE, lastUpdate: new Date().toISOString() };
    const isDelayed = isDelayedStart(commandName, parameters);
    // Otherwise the loaders wait for the appliance's word, where that is going to come.
    const isDone = isDelayed || isDemo || !(isProgramCommand(commandName) || hasLoaderControlParameter(parameters));
    return [
      programsSlice.actions.storeApplianceLastCommandSent({ macAddress, command: payload }),
      ...(isDelayed ? [actions.updateShadow({ macAddress, data: { machMode } })] : []),
      ...(isDone ? endCommandLoaders() : []),
      ...(isDelayed ? [actions.setCommandPayloadToSend(null)] : []),
      ...(feedbackEvent ? [actions.raiseFeedbackEvent(feedbackEvent)] : []),
    ];
  };

  const fail = (error: Partial<HttpFailure>): Observable<Action> => {
    logger.warn('Uncaught error in epic sendApplianceCommand', error);
    if (takeBack) takeBack();
    // A refusal is an answer: nobody waits for the appliance any longer.
    handler.clearTimeouts(macAddress);
    if (!isConnected && isProgramCommand(commandName))
      handler.setApplianceError(macAddress, ApplianceTimeoutErrors.APPLIANCE_NOT_REACHED);
    const told = isAutodoseSetting(commandName, parameters)
      ? [actions.setAutoDetergentResponse({ error: true }), actions.setCommandPayloadToSend(null)]
      : [
          actions.setSendCommandError(true),
          storeHpwhEcoParams(null),
          actions.storeCommandFailure({ macAddress, problem: problemOf(error) }),
        ];
    return concat(told, timer(FAILURE_MS).pipe(mergeMap(endCommandLoaders)));
  };

  const isQuiet = selectors.getIsGlobalSendCommandLoaderDisabled(state);
  return concat(
    isQuiet ? [] : switchLoaders(true, 'sendCommand', 'sendCommandPulseLoader'),
    defer(() => post(payload, context)).pipe(mergeMap(succeed), catchError(fail)),
  );
}
