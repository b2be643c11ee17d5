/*
 * Resets article filters when another subject is chosen: a different type clears topics and feeds,
 * the same type just the choices.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { articlesSubjectChosen } from '@/appliances/state/selectorActions';
import { blogSlice } from './state/blogSlice';

const { actions } = blogSlice;

export const blogEpics = [
  defineEpic('followArticlesSubject', articlesSubjectChosen, 'latest', ({ payload }) =>
    payload.isOtherType
      ? [actions.resetArticlesTopics()]
      : [actions.resetArticlesTopicsFilters(), actions.setShowOnlyFavoriteArticles(false)],
  ),
];
