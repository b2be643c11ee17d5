import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { hasInfusionTimer } from '../../cooking/state/hasInfusionTimer';

const Container = lazyPart(
  'InfusionTimerReminderContainer',
  async () => (await import('./InfusionTimerReminderContainer')).InfusionTimerReminderContainer,
);

/** Nothing more of it is loaded for somebody who has no timer. */
export const InfusionReminder = () => useAppSelector(hasInfusionTimer) && <Container />;
