import type { ShadowParameters } from '../../model/Appliance';
import type { CommandPayload } from '../../model/CommandPayload';
import type { LaundryUnit } from '../../model/laundryUnits';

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
 * Joins the values that change when an appliance obeys a pause, a resume or a stop, to compare them. It includes their
 * timestamps, so that a short pause is also detected.
 */
export const runOf = (command: CommandPayload, reported: ShadowParameters = {}) =>
  Object.entries(reported)
    .filter(([name]) => tellsRunOf(command, name) || name in (command.parameters ?? {}))
    .map(([name, value]) => [name, value?.parNewVal, value?.lastUpdate].join(' '))
    .sort()
    .join();
