/*
 * Follows a command once the cloud has accepted or failed it and brings the app's own state into
 * line. Acceptance may show a delayed start early and ask for feedback; failure is stored unless a
 * later command has overtaken it. Stored failures are checked again whenever appliances or
 * failures change, and dropped if another run has begun. Dropping one triggers that check again,
 * which ends because a dropped failure no longer has a problem. Two further epics keep the shared
 * loaders on while any command is under way.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { CommandName, delayedUnit, type CommandPayload } from './model/CommandPayload';
import { canSendFeedbackEvent, getFeedbackEventName } from './model/feedbackEvents';
import { MachineMode } from './model/machineModes';
import { isUrgent } from './model/optimisticStatus';
import { isOvertaken } from './model/overtaking';
import { isOtherRun, isSurelyOtherRun } from './model/presentRun';
import { appliancesSlice } from './state/appliancesSlice';

const { actions, selectors } = appliancesSlice;
const { setLoader } = loadersSlice.actions;

/**
 * Both loaders go on and off together. `changeTemperature` is only switched off here, so whoever
 * starts it can rely on the end of the commands.
 */
const SENDING = ['sendCommand', 'sendCommandPulseLoader'] as const;

/** The page of this setting shows the failure itself. */
const isAutodoseSetting = ({ commandName, parameters }: CommandPayload) =>
  commandName === CommandName.setParameters &&
  Boolean(parameters?.autoDetergentStatus || parameters?.autoSoftenerStatus);

/** Whether another program runs than the one that the failed command was for. It would reach that, if sent again. */
export function isForFormerRun(state: AppState, macAddress: string) {
  // The run that was present when the last request was made. Without one there is nothing to
  // compare, and the failure is kept.
  const meant = selectors.getLastRequestOf(state, macAddress)?.run;
  const command = selectors.getFailedCommandOf(state, macAddress);
  // An urgent command is only given up when the run is surely another one, since dropping a needed
  // stop is worse than offering it once too often. For other commands a likely difference is
  // enough.
  const isOther = command && isUrgent(command.commandName) ? isSurelyOtherRun : isOtherRun;
  return !!meant && isOther(meant, selectors.getPresentRun(state, macAddress));
}

/** Updates the appliances' own state after a command. Families handle the same actions in their own folders. */
export const commandOutcomeEpics = [
  defineEpic(
    'showDelayedStart',
    actions.commandAccepted,
    'sideBySide',
    ({ payload: { macAddress, command } }, state) => {
      const unit = delayedUnit(command);
      // An empty unit is valid and must pass, hence the check for undefined alone. The identity
      // check skips an answer to a command that a newer one of its kind has replaced.
      if (unit === undefined || selectors.getLastRunCommandLike(state, command) !== command) return [];
      const lastUpdate = new Date().toISOString();
      // Marked as a guess because the value comes from the accepted command and not from a report
      // of the appliance.
      const machMode = { parNewVal: MachineMode.DELAY_START_EXECUTION_MODE, lastUpdate, isGuess: true } as const;
      // The unit is the prefix of the parameter: `WM` gives `WMmachMode`, and an empty unit gives
      // plain `machMode`.
      const data = { [`${unit}machMode`]: machMode };
      return [actions.updateShadow({ macAddress, data })];
    },
  ),

  defineEpic('askForFeedback', actions.commandAccepted, 'sideBySide', ({ payload: { command } }) => {
    const { commandName, applianceType } = command;
    // Only starts ask for feedback, and only for types that can send such an event. A type without
    // an event name raises nothing.
    const isAsked = commandName === CommandName.startProgram && canSendFeedbackEvent(applianceType);
    const event = isAsked && getFeedbackEventName(applianceType);
    return event ? [actions.raiseFeedbackEvent(event)] : [];
  }),

  defineEpic('tellCommandFailure', actions.commandFailed, 'sideBySide', ({ payload }, state) => {
    const { macAddress, command } = payload;
    // Ends here, so that the failure isn't stored as well and told a second time outside that
    // page.
    if (isAutodoseSetting(command)) return [actions.setAutoDetergentResponse({ error: true })];
    const last = selectors.getLastRequestOf(state, macAddress)?.request.sendCommandPayload;
    // Each candidate must be another command, not older by its stamp, and one that overtakes this
    // one. Equal stamps count as later, so two commands from the same moment don't shield an
    // outdated failure.
    const isOutdated = [last, selectors.getLastRunCommandLike(state, command)].some(
      (later) => later && later !== command && later.timestamp >= command.timestamp && isOvertaken(command, later),
    );
    if (isOutdated) return [];
    return [actions.setSendCommandError(true), actions.storeCommandFailure(payload)];
  }),

  defineEpic<Action>(
    'forgetFailureForFormerRun',
    [
      actions.storeAppliances,
      actions.updateAppliance,
      actions.updateShadows,
      actions.storeCommandFailure,
      actions.storeApplianceTimeoutError,
    ],
    'sideBySide',
    (_, state) =>
      Object.keys(selectors.getCommandFailures(state))
        .filter((mac) => selectors.getCommandProblemOf(state, mac) && isForFormerRun(state, mac))
        .map((macAddress) => actions.storeApplianceTimeoutError({ macAddress })),
  ),

  // The loader is shared by all appliances: it's on from the first command until the last one has ended.
  defineEpic<Action>(
    'startCommandLoaders',
    [actions.sendApplianceCommand, actions.sendApplianceCommandMultilevel, actions.sendGroupCommands],
    'latest',
    (_, state) =>
      selectors.isAnyCommandUnderWay(state) ? SENDING.map((loaderName) => setLoader({ loaderName, value: true })) : [],
  ),

  defineEpic<Action>(
    'endCommandLoaders',
    [actions.commandAnswered, actions.stopWaitingForCommand, actions.removeAppliance],
    'latest',
    (_, state) =>
      selectors.isAnyCommandUnderWay(state)
        ? []
        : ([...SENDING, 'changeTemperature'] as const).map((loaderName) => setLoader({ loaderName, value: false })),
  ),
];
