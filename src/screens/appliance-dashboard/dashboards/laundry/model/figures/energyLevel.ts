import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isWashing } from '@/appliances/model/ApplianceType';
import { calculateEnergyLabel, toLevel } from './energyLabels';

type Values = Readonly<Record<string, unknown>>;

function defaultTemperature({ typology, defaultValue, fixedValue, enumValues }: ParameterDefinition = {}) {
  if (typology === 'enum') return Number(defaultValue ?? enumValues?.at(-1)) || 0;
  if (typology === 'fixed') return Number(fixedValue) || 0;
  return (typology === 'range' && Number(defaultValue)) || 0;
}

/** The energy label in the program's definition. It's only valid for the default settings. */
export const getDefaultEnergyValues = (ancillaries: Values | undefined, isChanged: boolean, applianceType?: string) =>
  (!isChanged && isWashing(applianceType) && Number(ancillaries?.energyLabel)) || undefined;

/** Adjusts the defined label by the difference that the changed temperature makes in the calculated label. */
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
