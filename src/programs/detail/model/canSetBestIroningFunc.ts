import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isTD } from '@/appliances/model/ApplianceType';
import { isGiven } from '../../engine/model/values';

export const hasBestIronValueTD = (type: string | undefined, value: unknown) => isTD(type) && isGiven(value);
export const hasAnticreaseValueTD = hasBestIronValueTD;

/** Easy ironing works by choosing a dryness, so the program has to leave that open. */
export function canSetBestIroningFunc({ parameters }: Pick<CommandDefinition, 'parameters'>) {
  const { typology, minimumValue, maximumValue, enumValues = [] } = parameters?.dryLevel ?? {};
  if (typology === 'range') return Number(minimumValue) >= 0 && Number(maximumValue) >= 1;
  return typology === 'enum' && enumValues.length >= 2;
}
