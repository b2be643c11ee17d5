import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { recipesSlice } from '../../cooking/state/recipesSlice';
import { useSecondHand } from '../useSecondHand';
import { clockText } from './model/clockText';

/** The timer of the open kettle, with what is left of it: "4:05". */
export function useInfusionTimer() {
  const timer = useAppSelector(
    (state) =>
      recipesSlice.selectors.getInfusionTimer(state)[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''],
  );
  const now = useSecondHand(!!timer);
  return timer && { recipeTitle: timer.recipeTitle, left: clockText(timer.timerEnd - now) };
}
