/*
 * Turns an earlier start into a request that can be sent again. The payload is built from the
 * command, the oven and its programs, then adjusted if the start was a recipe, and finally wrapped
 * by requestOf.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { requestOf } from '@/appliances/model/CommandPayload';
import type { CookingCommand } from '../model/CookingCommand';
import { withRecipeNumber } from '../model/withRecipeNumber';
import { getOVpayload } from '../ovenPayloads';

interface Earlier {
  command: CookingCommand;
  /** The recipe's reference, such as "83#OV". */
  recipe?: string;
  title: string;
}

interface Owner {
  oven: Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'brand'>;
  programs: ApplianceCommands;
  options?: Record<string, string> | null;
}

/** The request that repeats an earlier start from its card. */
export function repeatedStart({ command, recipe, title }: Earlier, { oven, programs, options }: Owner) {
  // With a recipe such as "83#OV", the payload's parameters go through withRecipeNumber and its
  // recipeId is replaced by the reference; otherwise the payload stays as built.
  const payload = getOVpayload({ command }, 'startProgram', programs, oven, options, {}, false, title);
  return requestOf(
    recipe ? { ...payload, parameters: withRecipeNumber(payload.parameters, recipe), recipeId: recipe } : payload,
  );
}
