import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { recipesSlice } from '../../cooking/state/recipesSlice';
import { useSecondHand } from '../../ovens/dashboard/useSecondHand';
import { clockText } from './model/clockText';

/** The active kettle's timer, with the remaining time as "4:05". */
export function useInfusionTimer() {
  const timer = useAppSelector(
    (state) =>
      recipesSlice.selectors.getInfusionTimer(state)[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''],
  );
  const now = useSecondHand(!!timer);
  return timer && { recipeTitle: timer.recipeTitle, left: clockText(timer.timerEnd - now) };
}
