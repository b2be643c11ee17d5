import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { ConnectionStatus } from '@/services/model/utilsRecords';
import { MainDelayedComponents } from './MainDelayedComponents';
import { useAttachBackgroundProactiveTemperature } from './useAttachBackgroundProactiveTemperature';
import { useDosivantRedemption } from './useDosivantRedemption';
import { useFlaggedToasts } from './useFlaggedToasts';
import { useMissingLogicToast } from './useMissingLogicToast';
import { useMultiAccountInvitationError } from './useMultiAccountInvitationError';
import { useNetwork } from './useNetwork';
import { useShowHttpErrorToast } from './useShowHttpErrorToast';

/** What was missed meanwhile is read again as soon as there is a network. */
function useFreshListAfterOutage() {
  const { networkStatus, onConnectionRestored } = useNetwork();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (networkStatus !== ConnectionStatus.DISCONNECTED) return;
    onConnectionRestored(() => dispatch(appliancesSlice.actions.retrieveAppliances()));
  }, [networkStatus, onConnectionRestored, dispatch]);
}

/** The app's own reactions to what happens, whatever screen is open. */
function AppHooks() {
  const { toastMessage } = useNotification();
  useShowHttpErrorToast();
  useFlaggedToasts();
  useMissingLogicToast();
  useAttachBackgroundProactiveTemperature();
  useDosivantRedemption();
  useFreshListAfterOutage();
  useMultiAccountInvitationError(() => {
    // The page of the invitation tells it better, unless the person has left it.
    if (NavigationService.getCurrentRouteName() === Screen.FamilyInvitation) return;
    toastMessage(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, {
      message: translate('GLOBALS.GENERAL.SOMETHING_WENT_WRONG'),
      icon: 'exclamation-circle',
    });
  });
  return null;
}

/** The part of the main view that comes after the first screen. */
export function DelayedParts() {
  // The first notice may be about the missing network, without which nothing more can be loaded.
  useEffect(() => void import('@/notifications/components/NotificationView').catch(() => {}), []);
  return (
    <>
      <AppHooks />
      <MainDelayedComponents />
    </>
  );
}
