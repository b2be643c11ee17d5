/*
 * Reads the article filters from the store: the ids of the topics switched on, and whether to show
 * only favourites.
 */
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import type { ArticleFilters } from '../model/articleFilters';
import { blogSlice } from '../state/blogSlice';

const { selectors } = blogSlice;

/** The active filters. `topics` is memoized until other topics are chosen. */
export function useArticleFilters(): ArticleFilters {
  // The selector builds a new array on each run, so without shallowEqual unrelated store changes
  // would render again.
  const topics = useAppSelector(
    (state) => selectors.getTopicsFilters(state).flatMap(({ id, value }) => (value ? [id] : [])),
    shallowEqual,
  );
  return { topics, onlyFavorites: useAppSelector(selectors.getShowOnlyFavoriteArticles) };
}
