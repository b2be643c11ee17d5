/*
 * Lets somebody choose filters for the articles and stores them when they are applied. FilterPage
 * holds the values being edited and hands them to its children, which report changes as partial
 * updates; apply then writes them to blogSlice and goes back. The history of a wine cellar
 * excludes the other filters, and each control keeps to that when it changes a value.
 */
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { FilterPage } from '@/_shared/blocks/filter-page/FilterPage';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getIsWC } from '@/appliances/state/applianceFacts';
import { useArticleFeed } from './components/useArticleFeed';
import { useArticleFilters } from './components/useArticleFilters';
import type { ArticleFilters } from './model/articleFilters';
import { blogSlice } from './state/blogSlice';

const { actions, selectors } = blogSlice;

type Filters = ArticleFilters & { onlyHistory: boolean };

/**
 * Also lends its topics array to useArticleFeed below, which thus gets the same array at each
 * render.
 */
const noFilters: Filters = { topics: [], onlyFavorites: false, onlyHistory: false };

/** Narrows the articles to topics or favourites; a wine cellar's list also to its history. */
export function BlogFiltersScreen() {
  const dispatch = useAppDispatch();
  const topicsFilters = useAppSelector(selectors.getTopicsFilters);
  const onlyHistory = useAppSelector(selectors.getWCOnlyHistoryDisplay);
  const isWineCellar = useAppSelector(getIsWC);
  const filters = { ...useArticleFilters(), onlyHistory };
  // Loads all articles, as the list of topics is derived from them.
  const { hasMore, hasFailed, retry } = useArticleFeed(noFilters.topics, true);

  // Turns the chosen ids back into a flag for each topic: with topics 3, 4 and 7 and [4] chosen,
  // the values are false, true, false. Everything is stored before going back, so the page below
  // already has the new filters.
  function apply(chosen: Filters) {
    const topics = topicsFilters.map((topic) => ({ ...topic, value: chosen.topics.includes(topic.id) }));
    dispatch(actions.updateArticlesTopicsFilters(topics));
    dispatch(actions.setShowOnlyFavoriteArticles(chosen.onlyFavorites));
    dispatch(actions.setOnlyWCHistoryDisplay(chosen.onlyHistory));
    NavigationService.goBack();
  }

  // Matters only while no topic is known and pages are still to come. Once the first topics exist
  // the page can be used, even if a later page fails.
  const withoutTopics = hasFailed ? 'failed' : 'loading';
  // Choosing favourites or topics switches the history off. Switching the history spreads
  // noFilters first, which clears topics and favourites, and then sets the flipped value.
  return (
    <FilterPage
      filters={filters}
      noFilters={noFilters}
      onApply={apply}
      status={hasMore && topicsFilters.length === 0 ? withoutTopics : undefined}
      onRetry={retry}
    >
      {(values, change) => (
        <>
          <List.Item>
            <Item.Semantic
              interactionType="toggle"
              title={translate('BLOG.ONLY_FAVOURITES')}
              isSelected={values.onlyFavorites}
              onPress={() => change({ onlyFavorites: !values.onlyFavorites, onlyHistory: false })}
            />
            <Item.Semantic
              isVisible={isWineCellar}
              interactionType="toggle"
              title={translate('BLOG.ONLY_HISTORY')}
              isSelected={values.onlyHistory}
              onPress={() => change({ ...noFilters, onlyHistory: !values.onlyHistory })}
            />
          </List.Item>
          <ChipGroup
            title={translate('BLOG.TOPICS')}
            choices={topicsFilters.map(({ id, name }) => ({ value: id, label: name }))}
            values={values.topics}
            onChange={(topics) => change({ topics, onlyHistory: false })}
          />
        </>
      )}
    </FilterPage>
  );
}
