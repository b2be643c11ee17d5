import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isTD } from '@/appliances/model/ApplianceType';
import { isGiven } from '../../engine/model/values';

export const hasBestIronValueTD = (type: string | undefined, value: unknown) => isTD(type) && isGiven(value);

/** Easy ironing sets the dryness, so it's only possible where the program's dryness isn't fixed. */
export function canSetBestIroningFunc({ parameters }: Pick<CommandDefinition, 'parameters'>) {
  const { typology, minimumValue, maximumValue, enumValues = [] } = parameters?.dryLevel ?? {};
  if (typology === 'range') return Number(minimumValue) >= 0 && Number(maximumValue) >= 1;
  return typology === 'enum' && enumValues.length >= 2;
}
