import { withParameters, type ProgramCommand, type Values } from '../ProgramCommand';
import { OFF, ON } from '../values';

/** The dry level that tells a dryer of the 4k1 line to dry by time. */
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

export const activeDryTimeMMForTD = <Selected extends ProgramCommand>(selected: Selected, minutes: string) =>
  withParameters(selected, { dryTimeMM: minutes, remainingTimeMM: minutes });

export const hasDryLevelAllowedFunc = (
  record: { parameters?: Values; command?: { parameters?: Values } } | undefined,
) => (record?.command ?? record)?.parameters?.dryLevelAllowed;
