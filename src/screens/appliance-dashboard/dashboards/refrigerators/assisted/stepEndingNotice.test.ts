import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { stepEndingNotice } from './stepEndingNotice';

test.each([
  [2, 3],
  // The page itself knows which step's time is up.
  [undefined, undefined],
])('a notice about step %s leads to step %s', (timerStep, step) => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  const confirmAction = { type: 'IN_APP_SCREEN' };
  const activeNotification = { type: 'ASSISTED_RECIPE_STEP_ENDING', recipeId: '7', timerStep, confirmAction };
  stepEndingNotice(() => {}).onConfirm!({ activeNotification } as NoticeFinderInput);
  expect(navigate.mock.lastCall).toEqual(['AssistedRecipesWalkthrough', { id: '7', step }]);
});
