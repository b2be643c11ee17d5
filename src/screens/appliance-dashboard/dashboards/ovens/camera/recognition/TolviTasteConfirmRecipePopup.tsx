import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';

interface Props {
  isVisible: boolean;
  handleIsVisiblePopup: (isVisible: boolean) => void;
  handleForceNavigateToRecipesFound: (isConfirmed: boolean) => void;
}

const ID = NotificationIds.COOK_ID.TOLVITASTE_OVEN_DISCONNECTED_OR_RC_OFF;

/** Asks the person to confirm the recognised dish before the oven uses it. */
export function TolviTasteConfirmRecipePopup({
  isVisible,
  handleIsVisiblePopup,
  handleForceNavigateToRecipesFound,
}: Props) {
  const { isAlreadyPushed, immersivePopup } = useNotification();

  const raise = useEffectEvent(() => {
    if (isAlreadyPushed(ID)) return;
    const hide = () => handleIsVisiblePopup(false);
    immersivePopup(ID, {
      title: translate('OV.TOLVITASTE.POPUP_CONFIRM_CORRECT_RECIPE_TITLE'),
      description: translate('OV.TOLVITASTE.POPUP_CONFIRM_CORRECT_RECIPE_SUBTITLE'),
      isCloseButtonVisible: true,
      secondaryButtonText: translate('OV.COMMON.BACK_TO_RESULTS'),
      onPressSecondaryButton: hide,
      primaryButtonText: translate('GLOBALS.GENERAL.CONFIRM'),
      onPressPrimaryButton: () => handleForceNavigateToRecipesFound(true),
      completeImmersivePopup: hide,
    });
  });
  useEffect(() => {
    if (isVisible) raise();
  }, [isVisible]);
  return null;
}
