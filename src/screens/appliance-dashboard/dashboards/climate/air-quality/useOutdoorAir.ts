import { useAppSelector } from '@/app/core/hooks';
import { airPurifierSlice } from '../air-purifier/state/airPurifierSlice';
import { useReading } from '../air-purifier/useReading';
import { useAllergicProfile } from './useAllergicProfile';

/** The outdoor air at the active appliance's home, and the allergies that the advice depends on. */
export function useOutdoorAir() {
  const reading = useReading('airQuality');
  const allergies = useAllergicProfile();
  const air = useAppSelector(airPurifierSlice.selectors.getAirQuality)?.payload;
  return {
    air,
    profile: allergies.profile,
    // If the profile can't be loaded, general advice is shown.
    status: reading.status ?? (allergies.status === 'loading' ? allergies.status : undefined),
    isStale: reading.isStale,
    onRetry() {
      reading.onRetry();
      allergies.onRetry();
    },
  };
}
