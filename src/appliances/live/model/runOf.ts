import type { ShadowParameters } from '../../model/Appliance';
import type { CommandName, CommandPayload } from '../../model/CommandPayload';
import { isSameValue } from '../../model/isSameValue';
import type { LaundryUnit } from '../../model/laundryUnits';
import { parameterOf } from '../../model/parameterOf';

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

/** At rest: after a start or a resumption that's due to a stop before it. */
function staysAtRest({ commandName, parameters }: CommandPayload, name: string, value: string | undefined) {
  const isSent = Object.hasOwn(parameters, name);
  if (isSent) return name.endsWith('onOffStatus') && parameters[name] === '1' && value === '0';
  return (
    (commandName === 'startProgram' || commandName === 'resumeProgram') && name.endsWith('machMode') && value === '1'
  );
}

/** Whether new values show that the appliance has changed its run as it was told, or taken the command's values. */
export const hasObeyed = (command: CommandPayload | undefined, news?: ShadowParameters, known?: ShadowParameters) =>
  Object.keys(news ?? {}).some((name) => {
    const [now, was] = [parameterOf(news, name), parameterOf(known, name)];
    const value = now?.parNewVal;
    if (now === was || (command && goesOn[command.commandName]?.test(`${name}=${value}`))) return false;
    if (command && staysAtRest(command, name, value)) return false;
    if (was?.isGuess) return value === was.parNewVal;
    return value !== was?.parNewVal && (tellsRunOf(command, name) || isSameValue(value, command?.parameters?.[name]));
  });

/** Whether the run has been reported anew, also if it's the same: a program may have begun and ended unseen. */
export const hasNewsOfRun = (command: CommandPayload, news?: ShadowParameters, known?: ShadowParameters) =>
  Object.keys(news ?? {}).some(
    (name) =>
      tellsRunOf(command, name) &&
      !parameterOf(news, name)?.isGuess &&
      parameterOf(news, name)?.lastUpdate !== parameterOf(known, name)?.lastUpdate,
  );
