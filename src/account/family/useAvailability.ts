/*
 * Derives from the sharing configuration and the route's parameters whether the family page is
 * closed, and announces what is unavailable. The flags are worked out on each render; an effect
 * then picks at most one message, the popup before the toast. The caller only gets the resulting
 * flag.
 */
import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { useFamily } from './useFamily';

const { FUNCTIONALITY_NOT_AVAILABLE_POPUP } = NotificationIds.MULTIACCOUNT_ID;
const { FUNCTIONALITY_NOT_AVAILABLE_TOAST } = NotificationIds.GENERAL_ID;

/**
 * Whether the page can't be used because family sharing isn't available. This is shown in a popup that leads to the
 * home, except when the page was opened by a link.
 */
export function useAvailability(sharing: ReturnType<typeof useFamily>['sharing']): { isClosed: boolean } {
  const { showPopup, fromDeepLink } = useKuvRoute<'FamilySharing'>().params;
  const notification = useNotification();
  // Undefined means that the configuration isn't loaded yet and doesn't count as missing, or the
  // popup would appear during loading.
  const isMissing = sharing === null || sharing?.groupExperience === false;
  const hasPopup = !fromDeepLink && (!!showPopup || isMissing);
  // The family works but can't invite: with an id, groupExperience true and invitation false, and
  // neither a link nor showPopup, this is true and leads to the toast.
  const isWithoutInvitations = !fromDeepLink && !hasPopup && !!sharing?.id && sharing.invitation === false;

  const toHome = () => {
    notification.closeNotificationsByTypeId(FUNCTIONALITY_NOT_AVAILABLE_POPUP);
    NavigationService.navigate(CoreScreen.MyAppliances);
  };
  // As an effect event it reads the latest values without being a dependency. The effect therefore
  // runs when a flag changes, not on each render, and doesn't repeat the popup.
  const sayClosed = useEffectEvent(() =>
    notification.immersivePopupV2(FUNCTIONALITY_NOT_AVAILABLE_POPUP, {
      illustrationName: 'DANGER',
      contents: [
        {
          title: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_MODAL_TITLE'),
          description: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_MODAL_DESCRIPTION'),
        },
      ],
      primaryButton: { variant: 'primaryNeutral', label: translate('GLOBALS.GENERAL.GOT_IT_2'), onPress: toHome },
      onCloseHandler: toHome,
    }),
  );
  const sayWithoutInvitations = useEffectEvent(() =>
    notification.toastMessageV2(FUNCTIONALITY_NOT_AVAILABLE_TOAST, {
      text: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_TOAST'),
      icon: { name: 'icon.cross.info' },
    }),
  );
  useEffect(() => {
    if (hasPopup) sayClosed();
    else if (isWithoutInvitations) sayWithoutInvitations();
  }, [hasPopup, isWithoutInvitations]);

  // `isMissing` is needed besides `hasPopup`: opened by a link with sharing null, the page has no
  // popup but is closed all the same.
  return { isClosed: hasPopup || isMissing };
}
