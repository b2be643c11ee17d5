/*
 * Makes the button that puts a recipe, with its portions, into the active oven's session. The
 * route's parameters decide whether it adds a dish, updates one or isn't there at all. A press
 * stores the dish and then moves on to the management screen.
 */
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { recipesSlice } from '../state/recipesSlice';
import { SHELVES } from './model/dishes';
import type { RecipeDetailParams } from '../detail/model/routes';
import { getSession } from './state/multilevelFacts';

/** The button on a recipe's page that adds it to a shelf. A dish that is already cooking has none. */
export function useMultilevelChoice(params: RecipeDetailParams) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const session = useAppSelector(getSession);
  // The index counts only together with the flag. Undefined means that a new dish is added.
  const index = params.isRecipeMultiLevelCookingAlreadySelected ? params.indexToModifyMultilevelCooking : undefined;

  return (recipe: RecipeRecord, selectedPortions: number): ButtonRecord | undefined => {
    if (params.noAddRecipeToMultilevelCookingSession) return undefined;
    // A full oven blocks only adding: with four dishes stored, one of them can still be updated,
    // as that takes no further shelf.
    const isFull = index === undefined && session.length >= SHELVES;
    return {
      label: translate(index === undefined ? 'MULTILEVEL.ADD_DISH' : 'MULTILEVEL.UPDATE_DISH'),
      isDisabled: isFull,
      disabledReason: translate('MULTILEVEL.FULL'),
      onPress() {
        const dish = { macAddress, recipe: { ...recipe, selectedPortions }, index };
        dispatch(recipesSlice.actions.storeRecipeMultilevelCookingRecipesSession(dish));
        // Leaves the recipe's page first, so that the management screen doesn't open on top of it.
        NavigationService.goBack();
        NavigationService.navigate('MultilevelCookingScreenManagement');
      },
      testID: 'add-dish',
    };
  };
}
