import { useAppSelector } from '@/app/core/hooks';
import { airPurifierSlice } from '../air-purifier/state/airPurifierSlice';
import { useReading } from '../air-purifier/useReading';
import { useAllergicProfile } from './useAllergicProfile';

const { selectors } = airPurifierSlice;

/**
 * The outdoor air at the active appliance's home, and the allergies that the advice depends on, as long as the person
 * agrees to that.
 */
export function useOutdoorAir() {
  const reading = useReading('airQuality');
  const agreement = useReading('agreement');
  const hasConsent = useAppSelector((state) => !!selectors.getAgreement(state)?.Special_consent_1__pc);
  const allergies = useAllergicProfile(hasConsent);
  const air = useAppSelector(selectors.getAirQuality)?.payload;
  const personal = hasConsent ? allergies.status : agreement.status;
  return {
    air,
    profile: hasConsent ? allergies.profile : undefined,
    // If the profile can't be loaded, general advice is shown.
    status: reading.status ?? (personal === 'loading' ? personal : undefined),
    isStale: reading.isStale,
    onRetry() {
      reading.onRetry();
      agreement.onRetry();
      allergies.onRetry();
    },
  };
}
