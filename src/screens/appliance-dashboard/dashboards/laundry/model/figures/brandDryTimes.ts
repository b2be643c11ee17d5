/*
 * Reads a dryer's chosen time and its proposed default from the place that its brand uses. An
 * unknown brand takes a different branch in each function.
 */
import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { Brand } from '@/appliances/model/Brand';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

// Each brand keeps a dryer's time in another place.

export function getDryTimeDefaultValue(
  brand: string | undefined,
  { dryTime, dryTimeMM }: ParameterDefinitions = {},
  { dryTimeMM: minutes }: ParameterDefinitions = {},
  fallback: string | number = '',
) {
  // Only a range counts here; anything else gives undefined, as `fallback` serves the other brand
  // alone.
  if (brand !== Brand.tresk) return minutes?.typology === 'range' ? minutes.defaultValue : undefined;
  if (dryTime?.typology === 'range') return dryTime.defaultValue;
  return dryTimeMM?.typology === 'enum' ? dryTimeMM.defaultValue : fallback;
}

export function getTDdryTimeValue(brand: string | undefined, selected: CommandSource | null | undefined) {
  const { parameters = {}, ancillaryParameters = {} } = selected?.command ?? {};
  if (brand !== Brand.pelva && brand !== Brand.mordan) return parameters.dryTime;
  // Ancillary 90 beats 30 among the parameters.
  return ancillaryParameters.dryTimeMM ?? parameters.remainingTimeMM ?? parameters.dryTimeMM;
}
