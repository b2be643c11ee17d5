/*
 * Looks up the active kettle's timer and turns its end time into a countdown text, using the
 * current time from `useSecondHand`.
 */
import { twoDigits } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { recipesSlice } from '../../cooking/state/recipesSlice';
import { useSecondHand } from '../../ovens/dashboard/useSecondHand';

/** "4:05". Rounded up to whole seconds. */
function clockText(milliseconds: number) {
  // 244,200 ms become 245 s and so "4:05". A timer past its end stays at "0:00" instead of going
  // negative.
  const seconds = Math.max(0, Math.ceil(milliseconds / 1000));
  return `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
}

/** The active kettle's timer, with the remaining time as "4:05". */
export function useInfusionTimer() {
  const timer = useAppSelector(
    (state) =>
      recipesSlice.selectors.getInfusionTimer(state)[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''],
  );
  // The flag tells the second hand whether there is a timer to count for.
  const now = useSecondHand(!!timer);
  return timer && { recipeTitle: timer.recipeTitle, left: clockText(timer.timerEnd - now) };
}
