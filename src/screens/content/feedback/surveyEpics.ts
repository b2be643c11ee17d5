/*
 * Turns feedback events and arrivals on the home screen into survey offers. On arrival, the page
 * just left decides: if it has a survey, that one is offered, otherwise one about a partner's
 * program may be. The status of program surveys is kept in the user info, so only that path
 * returns an action.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { CoreScreen } from '@/app/core/Screen';
import { analyticsSlice } from '@/app/frame/analytics/state/analyticsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import {
  isCurrentLanguageSupported,
  isCurrentLanguageSupportedForActiveFeedback,
} from '@/session/configuration/feedbackSelectors';
import { configSlice } from '@/services/configuration/state/configSlice';
import { FeedbackSurveyTriggerId as Survey } from './model/FeedbackSurveyTriggerId';
import { isSurveyDue, surveyAfterPage } from './model/surveyAfter';
import { offerSurvey } from './offerSurvey';

const { getPgLastCycleSentDW, getPgLastCycleSentWMWD } = configSlice.selectors;

/** Offers a survey after a partner's program, and then resets the status for the next program. */
function offerProgramSurvey(state: AppState): Action[] {
  const programs = [
    { program: getPgLastCycleSentWMWD(state), survey: Survey.PG_WMWD_SURVEY },
    { program: getPgLastCycleSentDW(state), survey: Survey.PG_DW_SURVEY },
  ];
  // At most one program survey goes out per arrival. If both are due, WMWD wins, and DW keeps
  // status 0 for a later arrival.
  const due = programs.find(({ program }) => isSurveyDue(program));
  // An offer that wasn't sent leaves the status at 0, so it is tried again.
  if (!due || !offerSurvey(due.survey)) return [];
  // The update carries the entries of both programs, not just the changed one. With both due, WMWD
  // gets status 1 and DW is passed on as it was; an entry without an appliance type is left out.
  const pgCycleSurvey = programs.flatMap(({ program }) =>
    program?.applianceType ? [program === due.program ? { ...program, surveyStatus: 1 } : program] : [],
  );
  return [configSlice.actions.updateUserInfo({ pgCycleSurvey })];
}

export const surveyEpics = [
  defineEpic('feedbackEventEpic', appliancesSlice.actions.raiseFeedbackEvent, 'inTurn', ({ payload: event }, state) => {
    if (isCurrentLanguageSupportedForActiveFeedback(state)) offerSurvey(event);
  }),

  // Only on the home screen, where a survey doesn't interrupt anything.
  defineEpic('offerSurveyAtHome', analyticsSlice.actions.setAnalyticsRoutes, 'latest', ({ payload }, state) => {
    const isHome = payload.analyticsCurrentRoute === CoreScreen.MyAppliances;
    if (!isHome || !isCurrentLanguageSupported(state)) return [];
    const survey = surveyAfterPage(payload.analyticsPreviousRoute);
    // `void` drops the boolean, which isn't an action. A page's survey blocks the program's survey
    // even if it couldn't be sent.
    return survey ? void offerSurvey(survey) : offerProgramSurvey(state);
  }),
];
