import { createAction } from '@reduxjs/toolkit';

/** What the content subsystem is given. Its slices take these over when they come. */
export const storeGamificationAppConfig = createAction<object>('gamification/STORE_GAMIFICATION_APP_CONFIG');
export const storeNewFeaturesBanners = createAction<readonly unknown[]>('newFeaturesBanners/storeNewFeaturesBanners');
export const resetArticlesTopics = createAction('blog/RESET_ARTICLES_TOPICS');
export const resetArticlesTopicFilters = createAction('blog/RESET_ARTICLES_TOPIC_FILTERS');
export const setShowOnlyFavoriteArticles = createAction<boolean>('blog/SET_SHOW_ONLY_FAVORITE_ARTICLES');
