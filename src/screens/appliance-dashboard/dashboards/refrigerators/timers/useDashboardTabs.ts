/*
 * Decides which dashboard tab is shown, counts the timers and reports how the start of a recipe
 * ended. The outcome is read from the slice, moves the user to the timers if it was a success, and
 * is cleared when its toast is shown.
 */
import { useState } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { drinkTimersSlice } from '../drinks/state/drinkTimersSlice';
import type { RefDashboardTabs } from '../model/ZoneSection';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;

const outcomes = {
  started: 'REF.RECIPES.TIMER_STARTED',
  failed: 'REF.RECIPES.TIMER_FAILED',
  unconfirmed: 'DS.SETTING.FAILED',
};

/** The dashboard's selected tab (zones or timers), and the number of timers. Use it once per dashboard. */
export function useDashboardTabs(macAddress: string) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const [chosen, setTab] = useState<RefDashboardTabs>('ZONE');
  // Uses the same conditions as TimerCards, so the number equals the cards drawn: two drinks in
  // this appliance and a recipe give 3.
  const count = useAppSelector((state) => {
    const drinks = drinkTimersSlice.selectors.getSmartDrinkAllTimers(state);
    const recipes = selectors.getAssistedRecipeTimer(state)?.recipeId ? 1 : 0;
    return drinks.filter(({ activeApplianceId }) => activeApplianceId === macAddress).length + recipes;
  });
  useKeptFresh(() => dispatch(actions.retrieveAssistedRecipeTimer()), macAddress);

  // After a recipe was started, the dashboard opens without waiting for the response, so the result is shown here.
  const outcome = useAppSelector(selectors.getRecipeTimerOutcome);
  // Sets state while rendering, which React allows for a component's own state. The check of the
  // chosen tab is what keeps it from rendering in a loop.
  if (outcome === 'started' && chosen !== 'TIMER') setTab('TIMER');
  useWhen(outcome, (ended) => {
    // Cleared at once, so that the same outcome isn't announced again and the next one counts as
    // new.
    dispatch(actions.storeRecipeTimerOutcome(null));
    toastMessageV2(NotificationIds.COOL_ID.REF_TIMER_TOAST, { text: translate(outcomes[ended]) });
  });

  // Without timers the zones are shown, but the choice is kept. If TIMER was chosen before the new
  // timer is loaded, its tab opens as soon as the count is 1.
  return { tab: count > 0 ? chosen : 'ZONE', setTab, count };
}
