import type { AppState } from '@/app/core/AppState';
import { demoSlice } from '@/appliances/state/demoSlice';
import { utilsSlice } from '@/services/state/utilsSlice';

/** In the demo the person may have switched them off. */
export const mayShowTutorials = (state: AppState) =>
  !demoSlice.selectors.getIsDemoMode(state) || utilsSlice.selectors.getShowTutorialsDemoMode(state);
