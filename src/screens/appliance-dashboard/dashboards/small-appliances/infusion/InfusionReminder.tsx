import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { hasInfusionTimer } from '../../cooking/state/hasInfusionTimer';

const Container = lazyPart(
  'InfusionTimerReminderContainer',
  async () => (await import('./InfusionTimerReminderContainer')).InfusionTimerReminderContainer,
);

/** Without a timer, none of the other code is loaded. */
export const InfusionReminder = () => useAppSelector(hasInfusionTimer) && <Container />;
