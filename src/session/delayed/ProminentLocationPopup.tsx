import { useState } from 'react';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { ImmersivePopup } from '@/notifications/components/ImmersivePopup';
import { useTurn } from '@/notifications/useTurn';
import { getLocalStorageData } from '../geofence/geofenceStorage';
import { usePermission } from '@/app/frame/permissions/usePermission';

/**
 * Explains why the app uses the location in the background, before the system asks for the permission. It's shown to
 * people with watched places, also when they have revoked the permission since.
 */
export function ProminentLocationPopup() {
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const { state, ask } = usePermission('backgroundLocation');
  const [hasPlaces, setHasPlaces] = useState(false);
  const [isAnswered, setIsAnswered] = useState(false);

  useWhen(isLoggedIn, () => {
    getLocalStorageData().then(
      ({ placesToMonitor }) => setHasPlaces(!!placesToMonitor?.length),
      () => {},
    );
  });

  const isInTurn = useTurn(isLoggedIn && hasPlaces && state === 'askable' && !isAnswered);
  if (!isInTurn) return null;
  return (
    <ImmersivePopup
      imageUri="GPS_UNAVAILABLE"
      title={translate('APP.LOCATION.TITLE')}
      description={translate('APP.LOCATION.DESCRIPTION')}
      primaryButtonText={translate('APP.LOCATION.ALLOW')}
      secondaryButtonText={translate('APP.LOCATION.LATER')}
      onPressPrimaryButton={ask}
      onPressSecondaryButton={() => setIsAnswered(true)}
      completeImmersivePopup={() => setIsAnswered(true)}
    />
  );
}
