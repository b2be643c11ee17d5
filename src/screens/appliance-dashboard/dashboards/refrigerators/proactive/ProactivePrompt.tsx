/*
 * Puts a row for proactive temperature on the dashboard, which either offers to set it up or leads
 * to its section. The outer component decides whether the row appears at all. The inner one asks
 * for the stored profile when it mounts and picks its texts and its action from what the store
 * then says. Pressing the offer doesn't navigate: it sets a status in the store, which the row
 * also reads to show that it is waiting.
 */
import { useEffect } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getIsAnotherWatched } from './getIsAnotherWatched';
import { PROFILE_HABIT_STATUS } from './model/locationAccess';
import { SECTION_NAME } from './model/modes';
import { useProactiveTemperature } from './useProactiveTemperature';
import { useShowProfileHabitModal } from './useShowProfileHabitModal';

const { actions, selectors } = refrigeratorSlice;

function ShoppingOffer() {
  const dispatch = useAppDispatch();
  // Whether the shopping mode has been read. Before that, a profile that isn't set up may simply
  // not have arrived yet.
  const isKnown = useAppSelector((state) => selectors.getModeRead(state, SECTION_NAME.SHOPPING) === 'done');
  const isSetUp = useAppSelector(selectors.isProactiveTemperatureShoppingCompiled);
  const isOn = useAppSelector(selectors.isProactiveTemperatureShoppingBasedEnabled);
  const watching = useAppSelector(getIsAnotherWatched) ? 'REF.PROACTIVE.WATCHING_ANOTHER' : 'REF.PROACTIVE.WATCHING';
  const isAsking = useAppSelector(selectors.canStartProfileHabitFromDashboard) === PROFILE_HABIT_STATUS.STARTED;
  useShowProfileHabitModal();
  // Asks for the profile on mounting. On leaving, the status is set to COMPLETED, so that a flow
  // begun here doesn't remain started.
  useEffect(() => {
    dispatch(actions.retrieveProfileHabit());
    return () => void dispatch(actions.setCanStartProfileHabit(PROFILE_HABIT_STATUS.COMPLETED));
  }, [dispatch]);

  // While the profile is still being read, the row is the plain link, so no one is offered
  // something they already have.
  const isOffered = isKnown && !isSetUp;
  return (
    <List.Item>
      <Item.Semantic
        interactionType="navigation"
        leadingIcon={{ iconMonochromeName: 'icon.cool.proactive-temperature' }}
        title={translate(isOffered ? 'REF.PROACTIVE.OFFER_TITLE' : 'REF.DASHBOARD_MENU.PROACTIVE_TEMPERATURE')}
        description={translate(isOffered ? 'REF.PROACTIVE.OFFER' : isOn ? watching : 'REF.PROACTIVE.IN_SHORT')}
        state={isAsking ? 'waiting' : undefined}
        onPress={() =>
          isOffered
            ? dispatch(actions.setCanStartProfileHabit(PROFILE_HABIT_STATUS.STARTED))
            : NavigationService.navigate('REFProactiveTemperatureSection')
        }
      />
    </List.Item>
  );
}

/** The dashboard's link to proactive temperature. */
export function ProactivePrompt() {
  const isAvailable = useProactiveTemperature().isProactiveTemperatureAvailable;
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  // The key remounts the row when another appliance becomes active, which runs the effect's
  // cleanup and asks for the profile again.
  return isAvailable && !isDemo ? <ShoppingOffer key={macAddress} /> : null;
}
