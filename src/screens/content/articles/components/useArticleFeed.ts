import { useEffect, useEffectEvent } from 'react';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { emptyFeed, type Feed } from '../model/Feed';
import { blogSlice } from '../state/blogSlice';

const { actions, selectors } = blogSlice;

const ALL_TOPICS: readonly number[] = [];

const pageRequest = (topics: readonly number[], page: number) =>
  topics.length > 0
    ? actions.retrieveFilteredInformationalBlogContent({ topics, page })
    : actions.retrieveInformationalBlogContent({ page });

interface Pages {
  feed: Feed;
  progress: Progress | undefined;
  /** All pages are requested automatically. */
  isWhole: boolean;
  ask: (page: number) => void;
  /** Starts again with the first page when it changes. */
  subject?: unknown;
}

function usePages({ feed, progress, isWhole, ask, subject }: Pages) {
  const request = useEffectEvent(ask);
  const hasMore = feed.page < feed.lastPage;
  const nextPage = hasMore ? feed.page + 1 : 1;
  const canGoOn = hasMore && progress === 'ready';
  // Also loads the first page again when the list was reset while the page is open, as by a change of language.
  const goesOnItself = isWhole || feed === emptyFeed;

  useEffect(() => {
    if (goesOnItself && canGoOn) request(nextPage);
  }, [goesOnItself, canGoOn, nextPage]);
  useEffect(() => request(1), [subject]);

  const retry = () => ask(nextPage);
  return {
    articles: feed.contents,
    hasMore,
    hasFailed: progress === 'failed',
    retry,
    loadMore: () => canGoOn && retry(),
  };
}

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
  const ask = (page: number) => void dispatch(pageRequest(topics, page));
  return usePages({ feed, progress, isWhole, ask, subject: topics });
}

/** The articles about good habits. */
export function useHabits(isWhole: boolean) {
  const dispatch = useAppDispatch();
  const feed = useAppSelector(selectors.getBehavioralContent);
  const progress = useAppSelector((state) => selectors.getProgress(state, 'habits'));
  const ask = (page: number) => void dispatch(actions.retrieveBehavioralBlogContent({ page }));
  return usePages({ feed, progress, isWhole, ask });
}
