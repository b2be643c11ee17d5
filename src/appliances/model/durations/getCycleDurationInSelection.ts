import type { ApplianceCommands, CommandDefinition, ParameterDefinition } from '../ApplianceCommands';
import { isLC, isTD } from '../ApplianceType';
import { withoutUnit } from '../laundryUnits';
import { getWashingTypeFromParams, isSet, WashingTypes } from './WashingTypes';

/** From the value of the parameter that the table is named after to minutes. */
type Table = Readonly<Record<string, number | string | undefined>>;

/**
 * The durations in the dictionary: `remainingTime` is that of the default values, and the tables contain the drying
 * times. These are added to the washing, or are the whole duration of a drying program.
 */
interface RemainingTimes {
  remainingTime?: ParameterDefinition;
  dryLevel?: Table;
  dryTime?: Table;
  dryTimeMM?: Table;
  reminingTimeDryTimeMM?: Table;
  /** By parameter: the minutes that a value adds to the proposed time, or takes from it. */
  added?: Readonly<Record<string, Table>>;
}

type Values = Readonly<Record<string, unknown>>;

const minutesOf = (value: unknown) => (Number(value) > 0 && Number.isFinite(Number(value)) ? Number(value) : undefined);

function dryingMinutes({ dryLevel, dryTime, dryTimeMM, remainingTimeMM }: Values, times: RemainingTimes) {
  const entry = (table: Table | undefined, index: unknown) =>
    isSet(index) ? minutesOf(table?.[String(index)]) : undefined;
  return (
    (isSet(remainingTimeMM) ? undefined : (entry(times.dryLevel, dryLevel) ?? entry(times.dryTime, dryLevel))) ??
    entry(times.dryTime, dryTime) ??
    minutesOf(remainingTimeMM) ??
    entry(times.reminingTimeDryTimeMM, dryTimeMM) ??
    entry(times.dryTimeMM, dryTimeMM)
  );
}

const addedMinutes = (values: Values, { added = {} }: RemainingTimes) =>
  Object.entries(added).reduce((sum, [name, table]) => sum + (Number(table[String(values[name])]) || 0), 0);

/**
 * The minutes that a program takes with these values; undefined when the dictionary doesn't contain them. All durations
 * of programs are computed here. The model and synchronised cycles have no effect so far.
 */
export function getCycleDurationInSelection(
  applianceType: string | undefined,
  parameters: Values,
  ancillaryParameters: Values,
  program: CommandDefinition,
  _commands?: Pick<ApplianceCommands, 'applianceModel' | 'options'>,
  _hasSynCycleRemainingTimes = false,
  isOnlyWashing = false,
): number | undefined {
  const times = (program.remainingTimes ?? {}) as RemainingTimes;
  const values = isLC(applianceType) ? withoutUnit(parameters) : parameters;
  // For a garment cabinet the duration is a parameter of the program.
  const proposed =
    minutesOf(values.cycleTime) ?? minutesOf(times.remainingTime?.fixedValue ?? times.remainingTime?.defaultValue);
  const own = proposed && (minutesOf(proposed + addedMinutes(values, times)) ?? proposed);
  const { programType } = isLC(applianceType) ? withoutUnit(ancillaryParameters) : ancillaryParameters;

  switch (isTD(applianceType) ? WashingTypes.DRY : getWashingTypeFromParams(programType, values)) {
    case WashingTypes.DRY:
    case WashingTypes.SD:
      return dryingMinutes(values, times) ?? own;
    case WashingTypes.WASH_PLUS_DRY:
      return own && own + (isOnlyWashing ? 0 : (dryingMinutes(values, times) ?? 0));
    default:
      return own;
  }
}
