/*
 * Keeps the blog's topics, topic filters and favourites switch. The two lists can only be emptied
 * here, while the switch takes its value from the payload.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

interface BlogState {
  articlesTopics: readonly unknown[];
  topicsFilters: readonly unknown[];
  showOnlyFavoriteArticles: boolean;
}

const initialState: BlogState = { articlesTopics: [], topicsFilters: [], showOnlyFavoriteArticles: false };

/** The articles, and which of them the person wants to see. */
export const blogSlice = defineSlice({
  name: 'blog',
  initialState,
  reducers: {
    resetArticlesTopics(state) {
      // This is a new array each time, so whoever selects the topics sees a changed reference even
      // if the list was empty.
      state.articlesTopics = [];
    },
    resetArticlesTopicsFilters(state) {
      state.topicsFilters = [];
    },
    setShowOnlyFavoriteArticles(state, { payload }: PayloadAction<boolean>) {
      state.showOnlyFavoriteArticles = payload;
    },
  },
  selectors: {
    getArticlesTopics: (state) => state.articlesTopics,
    getTopicsFilters: (state) => state.topicsFilters,
    getShowOnlyFavoriteArticles: (state) => state.showOnlyFavoriteArticles,
  },
});
