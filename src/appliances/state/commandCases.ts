import type { PayloadAction } from '@reduxjs/toolkit';
import { request } from '@/app/core/defineSlice';
import type { ApplianceTimeoutErrors } from '../model/ApplianceTimeoutErrors';
import type { CommandPayload, SendCommandRequest } from '../model/CommandPayload';
import type { CommandProblem } from '../model/commandProblems';

type ByMac<Value> = Record<string, Value | undefined>;
type OfMac<Value> = { macAddress: string } & Value;

export type CommandOutcome = OfMac<{ command: CommandPayload }>;

export interface CommandState {
  /** What the app has sent last, to send it once more. */
  lastRequests: ByMac<{ request: SendCommandRequest; isMultilevel: boolean }>;
  /** From the press until the appliance has answered, or nobody waits any longer. */
  commandsUnderWay: ByMac<CommandPayload>;
  /** Why the last command went wrong, until the next one or until the person has seen it. */
  commandFailures: ByMac<CommandProblem>;
  timeoutErrors: ByMac<ApplianceTimeoutErrors>;
  sendCommandError: boolean;
}

export const commandState: CommandState = {
  lastRequests: {},
  commandsUnderWay: {},
  commandFailures: {},
  timeoutErrors: {},
  sendCommandError: false,
};

/** What went wrong with an earlier command no longer counts. */
export function beginCommand(state: CommandState, sent: SendCommandRequest, isMultilevel = false) {
  const macAddress = sent.applianceMacAddress;
  state.lastRequests[macAddress] = { request: sent, isMultilevel };
  state.commandsUnderWay[macAddress] = sent.sendCommandPayload;
  state.sendCommandError = false;
  delete state.commandFailures[macAddress];
  delete state.timeoutErrors[macAddress];
}

/** The part of the appliances slice that follows each appliance's command on its way. */
export const commandCases = {
  sendApplianceCommand(state: CommandState, { payload }: PayloadAction<SendCommandRequest>) {
    beginCommand(state, payload);
  },
  /** The same for a program of several steps. */
  sendApplianceCommandMultilevel(state: CommandState, { payload }: PayloadAction<SendCommandRequest>) {
    beginCommand(state, payload, true);
  },
  /** Sends the appliance's last command once more. */
  sendApplianceLastCommand: request<string>(),

  /** The cloud has taken a command. Each command ends in this or in `commandFailed`; families answer the two. */
  commandAccepted: request<CommandOutcome>(),
  commandFailed: request<CommandOutcome & { problem: CommandProblem }>(),
  /** The appliance has spoken, so its command has arrived. */
  commandAnswered(state: CommandState, { payload: macAddress }: PayloadAction<string>) {
    delete state.commandsUnderWay[macAddress];
    if (state.commandFailures[macAddress] === 'COMMAND_UNCONFIRMED') delete state.commandFailures[macAddress];
  },
  stopWaitingForCommand(state: CommandState, { payload: macAddress }: PayloadAction<string>) {
    delete state.commandsUnderWay[macAddress];
  },

  storeCommandFailure(state: CommandState, { payload }: PayloadAction<OfMac<{ problem: CommandProblem }>>) {
    state.commandFailures[payload.macAddress] = payload.problem;
  },
  /** No error clears what went wrong with the appliance's last command. */
  storeApplianceTimeoutError(
    state: CommandState,
    { payload }: PayloadAction<OfMac<{ error?: ApplianceTimeoutErrors }>>,
  ) {
    state.timeoutErrors[payload.macAddress] = payload.error;
    if (!payload.error) delete state.commandFailures[payload.macAddress];
  },
  setSendCommandError(state: CommandState, { payload }: PayloadAction<boolean>) {
    state.sendCommandError = payload;
  },
};

export const commandSelectors = {
  getLastRequestOf: (state: CommandState, macAddress: string) => state.lastRequests[macAddress],
  getCommandUnderWayOf: (state: CommandState, macAddress: string) => state.commandsUnderWay[macAddress],
  isAnyCommandUnderWay: (state: CommandState) => Object.keys(state.commandsUnderWay).length > 0,
  getTimeoutErrorOf: (state: CommandState, macAddress: string) => state.timeoutErrors[macAddress],
  /** What the person has to be told of the appliance's last command; its texts: `commandProblemContent`. */
  getCommandProblemOf: (state: CommandState, macAddress: string) =>
    state.timeoutErrors[macAddress] ?? state.commandFailures[macAddress],
  getSendCommandError: (state: CommandState) => state.sendCommandError,
};
