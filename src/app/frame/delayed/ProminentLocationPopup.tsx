import { useEffect, useState } from 'react';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ImmersivePopup } from '@/notifications/components/ImmersivePopup';
import { getLocalStorageData } from '../geofence/geofenceStorage';
import { usePermission } from '../permissions/usePermission';

/**
 * Says what the location in the background is for, before the system asks. It's needed by who has places that the phone
 * should watch, and who may have taken the permission back since.
 */
export function ProminentLocationPopup() {
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const { state, ask } = usePermission('backgroundLocation');
  const [hasPlaces, setHasPlaces] = useState(false);
  const [isAnswered, setIsAnswered] = useState(false);

  useEffect(() => {
    if (!isLoggedIn) return;
    getLocalStorageData().then(
      ({ placesToMonitor }) => setHasPlaces(!!placesToMonitor?.length),
      () => {},
    );
  }, [isLoggedIn]);

  if (!isLoggedIn || !hasPlaces || state !== 'askable' || isAnswered) return null;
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
