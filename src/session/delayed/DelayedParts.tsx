import { useEffect, useRef } from 'react';
import { multiAccountSlice } from '@/account/family/state/multiAccountSlice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { MainDelayedComponents } from './MainDelayedComponents';
import { useAttachBackgroundProactiveTemperature } from './useAttachBackgroundProactiveTemperature';
import { useDosivantRedemption } from './useDosivantRedemption';
import { useFailedRunToast } from './useFailedRunToast';
import { useFlaggedToasts } from './useFlaggedToasts';

type InvitationError = { code?: string };

/** Reports a failed response to an invitation; the same kind of failure only once in a row. */
function useMultiAccountInvitationError(onError: (error: InvitationError) => void) {
  const error = useAppSelector(multiAccountSlice.selectors.getUpdateMultiAccountInvitationError);
  const reported = useRef<string | undefined>(undefined);

  useEffect(() => {
    if (!error || error.code === reported.current) return;
    reported.current = error.code;
    onError(error);
  }, [error, onError]);
}

const FAILURE = NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG;

/** Shows a toast when an action was dropped because the code that handles it couldn't be loaded. */
function useMissingLogicToast() {
  const hasDropped = useAppSelector(sessionSlice.selectors.hasDroppedActions);
  const notification = useNotification();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!hasDropped) return;
    dispatch(sessionSlice.actions.setDroppedActions(false));
    if (notification.isAlreadyPushed(FAILURE)) return;
    notification.toastMessage(FAILURE, { message: translate('APP.PART_NOT_LOADED'), icon: 'exclamation-circle' });
  }, [hasDropped, notification, dispatch]);
}

const RESET_MS = 5000;

/** Shows a toast for failed requests. While it's visible, further failures show no other. */
function useShowHttpErrorToast() {
  const hasFailed = useAppSelector(appliancesSlice.selectors.getHttpError);
  const notification = useNotification();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!hasFailed || notification.isAlreadyPushed(FAILURE)) return;
    const reset = () => void dispatch(appliancesSlice.actions.setHttpError(false));
    setTimeout(reset, RESET_MS);
    notification.toastMessage(FAILURE, {
      message: translate('GLOBALS.GENERAL.SOMETHING_WENT_WRONG'),
      icon: 'exclamation-circle',
      closeAction: reset,
    });
  }, [hasFailed, notification, dispatch]);
}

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
    toastMessage(FAILURE, {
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
