/*
 * Wraps the two onboarding loaders for components, so that a request that led nowhere ends in a
 * message.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import {
  retrieveApplianceOnboarding,
  retrieveOnboardingByEventCode,
  type ApplianceOnboarding,
  type EventOnboarding,
} from './onboardingLoaders';

/** Opens an onboarding that the person has asked for, and tells them when there is none to be had. */
export function useOnboarding() {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  // The loaders also resolve with true when the person has moved on or the session has ended. The
  // message therefore appears only if nothing was opened for somebody who still waits.
  const tell = (hasLedOn: boolean) => {
    if (hasLedOn) return;
    const text = translate('ONBOARDING.UNAVAILABLE');
    toastMessageV2(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, { text, isVisible: true });
  };
  return {
    retrieveOnboardingByEventCode: (asked: EventOnboarding) =>
      dispatch(retrieveOnboardingByEventCode(asked)).then(tell),
    retrieveApplianceOnboarding: (asked: ApplianceOnboarding) =>
      dispatch(retrieveApplianceOnboarding(asked)).then(tell),
  };
}
