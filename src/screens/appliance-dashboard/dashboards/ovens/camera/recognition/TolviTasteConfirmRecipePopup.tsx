/*
 * Turns a visibility flag into one call of the notification service. While the flag is set,
 * Question is mounted but renders nothing itself; its effect shows the popup, and the flag is
 * cleared once that call has resolved.
 */
import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';

interface Props {
  isVisible: boolean;
  handleIsVisiblePopup: (isVisible: boolean) => void;
  handleForceNavigateToRecipesFound: (isConfirmed: boolean) => void;
}

const ID = NotificationIds.COOK_ID.TOLVITASTE_OVEN_DISCONNECTED_OR_RC_OFF;

function Question({ handleIsVisiblePopup, handleForceNavigateToRecipesFound }: Omit<Props, 'isVisible'>) {
  const { isAlreadyPushed, show } = usePageNotification();

  // As an effect event it sees the latest handlers without being a dependency, so a new handler
  // from the parent doesn't ask again.
  const ask = useEffectEvent(async () => {
    if (isAlreadyPushed(ID)) return handleIsVisiblePopup(false);
    await show({
      id: ID,
      notificationTypes: 'immersivePopup',
      props: {
        title: translate('OV.TOLVITASTE.POPUP_CONFIRM_CORRECT_RECIPE_TITLE'),
        description: translate('OV.TOLVITASTE.POPUP_CONFIRM_CORRECT_RECIPE_SUBTITLE'),
        isCloseButtonVisible: true,
        secondaryButtonText: translate('OV.COMMON.BACK_TO_RESULTS'),
        primaryButtonText: translate('GLOBALS.GENERAL.CONFIRM'),
        onPressPrimaryButton: () => handleForceNavigateToRecipesFound(true),
      },
    });
    // Clearing the flag unmounts Question. If it stayed mounted, setting the flag again wouldn't
    // run the effect a second time.
    handleIsVisiblePopup(false);
  });
  useEffect(() => void ask(), []);
  return null;
}

/** Asks the person to confirm the recognised dish before the oven uses it. */
export const TolviTasteConfirmRecipePopup = ({ isVisible, ...question }: Props) =>
  isVisible && <Question {...question} />;
