import type { HomeRows } from '@/appliances/modules/modulePoints';
import { gamificationSlice } from './state/gamificationSlice';
import { newFeaturesBannersSlice } from './state/newFeaturesBannersSlice';

const { storeGamificationAppConfig } = gamificationSlice.actions;
const { storeNewFeaturesBanners } = newFeaturesBannersSlice.actions;

export const homeRows = {
  gamification: { module: 'gamification', store: storeGamificationAppConfig },
  newFeaturesBanners: { module: 'newFeatures', store: storeNewFeaturesBanners },
} satisfies HomeRows;
