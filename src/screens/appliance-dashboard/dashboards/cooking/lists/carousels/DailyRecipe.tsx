/*
 * Draws the recipe that the parent passes in, a skeleton while the request for it is running, or
 * nothing. The component registers the request itself, but the result comes back through the
 * `recipe` prop, so the parent has to read it from the store.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { Box } from '@/_shared/design-system/components/Box';
import { EditorialSkeleton } from '@/_shared/design-system/components/cards/EditorialSkeleton';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { Recipe } from '@/services/model/records/Recipe';
import { RecipeTile } from '../../cards/RecipeTile';
import { hobsSlice } from '../../state/hobsSlice';
import { hasKeptDiet } from '../../state/keptDiet';
import { openAllRecipes } from '../openAllRecipes';
import { SectionHeader } from '../SectionHeader';
import { useOpenRecipe } from '../useOpenRecipe';
import { useRequestStatus } from '../useRequestStatus';

/** The recipe of the day, or nothing if there is none. It can't be chosen by a diet, so those who keep one don't get it. */
export function DailyRecipe({ recipe, hasLink }: { recipe: Recipe | undefined; hasLink?: boolean }) {
  const dispatch = useAppDispatch();
  const isLoading = useRequestStatus('dailyRecipe') === 'loading';
  // React needs the same hooks on each render, so they all come before the early return. The
  // request is therefore registered even if a kept diet hides the section.
  useKeptFresh(() => dispatch(hobsSlice.actions.retrieveDailyRecipe()), useMacAddress());
  const openRecipe = useOpenRecipe();
  const isUnsuited = useAppSelector(hasKeptDiet);
  // The loading status matters only without a recipe, so one that's already here stays visible
  // during a reload. If a request ends without a recipe, the section disappears and offers no
  // retry.
  if (isUnsuited || (!recipe && !isLoading)) return null;

  const link = { label: translate('IH.RECIPES.ALL_RECIPES'), onPress: openAllRecipes, testID: 'All Recipes' };
  return (
    <Box gap={8} testID="daily-recipe">
      <SectionHeader title={translate('IH.RECIPES.RECIPE_OF_THE_DAY')} link={hasLink ? link : undefined} />
      {recipe ? (
        <RecipeTile recipe={recipe} onPress={openRecipe} isFeatured />
      ) : (
        <EditorialSkeleton width="100%" image title description />
      )}
    </Box>
  );
}
