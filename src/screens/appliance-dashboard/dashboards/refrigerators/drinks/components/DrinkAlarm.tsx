import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { drinkTimersSlice } from '../state/drinkTimersSlice';

const ModalTimer = lazyPart('ModalTimer', async () => (await import('./ModalTimer')).ModalTimer);

/** Nothing more of the drinks is loaded for somebody who has no timer. */
export function DrinkAlarm() {
  const hasTimers = useAppSelector(drinkTimersSlice.selectors.hasDrinkTimers);
  const isHomeShown = useAppSelector(sessionSlice.selectors.isHomeShown);
  return hasTimers && isHomeShown && <ModalTimer />;
}
