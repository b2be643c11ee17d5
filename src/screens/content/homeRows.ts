/*
 * Pairs two of the home's modules with the actions that store their data.
 */
import type { HomeRows } from '@/appliances/modules/modulePoints';
import { newFeaturesBannersSlice } from './banners/state/newFeaturesBannersSlice';
import { gamificationSlice } from './gamification/state/gamificationSlice';

const { storeGamificationAppConfig } = gamificationSlice.actions;
const { storeNewFeaturesBanners } = newFeaturesBannersSlice.actions;

/**
 * `satisfies` checks the rows but keeps their exact types, which an annotation would widen.
 */
export const homeRows = {
  gamification: { module: 'gamification', store: storeGamificationAppConfig },
  newFeaturesBanners: { module: 'newFeatures', store: storeNewFeaturesBanners },
} satisfies HomeRows;
