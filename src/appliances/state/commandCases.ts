import type { PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import { unitOfCommand } from '../live/model/runOf';
import type { Appliance } from '../model/Appliance';
import { isOV } from '../model/ApplianceType';
import type { ApplianceTimeoutErrors } from '../model/ApplianceTimeoutErrors';
import type { CommandPayload, SendCommandRequest } from '../model/CommandPayload';
import type { CommandProblem } from '../model/commandProblems';
import { isUrgent, setsRun } from '../model/optimisticStatus';
import type { Phase } from '../model/phases/Phase';
import { presentRun, type Run } from '../model/presentRun';

type ByMac<Value> = Record<string, Value | undefined>;
type OfMac<Value> = { macAddress: string } & Value;

export type CommandOutcome = OfMac<{ command: CommandPayload }>;

/** A command that hangs may fail after a later one was sent. */
interface CommandFailure {
  problem: CommandProblem;
  command?: CommandPayload;
  /** What has failed since, while the note is still about this one. */
  later?: CommandFailure;
}

export interface CommandState {
  /** The last command that was sent, to repeat it, and the run that was in sight then. */
  lastRequests: ByMac<{ request: SendCommandRequest; isMultilevel: boolean; run: Run }>;
  /**
   * The last start, pause, resume or stop, or setting that switched it on, by the unit of a laundry centre. Other settings
   * may have been sent since.
   */
  lastRunCommands: ByMac<Partial<Record<string, CommandPayload>>>;
  /** Commands in progress: from the press until the appliance has responded, or the timeout. */
  commandsUnderWay: ByMac<CommandPayload>;
  /** Appliances that haven't obeyed a stop or a pause for some seconds: it can be pressed once more. */
  overdueStops: ByMac<true>;
  /** The commands that the cloud has still to answer, in the order in which it should get them. */
  commandsBeingSent: ByMac<CommandPayload[]>;
  /** The last error, until the next command or until the person has dismissed it. */
  commandFailures: ByMac<CommandFailure>;
  timeoutErrors: ByMac<ApplianceTimeoutErrors>;
  sendCommandError: boolean;
}

export const commandState: CommandState = {
  lastRequests: {},
  lastRunCommands: {},
  commandsUnderWay: {},
  overdueStops: {},
  commandsBeingSent: {},
  commandFailures: {},
  timeoutErrors: {},
  sendCommandError: false,
};

/**
 * A stop doesn't wait for the cloud's word on what the appliance itself has answered already, nor on a former stop or
 * pause that hangs. The same goes for a pause. But it doesn't pass a start that hasn't been posted yet, and would then
 * come last: only what is newer than the first in the line can still be waiting.
 */
const goesFirst = ({ commandName }: CommandPayload, former: CommandPayload | undefined, line: CommandPayload[]) =>
  isUrgent(commandName) &&
  (former
    ? isUrgent(former.commandName)
    : line.every((other) => isUrgent(other.commandName) || other.timestamp <= line[0]!.timestamp));

/** Whether a stop stays the last word after this pause: what was sent before it may still arrive, and would go on. */
const leavesStop = ({ commandName }: CommandPayload, last: CommandPayload | undefined, line: CommandPayload[]) =>
  commandName === 'pauseProgram' &&
  last?.commandName === 'stopProgram' &&
  line.some(({ timestamp }) => timestamp <= last.timestamp);

type WithAppliances = CommandState & { appliances: Record<string, Appliance>; status: ByMac<Phase> };

/** An oven's setting names "on" as well, but only changes the program that runs. */
const beginsRun = (command: CommandPayload) =>
  setsRun(command) && !(command.commandName === 'setParameters' && isOV(command.applianceType));

/** Starts a command, and clears the error of the former one. */
export function beginCommand(state: WithAppliances, sent: SendCommandRequest, isMultilevel = false) {
  const macAddress = sent.applianceMacAddress;
  const command = sent.sendCommandPayload;
  const line = state.commandsBeingSent[macAddress] ?? [];
  const isFirst = goesFirst(command, state.commandsUnderWay[macAddress], line);
  state.commandsBeingSent[macAddress] = isFirst ? [command, ...line] : [...line, command];
  const run = presentRun(state.appliances[macAddress], state.status[macAddress]);
  state.lastRequests[macAddress] = { request: sent, isMultilevel, run };
  const lastRunCommands = (state.lastRunCommands[macAddress] ??= {});
  const unit = unitOfCommand(command) ?? '';
  // Who has read that it wasn't stopped, and pauses it, means that.
  const isStopOpen = state.commandFailures[macAddress]?.command?.transactionId !== lastRunCommands[unit]?.transactionId;
  if (beginsRun(command) && !(isStopOpen && leavesStop(command, lastRunCommands[unit], line)))
    lastRunCommands[unit] = command;
  state.commandsUnderWay[macAddress] = command;
  state.sendCommandError = false;
  delete state.overdueStops[macAddress];
  // That something wasn't stopped counts more than a setting, which may have been chosen before that was told, and than
  // what the other unit of a laundry centre does.
  const failed = state.commandFailures[macAddress]?.command;
  const isAnew =
    (beginsRun(command) || command.parameters?.onOffStatus === '0') && unit === (unitOfCommand(failed) ?? '');
  if (failed && isUrgent(failed.commandName) && !isAnew) return;
  delete state.commandFailures[macAddress];
  delete state.timeoutErrors[macAddress];
}

const endSending = (state: CommandState, { payload: { macAddress, command } }: PayloadAction<CommandOutcome>) => {
  const line = state.commandsBeingSent[macAddress];
  state.commandsBeingSent[macAddress] = line?.filter(({ transactionId }) => transactionId !== command.transactionId);
};

/** The part of the appliances slice that tracks the commands in progress. */
export const commandCases = {
  sendApplianceCommand(state: WithAppliances, { payload }: PayloadAction<SendCommandRequest>) {
    beginCommand(state, payload);
  },
  /** The same for a program of several steps. */
  sendApplianceCommandMultilevel(state: WithAppliances, { payload }: PayloadAction<SendCommandRequest>) {
    beginCommand(state, payload, true);
  },
  /** Sends the command once more that has failed, or else the last one. */
  sendApplianceLastCommand: request<string>(),

  /**
   * The cloud has accepted a command. Each command ends with this action or with `commandFailed`; families handle both
   * in their epics.
   */
  commandAccepted: endSending,
  commandFailed: (state: CommandState, action: PayloadAction<CommandOutcome & CommandFailure>) =>
    endSending(state, action),
  /** Whatever is sent next waits until a command has been posted once more, as for any other. */
  commandRepeated(state: CommandState, { payload: { macAddress, command } }: PayloadAction<CommandOutcome>) {
    (state.commandsBeingSent[macAddress] ??= []).push(command);
  },
  repeatEnded: endSending,
  /** The appliance has sent a message that confirms its command. */
  commandAnswered(state: CommandState, { payload: macAddress }: PayloadAction<string>) {
    delete state.commandsUnderWay[macAddress];
  },
  stopWaitingForCommand(state: CommandState, { payload: macAddress }: PayloadAction<string>) {
    delete state.commandsUnderWay[macAddress];
  },
  stopOverdue(state: CommandState, { payload: macAddress }: PayloadAction<string>) {
    state.overdueStops[macAddress] = true;
  },

  /** A stop or a pause that was told as ignored counts more than what else fails; any other gives way to it. */
  storeCommandFailure(state: CommandState, { payload }: PayloadAction<OfMac<CommandFailure>>) {
    const { macAddress, command } = payload;
    const told = state.timeoutErrors[macAddress] && state.commandFailures[macAddress];
    if (told?.command && told.command.transactionId !== command?.transactionId) {
      if (isUrgent(told.command.commandName) && !(command && isUrgent(command.commandName))) {
        told.later = payload;
        return;
      }
      delete state.timeoutErrors[macAddress];
    }
    state.commandFailures[macAddress] = payload;
  },
  /**
   * It replaces the problem of the last command; without an error it clears it. If the appliance stays silent, the next
   * timeout is still about the command that was told as ignored.
   */
  storeApplianceTimeoutError(
    state: CommandState,
    { payload }: PayloadAction<OfMac<{ error?: ApplianceTimeoutErrors; command?: CommandPayload }>>,
  ) {
    const { macAddress, error } = payload;
    const last = state.lastRequests[macAddress]?.request.sendCommandPayload;
    const ignored =
      (state.timeoutErrors[macAddress] && state.commandFailures[macAddress]?.command) ??
      (last && isUrgent(last.commandName) ? last : undefined);
    const { command = ignored } = payload;
    state.timeoutErrors[macAddress] = error;
    state.commandFailures[macAddress] = error && command && { problem: error, command };
  },
  setSendCommandError: settersOf<CommandState>()('sendCommandError'),
};

export const commandSelectors = {
  getLastRunCommandOf: (state: CommandState, macAddress: string, unit = '') =>
    state.lastRunCommands[macAddress]?.[unit],
  /** The last one to the same appliance, or the same unit of a laundry centre: this command, if nothing has replaced it. */
  getLastRunCommandLike: (state: CommandState, command: CommandPayload) =>
    state.lastRunCommands[command.macAddress]?.[unitOfCommand(command) ?? ''],
  getLastRequestOf: (state: CommandState, macAddress: string) => state.lastRequests[macAddress],
  /** When the latest command of all appliances was made, in milliseconds. */
  getLastCommandTime: (state: CommandState) =>
    Math.max(
      0,
      ...Object.values(state.lastRequests).map(
        (last) => Date.parse(last?.request.sendCommandPayload.timestamp ?? '') || 0,
      ),
    ),
  getCommandUnderWayOf: (state: CommandState, macAddress: string) => state.commandsUnderWay[macAddress],
  isStopOverdue: (state: CommandState, macAddress: string) => macAddress in state.overdueStops,
  isCommandBeingSent: (state: CommandState, macAddress: string) => !!state.commandsBeingSent[macAddress]?.length,
  getCommandsBeingSentTo: (state: CommandState, macAddress: string) => state.commandsBeingSent[macAddress],
  /** Whether the cloud has answered all commands to the same appliance that go before this one. */
  isNextToSend: (state: CommandState, { macAddress, transactionId }: CommandPayload) =>
    (state.commandsBeingSent[macAddress]?.findIndex((command) => command.transactionId === transactionId) ?? 0) <= 0,
  isAnyCommandUnderWay: (state: CommandState) => Object.keys(state.commandsUnderWay).length > 0,
  getTimeoutErrorOf: (state: CommandState, macAddress: string) => state.timeoutErrors[macAddress],
  /** The appliance's error that has to be shown; its texts are in `commandProblemContent`. */
  getCommandProblemOf: (state: CommandState, macAddress: string) =>
    state.timeoutErrors[macAddress] ?? state.commandFailures[macAddress]?.problem,
  /** The command that this error is about; the last one, if nothing else is known. */
  getFailedCommandOf: (state: CommandState, macAddress: string) =>
    state.commandFailures[macAddress]?.command ?? state.lastRequests[macAddress]?.request.sendCommandPayload,
  /** Whether this command has failed, even if the error that is shown is about a stop or a pause before it. */
  hasCommandFailed: (state: CommandState, { macAddress, transactionId }: CommandPayload): boolean =>
    !!commandSelectors.getCommandProblemOf(state, macAddress) &&
    [commandSelectors.getFailedCommandOf(state, macAddress), state.commandFailures[macAddress]?.later?.command].some(
      (failed) => failed?.transactionId === transactionId,
    ),
  getCommandFailures: (state: CommandState) => state.commandFailures,
  getTimeoutErrors: (state: CommandState) => state.timeoutErrors,
  getSendCommandError: (state: CommandState) => state.sendCommandError,
};
