import type { CommandPayload } from '@/appliances/model/CommandPayload';

type Parameters = CommandPayload['parameters'];

/** The number of the recipe "83#OV": the only value that the appliance expects as a number. */
export function withRecipeNumber(parameters: Parameters, idRef = ''): Parameters {
  const digits = idRef.replace(/\D/g, '');
  return digits ? Object.assign({ ...parameters }, { recipeId: Number(digits) }) : parameters;
}
