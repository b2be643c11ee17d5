import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useArticleFeed } from '@/screens/content/articles/components/useArticleFeed';
import { useArticleFilters } from '@/screens/content/articles/components/useArticleFilters';
import { shownArticles } from '@/screens/content/articles/model/articleFilters';
import { newestFirst } from '@/screens/content/articles/model/newestFirst';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';
import { topics } from '@/services/model/records/cmsArticle';

const { actions, selectors } = blogSlice;

const aboutWine: readonly number[] = [topics.Wine];

/** The articles about wine, or about the topics that the person has chosen instead. */
export function useArticles() {
  const dispatch = useAppDispatch();
  const { topics: chosen, onlyFavorites } = useArticleFilters();
  const shown = chosen.length > 0 ? chosen : aboutWine;
  const feed = useArticleFeed(shown, false);
  const favoriteIds = useAppSelector(selectors.getFavoriteBlogArticles);
  useEffect(() => void dispatch(actions.fetchFavoriteBlogArticles()), [dispatch]);

  const articles = newestFirst(shownArticles(feed.articles, favoriteIds, { topics: shown, onlyFavorites }));
  return { ...feed, articles, onlyFavorites, hasTopics: chosen.length > 0 };
}
