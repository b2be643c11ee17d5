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
import { savedFilterOf } from '../lists/model/RecipeFilterState';
import { useRequestStatus } from '../lists/useRequestStatus';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';
import { SearchRow } from './SearchRow';
import { getSession } from './state/multilevelFacts';
import { useOpenDish } from './useOpenDish';

const { actions, selectors } = hobsSlice;

const UNFILTERED = { withProbe: false, multilevel: true };

/** The recipes that can be cooked together with others. */
export function MultilevelCookingScreen() {
  const dispatch = useAppDispatch();
  const { fromFiltersPage, isNewSession } = useKuvRoute<'MultilevelCookingScreen'>().params;
  const pages = useAppSelector(selectors.getFilteredRecipes);
  const count = useAppSelector((state) => getSession(state).length);
  const status = useRequestStatus('search');
  const { filters, durations, counter } = useRecipeSearch();
  const openDish = useOpenDish();
  const [text, setText] = useState('');

  const loadPage = (offset: number) =>
    void dispatch(
      actions.sendFilters({ ...(counter > 0 ? savedFilterOf(filters, durations, true) : UNFILTERED), offset }),
    );
  const loadMore = () => loadPage(pages.data.length);

  const begin = useEffectEvent(() => {
    if (isNewSession) dispatch(recipesSlice.actions.resetMultilevelCookingSessionAction());
    if (fromFiltersPage) return;
    dispatch(actions.resetFilteredRecipes());
    loadPage(0);
  });
  useEffect(() => begin(), []);

  // Titles are searched locally, so a search needs all pages.
  const lacksPages = text.trim() !== '' && pages.next && !status;
  const fetchRest = useEffectEvent(loadMore);
  useEffect(() => {
    if (lacksPages) fetchRest();
  }, [lacksPages, pages]);
  const data = pages.data.filter(({ title }) => matchesSearch(translate(title), text));

  const buttonPrimary = {
    label: translate('MULTILEVEL.YOUR_DISHES_COUNT', { count }),
    onPress: () => NavigationService.navigate('MultilevelCookingScreenManagement'),
    testID: 'your-dishes',
  };
  return (
    <PageFrame
      title={translate('OVEN_MENU.MULTILEVEL')}
      isScrollable={false}
      buttons={count > 0 ? { buttonPrimary } : undefined}
    >
      <SearchRow text={text} onChange={setText} activeFilters={counter} />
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
