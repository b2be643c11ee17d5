/*
 * Builds the loader callback that cookingEpic calls with true or false.
 */
import type { HobLoadingType } from '../model/HobLoadingTypes';
import { hobsSlice } from '../state/hobsSlice';

export const hobLoader = (loaderId: HobLoadingType) => (val: boolean) =>
  hobsSlice.actions.toggleHobLoading({ loaderId, val });
