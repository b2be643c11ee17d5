import { useEffect } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { MainDelayedComponents } from './MainDelayedComponents';
import { useAttachBackgroundProactiveTemperature } from './useAttachBackgroundProactiveTemperature';
import { useDosivantRedemption } from './useDosivantRedemption';
import { useFailedRunToast } from './useFailedRunToast';
import { useFlaggedToasts } from './useFlaggedToasts';
import { useMissingLogicToast } from './useMissingLogicToast';
import { useMultiAccountInvitationError } from './useMultiAccountInvitationError';
import { useShowHttpErrorToast } from './useShowHttpErrorToast';

/** Hooks that work on every screen. */
function AppHooks() {
  const { toastMessage } = useNotification();
  useShowHttpErrorToast();
  useFlaggedToasts();
  useFailedRunToast();
  useMissingLogicToast();
  useAttachBackgroundProactiveTemperature();
  useDosivantRedemption();
  useMultiAccountInvitationError(() => {
    // The pages where people answer say it better, if they're still open.
    const page = NavigationService.getCurrentRouteName();
    if (page === Screen.FamilyInvitation || page === Screen.FamilySharing) return;
    toastMessage(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, {
      message: translate('GLOBALS.GENERAL.SOMETHING_WENT_WRONG'),
      icon: 'exclamation-circle',
    });
  });
  return null;
}

/** Loads the code of notices and questions early: without a network it couldn't be loaded, and they wouldn't appear. */
const loadNotices = () =>
  void Promise.all([
    import('@/notifications/components/NotificationView'),
    import('@/_shared/design-system/components/popup/PopupStandardContent'),
  ]).catch(() => {});

/** The parts of the main view that load after the first screen. */
export function DelayedParts() {
  useEffect(loadNotices, []);
  return (
    <>
      <AppHooks />
      <MainDelayedComponents />
    </>
  );
}
