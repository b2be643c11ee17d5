import { DRY_KEYS } from '../engine/model/definitions';
import type { CommandSource, Values } from '../engine/model/ProgramCommand';
import { OFF, ON, without } from '../engine/model/values';
import { paramsChanged } from './paramsChanged';

/** Whether the appliance's quick cleaning has made other values of a program's: its figures are estimates then. */
export function showEstimatedLabel(
  program: { parametersFlat?: Values },
  running: CommandSource,
  comparesDrying = false,
) {
  const values = running.command?.parameters ?? {};
  const leftOut = comparesDrying ? DRY_KEYS.filter((key) => values[key] === OFF) : [];
  const compared = without(program.parametersFlat ?? {}, 'aiQuickCleanStatus', ...leftOut);
  return values.aiQuickCleanStatus === ON && paramsChanged(compared, values);
}
