/*
 * Holds the two pages that ask for the location, one for shopping and one for the weather. Each
 * shows the remedy that useLocationRemedy finds for the present access, and useGoOn moves on once
 * the stored access satisfies the mode. The button's result thus arrives through the store, not
 * through a callback.
 */
import { useIsFocused } from '@react-navigation/native';
import { Platform } from 'react-native';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useWhen } from '@/app/core/useWhen';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { allowsShopping, allowsWeather, type LocationAccess } from '../model/locationAccess';
import { nextPage } from '../nextPage';
import { useProfileHabitPermission } from '../useProfileHabitPermission';
import { ConsentPage } from './ConsentPage';
import { useLocationRemedy } from './useLocationRemedy';

const { actions, selectors } = refrigeratorSlice;

/** Replaces this page by the mode's page as soon as the location permission is sufficient. */
function useGoOn(mode: 'SHOPPING' | 'WEATHER', allows: (access: LocationAccess) => boolean) {
  // Each mode brings its own test, since shopping and weather differ in the access they need.
  const isAllowed = allows(useAppSelector(selectors.getLocationAccess));
  const next = useAppSelector(nextPage[mode]);
  const isFocused = useIsFocused();
  useProfileHabitPermission();
  // The page must also be in focus, because replace acts on navigation and shouldn't run for a
  // page that lies beneath another. Replacing keeps this page out of the way back.
  useWhen(isAllowed && isFocused, () => NavigationService.replace(next));
}

export function ProactiveTemperaturePermission() {
  const { description, button } = useLocationRemedy();
  useGoOn('SHOPPING', allowsShopping);
  return (
    <ConsentPage
      title="REF.PROACTIVE.SHOPPING.PERMISSION_TITLE"
      description={description}
      picture="proactive-position"
      button={button}
    />
  );
}

export function WeatherPermission() {
  // Passes its own request, so that asking from here leads to the foreground permission alone.
  const { remedy, description, button } = useLocationRemedy(actions.askForWeatherLocation());
  // Picks the title: one for a permission that was given before and is now missing, another for a
  // first request.
  const wasAllowed = useAppSelector(selectors.getGeolocalPermission);
  useGoOn('WEATHER', allowsWeather);
  // One description for each remedy. Where the weather has no text of its own, the remedy's
  // general one is used, as for app settings on the web.
  const told = {
    ask: 'REF.PROACTIVE.WEATHER.PERMISSION',
    appSettings: Platform.OS === 'web' ? description : 'REF.PROACTIVE.WEATHER.PERMISSION_SETTINGS',
    locationSettings: description,
  };
  return (
    <ConsentPage
      title={wasAllowed ? 'REF.PROACTIVE.WEATHER.PERMISSION_LOST' : 'REF.PROACTIVE.WEATHER.PERMISSION_TITLE'}
      description={told[remedy]}
      picture={remedy === 'ask' ? 'proactive-weather' : 'proactive-position'}
      button={button}
    />
  );
}
