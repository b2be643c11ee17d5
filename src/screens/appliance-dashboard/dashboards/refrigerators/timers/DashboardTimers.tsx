/*
 * Imports the timer cards on demand, by a dynamic import.
 */
import { lazyPart } from '@/_shared/design-system/components/lazyPart';

export const DashboardTimers = lazyPart<{ macAddress: string }>(
  'TimerCards',
  async () => (await import('./TimerCards')).TimerCards,
);
