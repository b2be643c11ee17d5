import { MINUTE_MS } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { DEMO_MINUTES } from '@/appliances/demo/simulations/cycles';
import { useMinutesLeft, useProgramEnd } from '@/appliances/hooks/useMinutesLeft';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { isHeating } from '../../ovens/dashboard/model/runningCommand';
import { minutesLeftOf, programDuration, type Dish } from './model/dishes';

/** The demo's oven finishes in a few minutes, so the dishes' durations are scaled down. */
const asInDemo = (dishes: readonly Dish[]) =>
  dishes.map((dish) => ({ ...dish, duration: Math.ceil((dish.duration * DEMO_MINUTES) / programDuration(dishes)) }));

export interface RunningDish {
  dish: Dish;
  minutesLeft: number;
  /** When it has to be taken out, in milliseconds; undefined while the oven doesn't tell. */
  end: number | undefined;
  isDue: boolean;
}

/** The dishes in the active oven, the next one to take out first. */
export function useRunningDishes(sent: readonly Dish[]): RunningDish[] {
  const dishes = useAppSelector(demoSlice.selectors.getIsDemoMode) ? asInDemo(sent) : sent;
  const phase = useAppSelector(activeApplianceStatus);
  const ovenMinutes = useMinutesLeft(isHeating(phase)) ?? undefined;
  const ovenEnd = useProgramEnd(isHeating(phase));

  return dishes.toReversed().map((dish) => {
    const minutesLeft = minutesLeftOf(dish, dishes, phase === 'SCHEDULED' ? undefined : ovenMinutes);
    const end = ovenEnd && ovenEnd - (programDuration(dishes) - dish.duration) * MINUTE_MS;
    return { dish, minutesLeft, end, isDue: end !== undefined && minutesLeft === 0 };
  });
}
