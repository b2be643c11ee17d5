/*
 * Combines the article feed, the filters and the favourites into what an article list needs:
 * sorted articles, a status for an empty list and ways to load more, retry or drop the filters.
 * Favourites are requested on mount, whether or not their filter is on.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useArticleFeed } from '@/screens/content/articles/components/useArticleFeed';
import { useArticleFilters } from '@/screens/content/articles/components/useArticleFilters';
import { shownArticles } from '@/screens/content/articles/model/articleFilters';
import { newestFirst } from '@/screens/content/articles/model/newestFirst';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';

const { actions, selectors } = blogSlice;

/** The articles, or those about the topics that the person has selected. */
export function useArticles() {
  const dispatch = useAppDispatch();
  const { topics, onlyFavorites } = useArticleFilters();
  // A favourite may be on any page of the results.
  const feed = useArticleFeed(topics, onlyFavorites);
  const favoriteIds = useAppSelector(selectors.getFavoriteBlogArticles);
  const favourites = useAppSelector((state) => selectors.getProgress(state, 'favourites'));
  useEffect(() => void dispatch(actions.fetchFavoriteBlogArticles()), [dispatch]);

  // Favourites hold up the list only while their filter is on; otherwise their loading or failure
  // has no effect.
  const lacksFavourites = onlyFavorites && favourites !== 'ready';
  // Failure is tested before waiting. With more pages left and no match so far, the status is
  // 'loading' and not 'empty', since a later page may still have one.
  const isLost = feed.hasFailed || (lacksFavourites && favourites === 'failed');
  const isAwaited = feed.hasMore || lacksFavourites;
  return {
    articles: newestFirst(shownArticles(feed.articles, favoriteIds, { topics, onlyFavorites })),
    onlyFavorites,
    hasTopics: topics.length > 0,
    hasFailed: feed.hasFailed,
    /** The status if there are no articles to show. */
    withoutArticles: isLost ? 'failed' : isAwaited ? 'loading' : 'empty',
    loadMore: feed.loadMore,
    // Repeats just the part that is missing, so a feed that loaded well isn't fetched again
    // because of the favourites.
    retry() {
      if (feed.hasFailed) feed.retry();
      if (lacksFavourites) dispatch(actions.fetchFavoriteBlogArticles());
    },
    // Both filters are reset, as either one alone could still hide articles.
    showAll() {
      dispatch(actions.resetArticlesTopicsFilters());
      dispatch(actions.setShowOnlyFavoriteArticles(false));
    },
  } as const;
}
