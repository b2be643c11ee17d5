/*
 * Draws what lies over the screens: notifications, the notice of a service failure, promotions,
 * two popups and the loader. The notification and promotion views come from `mainViewSlots`, so
 * this code doesn't import the subsystems that provide them, and an empty slot draws nothing.
 * `Manager` and `InfinityLoader` select their own state, which keeps their changes from rendering
 * the whole group again.
 */
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { ProminentLocationPopup } from './ProminentLocationPopup';
import { ServiceUnavailable } from './ServiceUnavailable';
import { mainViewSlots, type NotificationManagerProps } from './slots';
import { WelcomeFirstAccessModal } from './WelcomeFirstAccessModal';

/** Stands apart, since the appliances change with every message. */
function Manager({ View }: { View: React.ComponentType<NotificationManagerProps> }) {
  const appliances = useAppSelector(appliancesSlice.selectors.getAppliances);
  const authLoading = useAppSelector(authSlice.selectors.authLoading);
  const translationsLoading = useAppSelector(configSlice.selectors.getTranslationsAreLoading);
  // Appliances are kept by key in an object, so the number has to be counted from its keys.
  const appliancesNumber = Object.keys(appliances).length;
  return <View {...{ appliances, appliancesNumber, authLoading, translationsLoading }} />;
}

/** Covers the screens while something is saved that they all draw on. */
function InfinityLoader() {
  const loader = useAppSelector(configSlice.selectors.getInfinityLoader);
  // There may be no loader in the state, in which case both props are undefined.
  return <FullScreenLoader isLoading={loader?.show} title={loader?.title} />;
}

/** What stands above every screen. None of it is needed for the first one. */
export function MainDelayedComponents() {
  const isServiceCompromised = useAppSelector(configSlice.selectors.getServiceCompromisedFlag);
  // The slots are a plain object, not store state: filling one causes no render, and a view
  // registered later appears only when this component next renders.
  const { NotificationCommon, Promo } = mainViewSlots;
  return (
    <>
      {NotificationCommon && <Manager View={NotificationCommon} />}
      {isServiceCompromised && <ServiceUnavailable />}
      {Promo && <Promo />}
      <ProminentLocationPopup />
      <WelcomeFirstAccessModal />
      <InfinityLoader />
    </>
  );
}
