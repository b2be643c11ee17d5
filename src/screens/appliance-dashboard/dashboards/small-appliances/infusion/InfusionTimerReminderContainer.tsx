/*
 * Shows the infusion reminder on a kettle's pages where no tab bar is visible, and takes up stored
 * timers when it mounts. Visibility follows from the active appliance's type and the navigation
 * state, while the reminder itself checks for a timer. The timers are taken up even if the bar
 * stays hidden.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { isKT } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { recipesSlice } from '../../cooking/state/recipesSlice';
import { InfusionTimerReminder } from './InfusionTimerReminder';

const { actions, selectors } = hobsSlice;
const { getCurrentScreen, getIsInTabNavigator, getShowTabNavigator } = navigationSlice.selectors;

/** Continues the timers from before a restart. */
function useRunningTimers() {
  const { getState } = useStore<AppState>();
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Only the first kettle with a timer is taken, and only as a fallback: an owner of the recipes
    // that is already stored goes first.
    const [kettle] = Object.keys(recipesSlice.selectors.getInfusionTimer(getState()));
    if (kettle) dispatch(actions.holdRecipesOf(selectors.getRecipesOwner(getState()) ?? kettle));
  }, [dispatch, getState]);
}

/** The reminder at the bottom of a kettle's pages without a tab bar. */
export function InfusionTimerReminderContainer() {
  useRunningTimers();
  // The timer's own screen already has the countdown, and a visible tab bar has its companion, so
  // either would show the time twice.
  const isShown = useAppSelector(
    (state) =>
      isKT(getActiveApplianceType(state)) &&
      getCurrentScreen(state) !== Screen.InfusionTimerScreen &&
      !(getIsInTabNavigator(state) && getShowTabNavigator(state)),
  );
  return isShown && <InfusionTimerReminder isApplianceMenuVisible={false} />;
}
