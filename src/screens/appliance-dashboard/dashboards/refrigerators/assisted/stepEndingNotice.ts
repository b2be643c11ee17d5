import { NavigationService } from '@/app/core/NavigationService';
import { toAppliance } from '@/notifications/manager/findCoreNotification';
import type { NoticeRow } from '@/notifications/manager/noticePopup';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

export const stepEndingNotice = (setExpiredAssistedRecipeTimer: (macAddress?: string) => void): NoticeRow => ({
  picture: 'notice-cold',
  confirmLabel: 'REF.RECIPES.CONTINUE',
  onConfirm(given) {
    const { macAddress, recipeId: id, timerStep } = given.activeNotification;
    setExpiredAssistedRecipeTimer(macAddress);
    toAppliance.onConfirm?.(given);
    // Without a step the page goes on after the one whose time is up. After a restart only this phone's own is known.
    const started = refrigeratorSlice.selectors.getStartedRecipeStep(given.state);
    const after = started?.macAddress === macAddress && started?.recipeId === id ? started?.recipeStepId : undefined;
    if (id) NavigationService.navigate('AssistedRecipesWalkthrough', { id, step: timerStep && timerStep + 1, after });
  },
  onEnd: ({ activeNotification }) => setExpiredAssistedRecipeTimer(activeNotification.macAddress),
});
