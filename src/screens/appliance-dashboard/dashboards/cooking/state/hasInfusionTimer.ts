import type { AppState } from '@/app/core/AppState';
import { STORED_KEY, type StoredState } from '@/app/core/persistedState';

/**
 * Whether any kettle's timer is running. It reads the persisted state, so that the home needn't load the recipes'
 * slice.
 */
export function hasInfusionTimer(state: AppState) {
  const stored = state[STORED_KEY] as StoredState | undefined;
  const recipes = (state.recipes ?? stored?.recipes) as { infusionTimers?: object } | undefined;
  return Object.keys(recipes?.infusionTimers ?? {}).length > 0;
}
