import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { ProminentLocationPopup } from './ProminentLocationPopup';
import { ServiceUnavailable } from './ServiceUnavailable';
import { mainViewSlots } from './slots';
import { WelcomeFirstAccessModal } from './WelcomeFirstAccessModal';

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
