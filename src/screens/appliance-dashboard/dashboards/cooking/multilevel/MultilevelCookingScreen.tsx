/*
 * Lets the user search the recipes and open one as a dish for the meal. On mounting, an effect
 * clears the session of a meal that was already started and begins the search. The results gather
 * in the store page by page, and the entered text filters them here by title. Pages are therefore
 * loaded for two reasons: the grid asks for more, or a text needs the rest.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useRecipeSearch } from '../lists/filters/useRecipeSearch';
import { RecipeGrid } from '../lists/grid/RecipeGrid';
import { useRequestStatus } from '../lists/useRequestStatus';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';
import { SearchRow } from './SearchRow';
import { getSession } from './state/multilevelFacts';
import { useOpenDish } from './useOpenDish';

/** The recipes that can be cooked together with others. */
export function MultilevelCookingScreen() {
  const dispatch = useAppDispatch();
  const { fromFiltersPage, isNewSession } = useKuvRoute<'MultilevelCookingScreen'>().params;
  const pages = useAppSelector(hobsSlice.selectors.getFilteredRecipes);
  const count = useAppSelector((state) => getSession(state).length);
  const isStarted = useAppSelector(recipesSlice.selectors.isMealStarted);
  const status = useRequestStatus('search');
  const search = useRecipeSearch();
  const openDish = useOpenDish();
  const [text, setText] = useState('');

  // Passes the number of loaded recipes, not of matching ones. With 40 loaded and 3 matching it
  // has to be 40, so data.length would be wrong here.
  const loadMore = () => search.loadPage(pages.data.length, true);

  // As an effect event this reads the current params and state without being a dependency. The
  // effect below thus runs on mounting only, even if isStarted changes later.
  const begin = useEffectEvent(() => {
    // Both conditions are needed: dishes that were chosen but not yet started are kept when the
    // screen opens again.
    if (isNewSession && isStarted) dispatch(recipesSlice.actions.resetMultilevelCookingSessionAction());
    if (!fromFiltersPage) search.begin(true);
  });
  useEffect(() => begin(), []);

  // Titles are searched locally, so a search needs all pages.
  const lacksPages = text.trim() !== '' && pages.next && !status;
  const fetchRest = useEffectEvent(loadMore);
  // pages is a dependency although the effect doesn't read it: lacksPages can stay true when a
  // page arrives, and the new pages then trigger the next fetch. The chain ends without a next
  // page or with a cleared text, and pauses while status is set.
  useEffect(() => {
    if (lacksPages) fetchRest();
  }, [lacksPages, pages]);
  // title is a text key, so it's translated first and the search compares what the user reads.
  const data = pages.data.filter(({ title }) => matchesSearch(translate(title), text));

  const buttonPrimary = {
    label: translate('MULTILEVEL.YOUR_DISHES_COUNT', { count }),
    onPress: () => NavigationService.navigate('MultilevelCookingScreenManagement'),
    testID: 'your-dishes',
  };
  // findsNothing also waits for status and lacksPages, because an empty data may only mean that
  // matching recipes haven't been loaded yet.
  return (
    <PageFrame
      title={translate('OVEN_MENU.MULTILEVEL')}
      isScrollable={false}
      buttons={count > 0 ? { buttonPrimary } : undefined}
    >
      <SearchRow
        text={text}
        onChange={setText}
        findsNothing={data.length === 0 && !status && !lacksPages}
        activeFilters={search.counter}
      />
      <RecipeGrid
        pages={{ ...pages, data }}
        request="search"
        loadPage={loadMore}
        onPress={openDish}
        header={<Typography variant="body_md_regular">{translate('MULTILEVEL.CHOOSE')}</Typography>}
        emptyState={{ illustrationName: 'SEARCH', description: translate('MULTILEVEL.NO_MATCH') }}
      />
    </PageFrame>
  );
}
