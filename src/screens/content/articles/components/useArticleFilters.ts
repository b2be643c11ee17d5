import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import type { ArticleFilters } from '../model/articleFilters';
import { blogSlice } from '../state/blogSlice';

const { selectors } = blogSlice;

/** The filters in force. `topics` stays the same list until other topics are chosen. */
export function useArticleFilters(): ArticleFilters {
  const topics = useAppSelector(
    (state) => selectors.getTopicsFilters(state).flatMap(({ id, value }) => (value ? [id] : [])),
    shallowEqual,
  );
  return { topics, onlyFavorites: useAppSelector(selectors.getShowOnlyFavoriteArticles) };
}
