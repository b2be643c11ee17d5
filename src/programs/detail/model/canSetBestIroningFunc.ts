import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';

/** Easy ironing works by choosing a dryness, so the program has to leave that open. */
export function canSetBestIroningFunc({ parameters }: Pick<CommandDefinition, 'parameters'>) {
  const { typology, minimumValue, maximumValue, enumValues = [] } = parameters?.dryLevel ?? {};
  if (typology === 'range') return Number(minimumValue) >= 0 && Number(maximumValue) >= 1;
  return typology === 'enum' && enumValues.length >= 2;
}
