/*
 * Stacks the recipe of the day, a selection of recipes and the favourites, all fed by
 * `useRetrieveRecipes`. The middle section is drawn in every state, and NoRecipes fills it while
 * its list is empty. The other two can drop out: the recipe of the day decides that for itself,
 * and the favourites need at least one entry. Both carousels open a recipe with the same handler.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { IconRecipes } from '@/generated/icons/kit';
import { NotLoadedNote } from '../../../../contents-only/components/NotLoadedNote';
import { getGroupedArrayCarousel } from '../model/recipeEntries';
import { openAllRecipes } from '../openAllRecipes';
import { SectionHeader } from '../SectionHeader';
import { useOpenRecipe } from '../useOpenRecipe';
import { useRequestStatus } from '../useRequestStatus';
import { DailyRecipe } from './DailyRecipe';
import { EmptyRecipesCard } from './EmptyRecipesCard';
import { RecipesCarousel } from './RecipesCarousel';
import { useRetrieveRecipes } from './useRetrieveRecipes';

/** Shown while there are no recipes. */
function NoRecipes({ onRetry }: { onRetry: () => void }) {
  const status = useRequestStatus('search');
  // This is drawn only for an empty list. Without a status there's nothing to wait for or to
  // retry, so the empty list counts as the answer.
  if (!status) return <EmptyRecipesCard text="IH.EMPTY_STATE.NO_RECIPES" />;
  if (status === 'loading') return <SkeletonBlock height={200} borderRadius={10} />;
  // Any status other than 'loading' is treated as a failed load. The retry passed in requests the
  // recipe of the day again along with the search.
  return <NotLoadedNote title="CONTENTS.NO_RECIPES" onRetry={onRetry} />;
}

/** The recipe of the day, a few others, the favourites, and a link to the full list. */
export function RecipesCollection() {
  const { dailyRecipes, filteredRecipes, favoriteRecipes, retry } = useRetrieveRecipes();
  const openRecipe = useOpenRecipe();
  const seeAll = { label: translate('GLOBALS.GENERAL.SEE_ALL'), onPress: openAllRecipes, testID: 'All Recipes' };
  const openFavourites = () => NavigationService.navigate('AllFavoriteRecipes');
  const seeFavourites = { label: seeAll.label, onPress: openFavourites, testID: 'all-favourites' };
  // The header shows `total`, not the length of `data`, so its number can differ from the number
  // of tiles. The favourites have no separate total and use the length of their list.
  const { data, total } = filteredRecipes;
  return (
    <Box gap={20}>
      <DailyRecipe recipe={dailyRecipes} />
      <Box gap={8} minHeight={200}>
        <SectionHeader icon={IconRecipes} title={translate('IH.DASHBOARD_MENU.RECIPES')} count={total} link={seeAll} />
        {data.length > 0 ? (
          <RecipesCarousel data={getGroupedArrayCarousel(data)} onItemPress={openRecipe} titleRows={2} />
        ) : (
          <NoRecipes onRetry={retry} />
        )}
      </Box>
      {favoriteRecipes.length > 0 && (
        <Box gap={8}>
          <SectionHeader
            icon={GlyphMap['heart-outline']}
            title={translate('IH.RECIPES.FAVORITES')}
            count={favoriteRecipes.length}
            link={seeFavourites}
          />
          <RecipesCarousel data={getGroupedArrayCarousel(favoriteRecipes)} onItemPress={openRecipe} titleRows={2} />
        </Box>
      )}
    </Box>
  );
}
