/*
 * Lists the recipes that use a probe, with a fixed request instead of the user's filter. The pages
 * are the same filtered recipes in the store that other lists search into, so they are cleared on
 * mount before the first page is requested.
 */
import { useEffect, useEffectEvent } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { HobProbe } from '@/generated/icons/hob';
import { hobsSlice } from '../../state/hobsSlice';
import { SectionHeader } from '../SectionHeader';
import { useOpenRecipe } from '../useOpenRecipe';
import { RecipeGrid } from './RecipeGrid';

const { actions, selectors } = hobsSlice;

/** For a probe without an appliance: the dishes that are cooked to a core temperature. */
export function ProbeRecipes() {
  const dispatch = useAppDispatch();
  const pages = useAppSelector(selectors.getFilteredRecipes);
  const openRecipe = useOpenRecipe();
  // The grid calls this with the number of recipes loaded so far. The flag has to be in each
  // request, or later pages would contain other dishes.
  const loadPage = (offset: number) => dispatch(actions.sendFilters({ offset, withProbe: true }));
  const begin = useEffectEvent(() => {
    dispatch(actions.resetFilteredRecipes());
    loadPage(0);
  });
  // Runs on mount; `begin` is an effect event and therefore not a dependency.
  useEffect(() => begin(), []);

  return (
    <PageFrame title={translate('IH.DASHBOARD_MENU.RECIPES')} isScrollable={false}>
      <RecipeGrid
        pages={pages}
        request="search"
        loadPage={loadPage}
        onPress={openRecipe}
        header={<SectionHeader icon={HobProbe} title={translate('IH.COMMON.WITH_PROBE')} count={pages.total} />}
        emptyState={{ illustrationName: 'GROCERIES', description: translate('OV.EMPTY_STATE.NO_SEARCH_RECIPE_RESULT') }}
      />
    </PageFrame>
  );
}
