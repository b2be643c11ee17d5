/*
 * Joins the topics and articles in the store with a search text that is kept only in this hook.
 * Pressing a topic updates the store, the new active topics give a new request, and an effect
 * sends it.
 */
import { useEffect, useMemo, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { TopicFilter } from '@/screens/content/articles/model/contentRecords';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';
import { articlesAbout, articlesWith } from './model/articlesWith';

const { actions, selectors } = blogSlice;

/** The open category's articles, filtered by the selected topics and the search text. */
export function useEncyclopediaFilters() {
  const dispatch = useAppDispatch();
  const topics = useAppSelector(selectors.getEncyclopediaCategoryTopicsFilters);
  const active = useAppSelector(selectors.getEncyclopediaActiveTopicsFilters);
  const articles = useAppSelector(selectors.getSelectedEncyclopediaArticles);
  const progress = useAppSelector((state) => selectors.getProgress(state, 'encyclopedia'));
  const [keyword, onKeywordSearch] = useState('');

  // Depends only on the active topics, so typing sends nothing, and `retry` can send the same
  // request again.
  const request = useMemo(
    () => actions.retrievePetEncyclopediaArticles({ topicId: active.map(({ id }) => id), page: 1 }),
    [active],
  );
  useEffect(() => void dispatch(request), [dispatch, request]);
  // Runs only its clean-up, on unmount. The topics are in the store and would otherwise stay
  // selected after the page is closed.
  useEffect(() => () => void dispatch(actions.resetEncyclopediaTopicsFilters()), [dispatch]);

  // Topics are switched independently: with A on and B off, pressing B leaves both on.
  const onTopicPress = ({ name }: TopicFilter) =>
    dispatch(
      actions.updateEncyclopediaTopicsFilters(
        topics.map((topic) => (topic.name === name ? { ...topic, value: !topic.value } : topic)),
      ),
    );
  // The topics are applied before the text. The text 'ca' is below the minimum of 3 and leaves the
  // list as it is, while 'cat' filters it.
  return {
    topics,
    onTopicPress,
    keyword,
    onKeywordSearch,
    articles: articlesWith(keyword, articlesAbout(active, articles)),
    progress,
    retry: () => void dispatch(request),
  };
}
