import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useMultilevelChoice } from '../../multilevel/useMultilevelChoice';
import type { RecipeDetailParams } from '../model/routes';
import type { RecipeFacts } from '../useRecipeFacts';

/** In multilevel cooking a recipe isn't started by itself but added to a shelf. */
export function MultilevelChoice({ facts, params }: { facts: RecipeFacts; params: RecipeDetailParams }) {
  const button = useMultilevelChoice(params)(facts.recipe, facts.portions);
  return button && <ActionButton {...button} isFullWidth />;
}
