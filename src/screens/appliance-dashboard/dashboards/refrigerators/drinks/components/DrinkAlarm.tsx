import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { drinkTimersSlice } from '../state/drinkTimersSlice';

const ModalTimer = lazyPart('ModalTimer', async () => (await import('./ModalTimer')).ModalTimer);

/** Without a timer, none of the other code for drinks is loaded. */
export function DrinkAlarm() {
  const hasTimers = useAppSelector(drinkTimersSlice.selectors.hasDrinkTimers);
  const isHomeShown = useAppSelector(sessionSlice.selectors.isHomeShown);
  return hasTimers && isHomeShown && <ModalTimer />;
}
