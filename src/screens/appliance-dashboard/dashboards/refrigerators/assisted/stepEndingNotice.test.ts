/*
 * Checks where confirming a step-ending notice leads: to which step of the walkthrough, and
 * whether the appliance's dashboard is opened first. Navigation is replaced by a spy, and the
 * tests call `onConfirm` directly with a hand-made notice and state. The spy is shared by both
 * tests, so its calls add up until they are cleared.
 */
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { stepEndingNotice } from './stepEndingNotice';

const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();

// Step 2 in the notice leads to step 3. Without a step, the id 21 is passed on only if the step
// was started on the notice's appliance 'a'.
test.each([
  [2, 'another', { step: 3 }],
  // The page itself knows which step's time is up, or goes on after the one that this phone has started.
  [undefined, 'a', { after: 21 }],
  [undefined, 'another', {}],
])('a notice about step %s, after a step started at %s, leads to %o', (timerStep, startedAt, place) => {
  // With a `confirmAction` the dashboard isn't opened from here, so the walkthrough is the last
  // page navigated to.
  const activeNotification = {
    type: 'ASSISTED_RECIPE_STEP_ENDING',
    macAddress: 'a',
    recipeId: '7',
    timerStep,
    confirmAction: { type: 'IN_APP_SCREEN' },
  };
  // The recipe matches the notice in each row, so that only the appliance decides whether `after`
  // is given.
  const startedRecipeStep = { macAddress: startedAt, recipeId: '7', recipeStepId: 21, endsAt: '' };
  const state = { refrigerator: { ...refrigeratorSlice.getInitialState(), startedRecipeStep } };
  stepEndingNotice(() => {}).onConfirm!({ activeNotification, state } as unknown as NoticeFinderInput);
  // `toEqual` ignores undefined properties, so a row needn't list a missing `step` or `after`.
  expect(navigate.mock.lastCall).toEqual(['AssistedRecipesWalkthrough', { id: '7', activeApplianceId: 'a', ...place }]);
});

test.each([
  ['opens above its refrigerator’s dashboard', 'ApplianceDashboardWithTab', 2],
  ['stays closed while a page with unsaved changes asks first', 'ApplianceName', 1],
])('the recipe %s', (_, name, opened) => {
  // The number of calls matters below, so those of the earlier rows must go; the mocked return
  // value remains.
  navigate.mockClear();
  const routes = [{ name, params: { activeApplianceId: 'a' } }];
  vi.spyOn(NavigationService, 'getNavigation').mockReturnValue({ getRootState: () => ({ routes }) } as never);
  const activeNotification = { type: 'ASSISTED_RECIPE_STEP_ENDING', macAddress: 'a', recipeId: '7' };
  const state = { refrigerator: refrigeratorSlice.getInitialState() };
  stepEndingNotice(() => {}).onConfirm!({ activeNotification, state } as unknown as NoticeFinderInput);
  const pages = ['ApplianceDashboardWithTab', 'AssistedRecipesWalkthrough'];
  // 2 expects the dashboard and then the recipe; 1 expects the dashboard alone.
  expect(navigate.mock.calls.map(([page]) => page)).toEqual(pages.slice(0, opened));
});
