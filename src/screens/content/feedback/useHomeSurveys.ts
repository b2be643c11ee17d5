/*
 * Builds three hooks for the home screen, each with its own stored record of visits and its own
 * rule for when a survey is due. Mounting counts a visit and starts a timer; when that fires, the
 * record is read back and tested together with the current screen and language. A survey that was
 * sent marks the record, which stops further offers from that hook.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { useEffect, useEffectEvent } from 'react';
import { personalValue } from '@/account/session/personalStorage';
import { authSlice } from '@/account/state/authSlice';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { rootConfig } from '@/app/core/rootConfig';
import { CoreScreen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { checkSendFeedback, checkSendFeedbackWidget } from '@/screens/home/model/checkSendFeedback';
import { isCurrentLanguageSupported } from '@/session/configuration/feedbackSelectors';
import { FeedbackSurveyTriggerId } from './model/FeedbackSurveyTriggerId';
import { offerSurvey } from './offerSurvey';

interface Visits {
  /**
   * Milliseconds since the epoch, taken at the first counted visit and kept from then on.
   */
  firstAt: number;
  currentCount: number;
  /** The first visit came right after the registration. */
  signUpAfterDate: boolean;
  /**
   * Set only after the survey was really sent.
   */
  isOffered?: boolean;
}

/**
 * Gets the stored record plus the app's version and the calendar days since the first visit.
 */
type IsDue = (occasion: Visits & { appVersion: string; passedDays: number }) => boolean;

const failed = (error: unknown) => logger.warn('A survey could not be offered', error);

/** Creates a hook that counts the visits to the home, and offers its survey once after some time on that screen. */
function homeSurvey(name: string, id: FeedbackSurveyTriggerId, isDue: IsDue) {
  const stored = personalValue<Visits>(name);

  // The order of the spread matters: stored values override the first two defaults, so these are
  // fixed at the first visit, while the count comes last and always rises. Without a record it
  // becomes 0 + 1 = 1, then 2 on the next visit.
  const count = () =>
    stored.change((visits) => ({
      firstAt: Date.now(),
      signUpAfterDate: authSlice.selectors.isShowWelcomeModal(getStore().getState()),
      ...visits,
      currentCount: (visits?.currentCount ?? 0) + 1,
    }));

  async function offer(country: string) {
    const visits = await stored.get();
    const isAtHome = NavigationService.getCurrentRouteName() === CoreScreen.MyAppliances;
    // The timer is cancelled only by the effect's cleanup, so the person may be on another screen
    // when it fires. In that case nothing is marked, and a later visit can still offer the survey.
    if (!visits || visits.isOffered || !isAtHome || !isCurrentLanguageSupported(getStore().getState())) return;
    // Counts changes of date, not spans of 24 hours: from 23:00 to 01:00 the next day is 1.
    const passedDays = differenceInCalendarDays(Date.now(), visits.firstAt);
    // The rule is tested before the sending, and the mark is stored after it. If `offerSurvey`
    // returns false, the survey remains open.
    if (isDue({ ...visits, appVersion: rootConfig.appVersion, passedDays }) && offerSurvey(id, { country }))
      await stored.set({ ...visits, isOffered: true });
  }

  return function useHomeSurvey(country: string, delayMs: number) {
    // An effect event sees the latest `country` without being a dependency. As a dependency, a
    // change of country would count another visit and restart the timer.
    const offerNow = useEffectEvent(() => void offer(country).catch(failed));
    useEffect(() => {
      // Without a running service the visit isn't counted either.
      if (!UsabillaService.running) return;
      count().catch(failed);
      const timer = setTimeout(() => offerNow(), delayMs);
      return () => clearTimeout(timer);
    }, [delayMs]);
  };
}

/**
 * The first two visits never lead to an offer; from the third on, `checkSendFeedback` decides.
 */
export const useFeedbackUsabilla = homeSurvey(
  'survey.home',
  FeedbackSurveyTriggerId.THIRD_HP_ACCESS,
  (occasion) => occasion.currentCount >= 3 && checkSendFeedback(occasion),
);

export const useFeedbackUsabillaWidget = homeSurvey(
  'survey.widgets',
  FeedbackSurveyTriggerId.WIDGETS3_HP_ACCESS,
  (occasion) =>
    checkSendFeedbackWidget({
      ...occasion,
      widgetList: widgetsSlice.selectors.getVisibleWidgets(getStore().getState()),
    }),
);

/** What keeps people from using widgets, once they had a week to find them. */
export const useFeedbackWithoutWidgets = homeSurvey(
  'survey.noWidgets',
  FeedbackSurveyTriggerId.WIDGET_NO_USERS,
  ({ passedDays }) => passedDays >= 7 && widgetsSlice.selectors.getVisibleWidgets(getStore().getState()).length === 0,
);
