import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { emptyFeed } from '../model/Feed';
import { blogSlice } from '../state/blogSlice';

const { actions, selectors } = blogSlice;

const ALL_TOPICS: readonly number[] = [];

const pageRequest = (topics: readonly number[], page: number) =>
  topics.length > 0
    ? actions.retrieveFilteredInformationalBlogContent({ topics, page })
    : actions.retrieveInformationalBlogContent({ page });

/** The articles of these topics, or of all, in pages. With `isWhole` all pages are requested automatically. */
export function useArticleFeed(chosen: readonly number[], isWhole: boolean) {
  const dispatch = useAppDispatch();
  // In the demo there is no filtering by the service, so all articles are loaded and the screens filter them.
  const topics = useAppSelector(demoSlice.selectors.getIsDemoMode) ? ALL_TOPICS : chosen;
  const isFiltered = topics.length > 0;
  const feed = useAppSelector(
    isFiltered ? selectors.getFilteredInformationalContent : selectors.getInformationalContent,
  );
  const progress = useAppSelector((state) => selectors.getProgress(state, isFiltered ? 'filtered' : 'articles'));
  const hasMore = feed.page < feed.lastPage;
  const nextPage = hasMore ? feed.page + 1 : 1;
  const canGoOn = hasMore && progress === 'ready';
  // Also loads the first page again when the list was reset while the page is open, as by a change of language.
  const goesOnItself = isWhole || feed === emptyFeed;

  useEffect(() => {
    if (goesOnItself && canGoOn) dispatch(pageRequest(topics, nextPage));
  }, [dispatch, goesOnItself, canGoOn, topics, nextPage]);
  useEffect(() => void dispatch(pageRequest(topics, 1)), [dispatch, topics]);

  const retry = () => void dispatch(pageRequest(topics, nextPage));
  return {
    articles: feed.contents,
    hasMore,
    hasFailed: progress === 'failed',
    retry,
    loadMore: () => canGoOn && retry(),
  };
}
