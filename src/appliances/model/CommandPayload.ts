export const CommandName = {
  startProgram: 'startProgram',
  stopProgram: 'stopProgram',
  pauseProgram: 'pauseProgram',
  resumeProgram: 'resumeProgram',
  setParameters: 'setParameters',
  /** Asks the oven's camera for one classification of the food. */
  startSingleClassification: 'startSingleClassification',
} as const;
export type CommandName = keyof typeof CommandName;

export const SendCommandChannel = { MobileApp: 'mobileApp' } as const;

export const SendCommandOrigin = {
  StandardProgram: 'standardProgram',
  FavoriteProgram: 'favoriteProgram',
  LastProgram: 'lastProgram',
  AllProgramListOV: 'allProgramListOV',
} as const;
export type SendCommandOrigin = (typeof SendCommandOrigin)[keyof typeof SendCommandOrigin];

export type ProgramRules = Record<string, unknown>;
export type AncillaryValues = { programRules?: ProgramRules } & Record<
  string,
  string | ProgramRules | readonly unknown[] | undefined
>;

/** The format of every command to an appliance. All values are strings. */
export interface CommandPayload {
  macAddress: string;
  timestamp: string;
  commandName: CommandName;
  /** The MAC address, "_" and the time. */
  transactionId: string;
  applianceOptions: Record<string, string>;
  device: { mobileId: string; mobileOs: string; osVersion: string; appVersion: string; deviceModel: string };
  attributes: { channel: string; origin: SendCommandOrigin; prStr?: string };
  ancillaryParameters: AncillaryValues;
  parameters: Record<string, string | undefined>;
  applianceType: string;
  programName?: string;
  recipeId?: string;
  lastActivity?: { activityStarted: string };
  /** A start of a program that the appliance doesn't have or can't delay: it's never sent, but fails at once. */
  isImpossible?: true;
}

/** The request of a screen to send a command. */
export interface SendCommandRequest {
  commandName: CommandName;
  sendCommandPayload: CommandPayload;
  applianceMacAddress: string;
  originScreen?: string;
  mpProgramKey?: string;
  mpProgramName?: string;
  mpProgramType?: string;
  mpProgramSteps?: string;
  /** The zone of a refrigerator that the command is about. */
  REFZone?: string;
  badWeather?: boolean;
  tapOnPowerFromDashboardAC?: boolean;
  /** It's the person's response to a notice from the cloud. */
  fromNotification?: boolean;
}

/** The minimal request for a finished command. */
export const requestOf = (command: CommandPayload): SendCommandRequest => ({
  commandName: command.commandName,
  sendCommandPayload: command,
  applianceMacAddress: command.macAddress,
});

/** For a delayed start: the unit of a laundry centre, or "" for any other appliance. */
export const delayedUnit = ({ commandName, parameters }: CommandPayload) =>
  commandName === CommandName.startProgram
    ? (['', 'WM', 'TD'] as const).find((unit) => Math.abs(Number(parameters?.[`${unit}delayTime`])) > 0)
    : undefined;

export const isDelayedStart = (command: CommandPayload) => delayedUnit(command) !== undefined;
