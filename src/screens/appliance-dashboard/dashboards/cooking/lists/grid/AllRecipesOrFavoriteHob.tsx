/*
 * Shows the seasonal recipes from the store in the shared grid, without any filter.
 * `useSeasonalRecipes` supplies the function that requests a page, and the grid calls it for
 * further pages and retries. The `request` name has to belong to the same request as the pages, or
 * the grid would show another list's loading state.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { hobsSlice } from '../../state/hobsSlice';
import { useSeasonalRecipes } from '../seasonal/useSeasonalRecipes';
import { SectionHeader } from '../SectionHeader';
import { useOpenRecipe } from '../useOpenRecipe';
import { RecipeGrid } from './RecipeGrid';

/** All seasonal recipes. */
export function AllRecipesOrFavoriteHob() {
  const seasonalRecipes = useAppSelector(hobsSlice.selectors.getSeasonalRecipes);
  const loadPage = useSeasonalRecipes();
  const openRecipe = useOpenRecipe();
  const title = translate('IH.RECIPES.NEW_SEASONAL_RECIPES');
  return (
    <PageFrame title={translate('IH.DASHBOARD_MENU.RECIPES')} isScrollable={false}>
      <RecipeGrid
        pages={seasonalRecipes}
        request="seasonalRecipes"
        loadPage={loadPage}
        onPress={openRecipe}
        header={<SectionHeader icon="icon.cross.sun" title={title} count={seasonalRecipes.total} />}
        emptyState={{ illustrationName: 'GROCERIES', description: translate('OV.EMPTY_STATE.NO_SEARCH_RECIPE_RESULT') }}
      />
    </PageFrame>
  );
}
