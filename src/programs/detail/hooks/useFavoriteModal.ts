/*
 * Returns a function that shows the popup for a newly made favourite, with its name in the text.
 */
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { detailText } from '../model/detailText';

const ID = NotificationIds.WASH_ID.WASH_PROGRAM_DETAIL_CREATE_FAVORITE;

/** Tells that a favourite has been made, and where it's found. */
export function useFavoriteModal() {
  const notifications = useNotification();
  return (favoriteName = '') => {
    // While the ID counts as pushed, a further call does nothing, so the popup isn't stacked and
    // the later name isn't shown.
    if (notifications.isAlreadyPushed(ID)) return;
    notifications.immersivePopupV2(ID, {
      contents: [
        {
          title: detailText('CREATED_FAVORITE_POPUP_TITLE'),
          description: detailText('CREATED_FAVORITE_POPUP_SUBTITLE', { favoriteName }),
        },
      ],
      illustrationName: 'FAVOURITE',
      primaryButton: { label: translate('GLOBALS.GENERAL.GOT_IT_2'), variant: 'primaryNeutral', onPress: () => {} },
      onCloseHandler: () => {},
    });
  };
}
