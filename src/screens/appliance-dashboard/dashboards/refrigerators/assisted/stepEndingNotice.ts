import { NavigationService } from '@/app/core/NavigationService';
import { openDashboard } from '@/notifications/actions/openDashboard';
import type { NoticeRow } from '@/notifications/manager/noticePopup';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

export const stepEndingNotice = (setExpiredAssistedRecipeTimer: (macAddress?: string) => void): NoticeRow => ({
  picture: 'notice-cold',
  confirmLabel: 'REF.RECIPES.CONTINUE',
  onConfirm(given) {
    const { macAddress, recipeId: id, timerStep, confirmAction } = given.activeNotification;
    setExpiredAssistedRecipeTimer(macAddress);
    // A page with unsaved changes may ask first.
    const isOpen = !!confirmAction || !macAddress || openDashboard(given.activeNotification);
    if (!id || !isOpen) return;
    // Without a step the page goes on after the one whose time is up. After a restart only this phone's own is known.
    const started = refrigeratorSlice.selectors.getStartedRecipeStep(given.state);
    const after = started?.macAddress === macAddress && started?.recipeId === id ? started?.recipeStepId : undefined;
    const step = timerStep && timerStep + 1;
    NavigationService.navigate('AssistedRecipesWalkthrough', { id, activeApplianceId: macAddress, step, after });
  },
  onEnd: ({ activeNotification }) => setExpiredAssistedRecipeTimer(activeNotification.macAddress),
});
