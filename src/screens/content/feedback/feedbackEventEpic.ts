/*
 * Passes a raised feedback event on to `offerSurvey` if the current language supports active
 * feedback. The result is ignored, so an event that can't be sent is dropped.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isCurrentLanguageSupportedForActiveFeedback } from '@/services/configuration/feedbackSelectors';
import { offerSurvey } from './offerSurvey';

export const feedbackEventEpic = defineEpic(
  'feedbackEventEpic',
  appliancesSlice.actions.raiseFeedbackEvent,
  'inTurn',
  ({ payload: event }, state) => {
    if (isCurrentLanguageSupportedForActiveFeedback(state)) offerSurvey(event);
  },
);
