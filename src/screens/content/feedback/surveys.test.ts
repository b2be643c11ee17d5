/*
 * Plays route changes against the test store and records which event names reach a fake feedback
 * service. The language, the due program and the loaded feedback logic must all be in place before
 * the first move, as the epics check or need each of them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { analyticsSlice } from '@/app/frame/analytics/state/analyticsSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { storeFeedbackSlice } from '../rating/state/storeFeedbackSlice';
import { withCloud } from '../../../../cloud/test/withCloud';

const world = withCloud();
const { actions, selectors } = configSlice;
// `running` is shared by the whole module, so the fake must not outlive its test.
afterEach(() => void (UsabillaService.running = undefined));

test('the home shows a survey about the last widget, or once about a partner’s program', async () => {
  const sendEvent = vi.fn<(name: string) => void>();
  UsabillaService.running = { initialize() {}, showForm() {}, sendEvent };
  const { dispatch, getState } = world.store;
  dispatch(actions.storeFeedbackSupportedLanguages([{ key: currentLanguage(), value: 'form' }]));
  // Exactly at the limit: 3 × 3,600,000 ms are three full hours, and `isSurveyDue` accepts three
  // or more.
  const threeHoursAgo = new Date(Date.now() - 3 * 3_600_000).toISOString();
  dispatch(
    actions.updateUserInfo({ pgCycleSurvey: [{ applianceType: 'DW', surveyStatus: 0, timestamp: threeHoursAgo }] }),
  );
  await vi.waitFor(() => expect(selectors.getPgLastCycleSentDW(getState())?.surveyStatus).toBe(0));
  dispatch(sessionSlice.actions.homeShown());
  // The slice appears in the state once the lazy logic is registered. Moves dispatched earlier
  // could find no epic listening.
  await vi.waitFor(() => expect(getState()).toHaveProperty(storeFeedbackSlice.name));

  const move = (from: string, to: string) =>
    dispatch(analyticsSlice.actions.setAnalyticsRoutes({ analyticsPreviousRoute: from, analyticsCurrentRoute: to }));
  // `SmartDrinkType` has a survey, but this move doesn't end at home, so nothing is sent.
  move('SmartDrinkType', 'SmartDrinkContainer');
  move('HubStainsWidget', 'MyAppliances');
  // `Support` has no survey of its own, which lets the program's survey have its turn.
  move('Support', 'MyAppliances');
  await vi.waitFor(() => expect(selectors.getPgLastCycleSentDW(getState())?.surveyStatus).toBe(1));
  // The status is 1 by now, so the same move sends nothing more.
  move('Support', 'MyAppliances');
  expect(sendEvent.mock.calls.map(([name]) => name)).toEqual(['widget_stains_guide', 'pg_dw_program']);
});
