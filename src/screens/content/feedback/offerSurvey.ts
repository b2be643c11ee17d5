import { getStore } from '@/app/core/storeHandle';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import type { FeedbackEventName } from '@/appliances/model/feedbackEvents';
import { demoSlice } from '@/appliances/state/demoSlice';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { utilsSlice } from '@/services/state/utilsSlice';
import type { FeedbackSurveyTriggerId } from './model/FeedbackSurveyTriggerId';

/** Reports an event that may trigger a survey to the feedback service. False if that isn't running, or in the demo. */
export function offerSurvey(occasion: FeedbackSurveyTriggerId | FeedbackEventName, extra?: Record<string, string>) {
  const state = getStore().getState();
  const service = UsabillaService.running;
  if (!service || demoSlice.selectors.getIsDemoMode(state)) return false;
  service.sendEvent(occasion, {
    language: currentLanguage(),
    country: utilsSlice.selectors.getJWTCountry(state),
    ...extra,
  });
  return true;
}
