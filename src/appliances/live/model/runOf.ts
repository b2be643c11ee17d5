import type { ShadowParameters } from '../../model/Appliance';
import type { ApplianceType } from '../../model/ApplianceType';
import type { CommandName, CommandPayload } from '../../model/CommandPayload';
import { isSameValue } from '../../model/isSameValue';
import type { LaundryUnit } from '../../model/laundryUnits';
import { MachineMode } from '../../model/machineModes';
import { parameterOf } from '../../model/parameterOf';
import { reportedPhaseOf } from '../../model/phases/reportedPhaseOf';
import { runsProgram } from '../../model/phases/runsProgram';

/** Parameters that tell whether an appliance, one of its units or one of its zones is running, paused or waiting. */
export const TELLS_RUN = /^(WM|TD)?(machMode|onOffStatus|returnToBase|(onOffStatus|prCode|power)Z\d)$/;

/** The unit of a laundry centre that a command is for. */
export const unitOfCommand = (command: CommandPayload | undefined) =>
  /^(WM|TD)/.exec(Object.keys(command?.parameters ?? {}).join())?.[0] as LaundryUnit | undefined;

const otherUnit = { WM: 'TD', TD: 'WM' } as const;

/** Whether a change of this parameter may tell that the command was obeyed. One of the other unit doesn't. */
export function tellsRunOf(command: CommandPayload | undefined, name: string) {
  const unit = unitOfCommand(command);
  return TELLS_RUN.test(name) && !(unit && name.startsWith(otherUnit[unit]));
}

/**
 * Running, paused, waiting, on: what an appliance reports of these after a stop or a pause is due to an earlier command,
 * such as a start, or to the end of a delay.
 */
const goesOn: Partial<Record<CommandName, RegExp>> = {
  stopProgram: /machMode=[235]$|onOffStatus=1$/,
  pauseProgram: /machMode=2$|onOffStatus=1$/,
};

/** Whether a program runs by this mode: that of a selection stands for a robot's cleaning, or has a phase beside it. */
function runsBy(command: CommandPayload, mode: string, reported: ShadowParameters) {
  const applianceTypeName = command.applianceType as ApplianceType;
  // A fault may stay while a program goes on, and counts for nothing here.
  const names = [mode, mode.replace('machMode', 'prPhase')];
  const parameters = Object.fromEntries(names.map((name) => [name, parameterOf(reported, name)]));
  const phase = reportedPhaseOf({ applianceTypeName, unitName: unitOfCommand(command), lastShadow: { parameters } });
  return runsProgram(applianceTypeName, phase);
}

/** At rest: after a start or a resumption that's due to a stop before it. */
function staysAtRest(command: CommandPayload, name: string, reported: ShadowParameters) {
  const { commandName, parameters } = command;
  const value = parameterOf(reported, name)?.parNewVal;
  const isSent = Object.hasOwn(parameters, name);
  if (isSent) return name.endsWith('onOffStatus') && parameters[name] === '1' && value === '0';
  const isToRun = commandName === 'startProgram' || commandName === 'resumeProgram';
  return isToRun && name.endsWith('machMode') && value === '1' && !runsBy(command, name, reported);
}

/** Whether new values show that the appliance has changed its run as it was told, or taken the command's values. */
export const hasObeyed = (command: CommandPayload | undefined, news?: ShadowParameters, known?: ShadowParameters) =>
  Object.keys(news ?? {}).some((name) => {
    const [now, was] = [parameterOf(news, name), parameterOf(known, name)];
    const value = now?.parNewVal;
    if (now === was || (command && goesOn[command.commandName]?.test(`${name}=${value}`))) return false;
    if (command && staysAtRest(command, name, { ...known, ...news })) return false;
    if (was?.isGuess) return value === was.parNewVal;
    return value !== was?.parNewVal && (tellsRunOf(command, name) || isSameValue(value, command?.parameters?.[name]));
  });

const { NO_STATE, SELECTION_MODE, END_MODE } = MachineMode;
const modesAtRest: readonly (string | undefined)[] = [NO_STATE, SELECTION_MODE, END_MODE];

/** Whether the run has been reported anew, also if it's the same: a program may have begun and ended unseen. */
export const hasNewsOfRun = (command: CommandPayload, news?: ShadowParameters, known?: ShadowParameters) =>
  Object.keys(news ?? {}).some((name) => {
    const [now, was] = [parameterOf(news, name), parameterOf(known, name)];
    if (!tellsRunOf(command, name) || now?.isGuess) return false;
    // What takes the place of the guess "Scheduled" may have been reported before the start.
    return was?.isGuess ? !modesAtRest.includes(now?.parNewVal) : now?.lastUpdate !== was?.lastUpdate;
  });
