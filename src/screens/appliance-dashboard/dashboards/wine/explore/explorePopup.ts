import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { DashboardPopup } from '../../../model/DashboardPopup';
import { WCError } from '../model/wineEnums';
import { getPopupData, getPopupErrorData } from './model/invitations';

interface ExploreFacts {
  error: WCError;
  /** The person has just completed the taste survey. */
  isProfilingCompleted: boolean;
  /** The cellar has no wine yet, and the invitation to add one hasn't been shown. */
  lacksFirstWine: boolean;
  firstWinePicture: string;
  onInvited: () => void;
}

/**
 * The Explore page shows one popup at a time: a fault, the end of the taste survey, or the invitation to add a first
 * wine.
 */
export const explorePopup: DashboardPopup<ExploreFacts> = {
  id: NotificationIds.GENERAL_ID.COMPLETE_ADD_BOTTLE_BLOG,
  isDue: ({ error, isProfilingCompleted, lacksFirstWine }) =>
    error === WCError.ERROR || isProfilingCompleted || lacksFirstWine,
  content({ error, isProfilingCompleted, firstWinePicture, onInvited }) {
    const isFault = error === WCError.ERROR;
    const isInvitation = !isFault && !isProfilingCompleted;
    const texts = isFault ? getPopupErrorData() : getPopupData(isProfilingCompleted);
    return {
      title: translate(texts.title),
      description: translate(texts.description),
      imageUri: isProfilingCompleted && !isFault ? firstWinePicture : undefined,
      primaryButtonText: translate(texts.primaryButtonText),
      secondaryButtonText: texts.secondaryButtonText && translate(texts.secondaryButtonText),
      noSecondaryButton: !texts.secondaryButtonText,
      onPressPrimaryButton: () => isInvitation && NavigationService.navigate(Screen.AddBottle, {}),
      onPressSecondaryButton: onInvited,
      completeImmersivePopup: () => isInvitation && onInvited(),
    };
  },
};
