import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FullScreenModal } from '@/notifications/components/FullScreenModal';

/** Covers the app for as long as the cloud says that it can't be used. */
export function ServiceUnavailable() {
  const dispatch = useAppDispatch();
  return (
    <FullScreenModal
      illustrationName="ERROR"
      title={translate('APP.SERVICE_UNAVAILABLE.TITLE')}
      description={translate('APP.SERVICE_UNAVAILABLE.DESCRIPTION')}
      buttonText={translate('GLOBALS.GENERAL.TRY_AGAIN')}
      closeModalPopup={() => dispatch(appliancesSlice.actions.initHomepage())}
    />
  );
}
