import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isTD, isWashing } from '@/appliances/model/ApplianceType';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { calculateEnergyLabel, calculateEnergyLabelTD, toLevel } from './energyLabels';

type Values = Readonly<Record<string, unknown>>;

function defaultTemperature({ typology, defaultValue, fixedValue, enumValues }: ParameterDefinition = {}) {
  if (typology === 'enum') return Number(defaultValue ?? enumValues?.at(-1)) || 0;
  if (typology === 'fixed') return Number(fixedValue) || 0;
  return (typology === 'range' && Number(defaultValue)) || 0;
}

export function getCycleEnergyLevel(
  minutes: number | undefined,
  selected: CommandSource | null | undefined,
  temp: ParameterDefinition | undefined,
  fallbackContribution?: number,
  applianceType?: string,
  dryLevel?: unknown,
  dryTime?: unknown,
  programName?: string,
) {
  if (isTD(applianceType) && (dryLevel || dryTime)) return calculateEnergyLabelTD(dryLevel, dryTime, programName);
  const { parameters, ancillaryParameters } = selected?.command ?? {};
  const contribution = Number(ancillaryParameters?.tempContribution || fallbackContribution) || 0;
  const proposed = defaultTemperature(temp);
  return calculateEnergyLabel(
    minutes ?? NaN,
    contribution,
    proposed,
    selected ? Number(parameters?.temp) || 0 : proposed,
  );
}

/** The label that the dictionary states. It holds for as long as nothing is changed. */
export const getDefaultEnergyValues = (ancillaries: Values | undefined, isChanged: boolean, applianceType?: string) =>
  (!isChanged && isWashing(applianceType) && Number(ancillaries?.energyLabel)) || undefined;

/** The stated label, moved by as much as another temperature moves the computed one: only a real change shows. */
export function getEnergyLabelValue(
  minutes: number | undefined,
  chosenTemp: unknown,
  temp: ParameterDefinition | undefined,
  { energyLabel, tempContribution }: Values = {},
) {
  const proposed = defaultTemperature(temp);
  const at = (degrees: number) => calculateEnergyLabel(minutes ?? NaN, Number(tempContribution), proposed, degrees);
  const chosen = at(Number(chosenTemp) || 0);
  return Number(energyLabel) > 0 ? toLevel(Number(energyLabel) + chosen - at(proposed)) : chosen;
}
