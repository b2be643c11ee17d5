/*
 * Shared by the epics that load contents: how requests are queued, how an errand's progress is
 * reported, and how a page becomes sorted articles or a feed.
 */
import type { CmsPage } from '@/services/model/records/CmsPage';
import { getMappedArticles } from './contentMappers';
import type { Feed } from './model/Feed';
import { newestFirst } from './model/newestFirst';
import { blogSlice, type Errand } from './state/blogSlice';

const { setLoading, setProgress } = blogSlice.actions;

/** Options for `requestEpic`: requests are queued, and set the slice's loading flag. */
export const queued = { order: 'inTurn', loader: (isLoading: boolean) => setLoading(isLoading) } as const;

export const arrived = (name: Errand) => setProgress({ [name]: 'ready' });
/**
 * Naming the errand gives the handler for onFailure, which returns its actions as a list.
 */
export const failing = (name: Errand) => () => [setProgress({ [name]: 'failed' })];

export const articlesOf = (page: CmsPage) => newestFirst(getMappedArticles(page, true));

/**
 * A page without numbers counts as page 1 of 1, so no further one is requested.
 */
export const feedOf = (page: CmsPage): Feed => ({
  contents: articlesOf(page),
  page: page.page ?? 1,
  lastPage: page.lastPage ?? 1,
});
