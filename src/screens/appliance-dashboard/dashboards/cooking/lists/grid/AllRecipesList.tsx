/*
 * One component serves three screens, and `kind` selects the pages in the store, the count, the
 * loader and the header. The first page is requested from an effect; `RecipeGrid` then asks for
 * further pages and retries through the same `loadPage`. The full list and the favourites share
 * the filtered recipes in the store, so starting one of them replaces what the other had loaded.
 * The videos have their own pages.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { demoSlice } from '@/appliances/state/demoSlice';
import { GlyphMap } from '@/generated/icons/glyphs';
import { IconRecipes } from '@/generated/icons/kit';
import { hobsSlice } from '../../state/hobsSlice';
import { QuickFilters } from '../filters/QuickFilters';
import { useRecipeSearch } from '../filters/useRecipeSearch';
import { SectionHeader } from '../SectionHeader';
import { useOpenRecipe } from '../useOpenRecipe';
import { emptyListOf } from './emptyListOf';
import { EnumAllRecipes } from '../model/EnumAllRecipes';
import { RecipeGrid } from './RecipeGrid';

interface AllRecipesListProps {
  kind: EnumAllRecipes;
  isSnapAndCook?: boolean;
  /** The first page has already been requested. */
  fromFiltersPage?: boolean;
}

const { actions, selectors } = hobsSlice;

const headers = {
  ALL: { icon: IconRecipes, title: 'IH.RECIPES.ALL_RECIPES' },
  FAVORITE: { icon: GlyphMap['heart-outline'], title: 'IH.RECIPES.YOUR_FAVORITES' },
  WITH_VIDEO: { icon: GlyphMap.play, title: 'IH.HEADER_NAME.VIDEO_RECIPES' },
};

/** The recipes of the active appliance: all that match the filter, the favourites, or those with a video. */
export function AllRecipesList({ kind, isSnapAndCook = false, fromFiltersPage }: AllRecipesListProps) {
  const dispatch = useAppDispatch();
  const isVideo = kind === EnumAllRecipes.WITH_VIDEO;
  const pages = useAppSelector(isVideo ? selectors.getVideoRecipes : selectors.getFilteredRecipes);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const search = useRecipeSearch(isSnapAndCook);
  const openRecipe = useOpenRecipe(isSnapAndCook);

  // For the full list the total is preferred: with 20 of 300 recipes loaded, the header says 300.
  // In demo mode, or with a total of 0, it's the number loaded.
  const list = {
    ALL: { count: (!isDemoMode && pages.total) || pages.data.length, loadPage: search.loadPage },
    FAVORITE: {
      count: pages.data.length,
      // Sends just the favourites flag, so the filter chosen for the full list doesn't narrow the
      // favourites.
      loadPage: (offset: number) => dispatch(actions.sendFilters({ offset, favourite: true })),
    },
    WITH_VIDEO: {
      count: pages.total,
      loadPage: (offset: number) => dispatch(actions.retrieveVideoRecipes({ offset })),
    },
  }[kind];

  // The lists keep their pages and scroll position, unless another search has taken the place of the favourites.
  const isShown = useIsFocused() || kind !== EnumAllRecipes.FAVORITE;
  // A ref, because changing it needn't render anything. It starts as false with each mount, so a
  // newly opened screen loads the favourites again even if the store still holds some.
  const hasBegun = useRef(false);
  // An effect event reads the latest `pages` and `search` without being a dependency. As
  // dependencies they would restart the list whenever a page arrives.
  const begin = useEffectEvent(() => {
    // `search.begin` would go back to the permanent filter and so discard the one just applied on
    // the filters page.
    if (fromFiltersPage) return;
    if (kind === EnumAllRecipes.ALL) return search.begin();
    // Back on the favourites, the loaded pages are kept if they are still favourites. If another
    // search has replaced them, loading starts again at offset 0.
    if (hasBegun.current && pages.areFavourites) return;
    // The list may still hold another search.
    if (!isVideo) dispatch(actions.resetFilteredRecipes());
    hasBegun.current = true;
    list.loadPage(0);
  });
  // For the full list and the videos `isShown` stays true, so this runs on mount. For the
  // favourites it runs again whenever the screen regains focus.
  useEffect(() => {
    if (isShown) begin();
  }, [isShown]);

  const { icon, title } = headers[kind];
  return (
    <PageFrame title={translate('IH.DASHBOARD_MENU.RECIPES')} isScrollable={false}>
      <RecipeGrid
        pages={pages}
        request={isVideo ? 'videoRecipes' : 'search'}
        loadPage={list.loadPage}
        onPress={openRecipe}
        fromSaC={isSnapAndCook}
        emptyState={emptyListOf(kind, isSnapAndCook, search.counter > 0)}
        header={
          <Box gap={8}>
            {isSnapAndCook ? (
              <SectionHeader title={translate('SNAP_AND_COOK.RECIPE.TITLE')} />
            ) : (
              <SectionHeader icon={icon} title={translate(title)} count={list.count} />
            )}
            {kind === EnumAllRecipes.ALL && <QuickFilters search={search} isSnapAndCook={isSnapAndCook} />}
          </Box>
        }
      />
    </PageFrame>
  );
}

/**
 * `isSnapAndCook` and `fromFiltersPage` can reach the list just through the route's parameters.
 */
export const AllRecipes = () => <AllRecipesList kind={EnumAllRecipes.ALL} {...useKuvRoute<'AllRecipes'>().params} />;
export const AllFavoriteRecipes = () => <AllRecipesList kind={EnumAllRecipes.FAVORITE} />;
export const AllVideoRecipes = () => <AllRecipesList kind={EnumAllRecipes.WITH_VIDEO} />;
