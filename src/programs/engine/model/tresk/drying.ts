import { withParameters, type ProgramCommand, type Values } from '../ProgramCommand';
import { isOn, OFF, ON } from '../values';

/** The dry level that tells a dryer of the 4k1 line to dry by time. */
export const BY_TIME = '11';

/**
 * These dryers get and report two values: a time with the level "by time", which isn't a dryness, or a level with its
 * duration. Switches off the one that wasn't chosen. With steam they have the level "by time" without a time.
 */
export function withChosenDrying(parameters: Values): Values {
  const { dryLevel, dryTimeMM, steamLevel } = parameters;
  if (dryLevel === BY_TIME && (isOn(dryTimeMM) || isOn(steamLevel))) return { ...parameters, dryLevel: OFF };
  return isOn(dryLevel) && isOn(dryTimeMM) ? { ...parameters, dryTimeMM: OFF } : parameters;
}

export function activeDrying<Selected extends ProgramCommand>(
  dries: boolean,
  selected: Selected,
  hasLevelEleven = false,
) {
  const { dryLevel } = selected.command.parameters;
  const none = hasLevelEleven ? BY_TIME : OFF;
  return withParameters(
    selected,
    dries
      ? { dryProgFlag: ON, dryLevel: Number(dryLevel) ? dryLevel : none }
      : { dryProgFlag: OFF, dryLevelAllowed: OFF, dryTime: OFF, dryLevel: none },
  );
}

export const activeDryTimeMMForTD = <Selected extends ProgramCommand>(selected: Selected, minutes: string) =>
  withParameters(selected, { dryTimeMM: minutes, remainingTimeMM: minutes });

export const hasDryLevelAllowedFunc = (
  record: { parameters?: Values; command?: { parameters?: Values } } | undefined,
) => (record?.command ?? record)?.parameters?.dryLevelAllowed;
