import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { STORED_KEY, type StoredState } from '@/app/core/persistedState';

/**
 * Whether any kettle's timer is running. It reads the persisted state, so that the home needn't load the recipes'
 * slice.
 */
function hasInfusionTimer(state: AppState) {
  const stored = state[STORED_KEY] as StoredState | undefined;
  const recipes = (state.recipes ?? stored?.recipes) as { infusionTimers?: object } | undefined;
  return Object.keys(recipes?.infusionTimers ?? {}).length > 0;
}

const Container = lazyPart(
  'InfusionTimerReminderContainer',
  async () => (await import('./InfusionTimerReminderContainer')).InfusionTimerReminderContainer,
);

/** Without a timer, none of the other code is loaded. */
export const InfusionReminder = () => useAppSelector(hasInfusionTimer) && <Container />;
