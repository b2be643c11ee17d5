import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FullScreenModal } from '@/notifications/components/FullScreenModal';
import { useTurn } from '@/notifications/useTurn';
import { configSlice } from '@/services/configuration/state/configSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { ProminentLocationPopup } from './ProminentLocationPopup';
import { mainViewSlots } from './slots';

/** Notices wait until the home is shown; by then their subsystem is loaded. */
function Manager() {
  const isHomeShown = useAppSelector(sessionSlice.selectors.isHomeShown);
  const authLoading = useAppSelector(authSlice.selectors.authLoading);
  const translationsLoading = useAppSelector(configSlice.selectors.getTranslationsAreLoading);
  const { NotificationCommon } = mainViewSlots;
  return isHomeShown && NotificationCommon && <NotificationCommon {...{ authLoading, translationsLoading }} />;
}

/** Blocks the screens while data is saved that all of them use. */
function InfinityLoader() {
  const loader = useAppSelector(configSlice.selectors.getInfinityLoader);
  return <FullScreenLoader isLoading={loader?.show} title={loader?.title} />;
}

/** Greets a person who has just signed up. */
function WelcomeFirstAccessModal() {
  const isShown = useTurn(useAppSelector(authSlice.selectors.isShowWelcomeModal));
  const dispatch = useAppDispatch();
  if (!isShown) return null;
  return (
    <FullScreenModal
      illustrationName="WELCOME"
      title={translate('APP.WELCOME.TITLE')}
      description={translate('APP.WELCOME.DESCRIPTION')}
      buttonText={translate('APP.WELCOME.START')}
      closeModalPopup={() => dispatch(authSlice.actions.setShowWelcomeModal(false))}
    />
  );
}

/** Covers the app for as long as the cloud says that it can't be used. */
function ServiceUnavailable() {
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

/** Overlays above every screen. None of them is needed for the first one. */
export function MainDelayedComponents() {
  const isServiceCompromised = useAppSelector(configSlice.selectors.getServiceCompromisedFlag);
  const { DrinkAlarm, InfusionReminder, Promo, StoreFeedbackModal } = mainViewSlots;
  return (
    <>
      <Manager />
      {isServiceCompromised && <ServiceUnavailable />}
      {DrinkAlarm && <DrinkAlarm />}
      {InfusionReminder && <InfusionReminder />}
      {Promo && <Promo />}
      {StoreFeedbackModal && <StoreFeedbackModal />}
      <ProminentLocationPopup />
      <WelcomeFirstAccessModal />
      <InfinityLoader />
    </>
  );
}
