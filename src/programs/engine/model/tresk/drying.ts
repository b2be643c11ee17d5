import { withParameters, type ProgramCommand, type Values } from '../ProgramCommand';
import { OFF, ON } from '../values';

/** With this level a dryer of the 4k1 line dries by time. */
export const BY_TIME = '11';

export function activeDrying<Selected extends ProgramCommand>(
  isOn: boolean,
  selected: Selected,
  hasLevelEleven = false,
) {
  const { dryLevel } = selected.command.parameters;
  const none = hasLevelEleven ? BY_TIME : OFF;
  return withParameters(
    selected,
    isOn
      ? { dryProgFlag: ON, dryLevel: Number(dryLevel) ? dryLevel : none }
      : { dryProgFlag: OFF, dryLevelAllowed: OFF, dryTime: OFF, dryLevel: none },
  );
}

/** Where no level is chosen, the one that the program allows. */
export const activeDryLevelDefault = <Selected extends ProgramCommand>(
  selected: Selected,
  dryLevel: string | undefined,
  allowed: string | undefined,
) =>
  dryLevel === OFF || (!dryLevel && allowed)
    ? withParameters(selected, { dryLevelAllowed: allowed, dryLevel: allowed })
    : selected;

export const activeDryTimeMMForTD = <Selected extends ProgramCommand>(selected: Selected, minutes: string) =>
  withParameters(selected, { dryTimeMM: minutes, remainingTimeMM: minutes });

export const hasDryLevelAllowedFunc = (
  record: { parameters?: Values; command?: { parameters?: Values } } | undefined,
) => (record?.command ?? record)?.parameters?.dryLevelAllowed;
