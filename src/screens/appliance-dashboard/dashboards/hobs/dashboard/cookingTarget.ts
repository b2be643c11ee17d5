import { programOf } from '../hobPayload';
import type { Hob } from '../model/Hob';
import type { HobCard } from '../model/hobCards';
import { cooksWithProbe, isRecipeProgram, isSpecialProgram, portionsOf, type HobProgram } from '../model/HobProgram';
import { getSumOfAllDurationPhase } from '../model/phases';
import type { CookingParams } from '../model/routes';

/**
 * Rebuilds the card's command from the program's definition, with the card's values. Values that aren't in the
 * definition are kept.
 */
function payloadOf(hob: Hob, { command, recipe, ownRecipe }: HobCard): HobProgram {
  if (recipe || ownRecipe || isSpecialProgram(command)) return command;
  const built = programOf(hob, command.programName, { probe: cooksWithProbe(command) });
  return built
    ? { ...built, parameters: command.parameters, ancillaryParameters: command.ancillaryParameters }
    : command;
}

/** If a coil was pressed, the program's own values have priority instead. */
export function payloadOfCoil(hob: Hob, { command }: HobCard): HobProgram {
  const built = !isRecipeProgram(command) && programOf(hob, command.programName, { probe: cooksWithProbe(command) });
  return { ...command, ...built };
}

export const cookingParams = (hob: Hob, card: HobCard, sendCommandPayload = payloadOf(hob, card)): CookingParams => ({
  command: { commandName: 'startProgram', applianceMacAddress: hob.macAddress, sendCommandPayload },
  isUcreate: !!card.ownRecipe,
  nPeople: portionsOf(card.command),
  durationGuidedCooking: getSumOfAllDurationPhase(card.command.parameters),
  recipeId: card.ownRecipe?.id ?? card.recipe?.id_ref,
});
