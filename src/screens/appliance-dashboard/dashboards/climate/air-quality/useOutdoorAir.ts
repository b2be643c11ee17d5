import { useAppSelector } from '@/app/core/hooks';
import { airPurifierSlice } from '../air-purifier/state/airPurifierSlice';
import { useReading } from '../air-purifier/useReading';
import { useAllergicProfile } from './useAllergicProfile';

/** The air outside the open appliance's home, and the allergies that its advice takes into account. */
export function useOutdoorAir() {
  const reading = useReading('airQuality');
  const allergies = useAllergicProfile();
  const air = useAppSelector(airPurifierSlice.selectors.getAirQuality)?.payload;
  return {
    air,
    profile: allergies.profile,
    // Without the profile there is still general advice.
    status: reading.status ?? (allergies.status === 'loading' ? allergies.status : undefined),
    isStale: reading.isStale,
    onRetry() {
      reading.onRetry();
      allergies.onRetry();
    },
  };
}
