import type { NamedValue } from '../Appliance';
import type { ApplianceCommands, CommandDefinition } from '../ApplianceCommands';
import { mapCommandParameters } from '../commandValues';
import { keepSame } from '../keepSame';
import { getCycleDurationInSelection } from './getCycleDurationInSelection';
import { getWashingTypeFromParams, WashingTypes } from './WashingTypes';

type Values = Readonly<Record<string, unknown>>;

/** The minutes of a program: as normally shown, and those of the whole cycle when it also or only dries. */
export interface Durations {
  standard?: number;
  'W+D'?: number;
  D?: number;
}

interface OneProgram {
  applianceType: string | undefined;
  remainingTimes?: unknown;
  attributes?: NamedValue[];
  options?: Record<string, string>;
  dictionaryParams: Pick<CommandDefinition, 'parameters' | 'ancillaryParameters'>;
  /** Values in place of the program's own. */
  payload?: { parameters?: Values; ancillaryParameters?: Values };
}

/** A washer-dryer's program that can dry is normally shown with the time of its washing. */
export function calculateOneProgramsDuration(program: OneProgram): Durations {
  const { applianceType, remainingTimes, attributes, options, dictionaryParams, payload } = program;
  const ancillaries = payload?.ancillaryParameters ?? mapCommandParameters(dictionaryParams.ancillaryParameters);
  const parameters = payload?.parameters ?? mapCommandParameters(dictionaryParams.parameters);
  const washingType = getWashingTypeFromParams(ancillaries.programType, parameters);
  const isWashingAndDrying = washingType === WashingTypes.WASH_PLUS_DRY;
  const minutes = (isOnlyWashing: boolean) =>
    getCycleDurationInSelection(
      applianceType,
      parameters,
      ancillaries,
      { remainingTimes },
      { applianceModel: { attributes }, options },
      false,
      isOnlyWashing,
    );
  return {
    standard: minutes(applianceType === 'WD' && isWashingAndDrying),
    ...(isWashingAndDrying && { 'W+D': minutes(false) }),
    ...(washingType === WashingTypes.DRY && { D: minutes(false) }),
  };
}

type TimedProgram = CommandDefinition & { duration?: number };

interface ProgramSelection {
  applianceType: string | undefined;
  applianceCommands?: ApplianceCommands;
  programList: Readonly<Record<string, TimedProgram | undefined>>;
  /** What is chosen now; each field stands in place of the program's own. */
  payload?: {
    applianceType?: string;
    applianceCommands?: ApplianceCommands;
    item?: CommandDefinition;
    commandParametersPayload?: Values;
    commandAncillaryParameters?: Values;
    hasSynCycleRemainingTimes?: boolean;
    isOnlyWashing?: boolean;
    forceUpdate?: boolean;
  };
  specificProgramName?: string;
}

const isSame = (chosen: Values | undefined, own: Values) => keepSame(own, chosen) === own;

/** Gives a program its `duration` anew where something other than its own values is chosen. */
export function calculateProgramsDuration(selection: ProgramSelection): Record<string, TimedProgram> {
  const { applianceType, applianceCommands, programList, payload = {}, specificProgramName } = selection;

  const timed = (name: string, program: TimedProgram): TimedProgram => {
    const parameters = mapCommandParameters(program.parameters);
    const ancillaries = mapCommandParameters(program.ancillaryParameters);
    const isChanged =
      payload.forceUpdate ||
      !isSame(payload.commandAncillaryParameters, ancillaries) ||
      !isSame(payload.commandParametersPayload, parameters);
    if (!isChanged || (specificProgramName && specificProgramName !== name)) return { ...program };
    const duration = getCycleDurationInSelection(
      payload.applianceType ?? applianceType,
      payload.commandParametersPayload ?? parameters,
      payload.commandAncillaryParameters ?? ancillaries,
      payload.item ?? program,
      payload.applianceCommands ?? applianceCommands,
      payload.hasSynCycleRemainingTimes,
      payload.isOnlyWashing,
    );
    return { ...program, ...(duration && { duration }) };
  };

  return Object.fromEntries(
    Object.entries(programList).flatMap(([name, program]) => (program ? [[name, timed(name, program)]] : [])),
  );
}

const whole: readonly unknown[] = [WashingTypes.WASH_PLUS_DRY, WashingTypes.WASH_PLUS_DRY_PLUS_STEAM];

/** The duration to show for a program of this type; `isWashingFilter` asks for the washing alone. */
export function getCorrectCycleDuration(shown: {
  durations: Durations | null | undefined;
  programType?: unknown;
  isWashingFilter?: boolean;
}): number | null {
  const { durations, programType, isWashingFilter } = shown;
  if (!durations) return null;
  if (whole.includes(programType) && !isWashingFilter && 'W+D' in durations) return durations['W+D'] ?? null;
  if (programType === WashingTypes.DRY && 'D' in durations) return durations.D ?? null;
  return durations.standard ?? null;
}
