/*
 * Requests the assisted recipes on mount and lists what the store holds, in one section per
 * course. The stored list decides what is drawn: once it has an entry the recipes are shown, and
 * the request's status counts only while it's empty. Pressing a card requests that recipe's
 * details and moves to the detail page without waiting for them.
 */
import { useEffect } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { Recipe } from '@/services/model/records/Recipe';
import { refrigeratorSlice } from '../../../refrigerators/state/refrigeratorSlice';
import { useRequestStatus } from '../useRequestStatus';
import { RecipeCard } from './RecipeCard';

const { actions, selectors } = refrigeratorSlice;

/**
 * Returns a text key in either case, so the result serves both to compare recipes and as the
 * translated section title.
 */
const courseOf = ({ course }: Recipe) => course ?? 'GLOBALS.GENERAL.OTHERS';

/** The recipes with steps that the refrigerator does, grouped by course. */
export function AssistedRecipes() {
  const dispatch = useAppDispatch();
  const recipes = useAppSelector(selectors.getRefRecipeStored);
  const status = useRequestStatus('assistedRecipes');
  // An effect may return only a cleanup function or nothing, so `void` drops what dispatch
  // returns.
  useEffect(() => void dispatch(actions.retrieveAllRecipes()), [dispatch]);

  function open(recipe: Recipe) {
    dispatch(actions.retrieveAssistedRecipeDetail({ id: recipe.idRef }));
    NavigationService.navigate('AssistedRecipeDetail', { id: recipe.idRef });
  }

  // A Set keeps the order of insertion, so the sections follow the first recipe of each course:
  // courses A, B, A give the sections A and B, with both A recipes in the first. While the list is
  // empty, a missing status becomes 'empty', which leads to the empty state.
  return (
    <PageFrame
      title={translate('IH.DASHBOARD_MENU.RECIPES')}
      subtitle={translate('ASSISTED_RECIPES_LIST.SUBTITLE')}
      status={recipes.length > 0 ? undefined : (status ?? 'empty')}
      onRetry={() => dispatch(actions.retrieveAllRecipes())}
      emptyState={{ illustrationName: 'GROCERIES', description: translate('IH.EMPTY_STATE.NO_RECIPES') }}
    >
      <Box gap={24} paddingBottom={80}>
        {[...new Set(recipes.map(courseOf))].map((course) => (
          <Box key={course} gap={16}>
            <Box gap={8}>
              <SectionTitle variant="body_md_bold">{translate(course)}</SectionTitle>
              <Box height={1} backgroundColor={colors.lightGray} />
            </Box>
            {recipes
              .filter((recipe) => courseOf(recipe) === course)
              .map((recipe) => (
                <RecipeCard key={recipe.idRef} recipe={recipe} onPress={() => open(recipe)} />
              ))}
          </Box>
        ))}
      </Box>
    </PageFrame>
  );
}
