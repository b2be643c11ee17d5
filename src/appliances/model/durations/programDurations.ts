/*
 * Calculates the durations stored with one program by asking the selection function up to twice
 * with the same values, with and without the drying share. Values come from the payload if it has
 * them, otherwise from the defaults of the definitions.
 */
import type { NamedValue } from '../Appliance';
import type { CommandDefinition, Durations } from '../ApplianceCommands';
import { mapCommandParameters } from '../commandValues';
import { getCycleDurationInSelection } from './getCycleDurationInSelection';
import { getWashingTypeFromParams, WashingTypes } from './WashingTypes';

type Values = Readonly<Record<string, unknown>>;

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
  // A payload's set replaces the defaults as a whole; the two aren't merged, so a name missing
  // there has no value.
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
  // With 155 minutes of washing and 140 of drying, a WD gets `standard` 155 and `W+D` 295. A
  // program of type SD gets `standard` only.
  return {
    standard: minutes(applianceType === 'WD' && isWashingAndDrying),
    ...(isWashingAndDrying && { 'W+D': minutes(false) }),
    ...(washingType === WashingTypes.DRY && { D: minutes(false) }),
  };
}
