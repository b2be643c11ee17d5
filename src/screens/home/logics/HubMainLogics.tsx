/*
 * Gathers effects of the home in one component. State that changes inside these hooks renders this
 * empty component again, not the cards beside it.
 */
import { useLanguageContext } from '@/app/frame/translations/LanguageContext';
import { useSmartScenarioSchedule } from '@/scheduling/delayed-start/useSmartScenarioSchedule';
import {
  useFeedbackUsabilla,
  useFeedbackUsabillaWidget,
  useFeedbackWithoutWidgets,
} from '@/screens/content/feedback/useHomeSurveys';
import { useFirstLoginPromo } from './useFirstLoginPromo';
import { useForcedUpdate } from './useForcedUpdate';
import { useWelcomeAppliance } from './useWelcomeAppliance';

const SURVEY_DELAY_MS = 30_000;

/** Hooks that run while the home is mounted. It renders nothing. */
export function HubMainLogics({ jwtCountry = '' }: { jwtCountry?: string }) {
  // The surveys share one delay of 30 seconds. An undefined country reaches them as an empty
  // string.
  useFeedbackUsabilla(jwtCountry, SURVEY_DELAY_MS);
  useFeedbackUsabillaWidget(jwtCountry, SURVEY_DELAY_MS);
  useFeedbackWithoutWidgets(jwtCountry, SURVEY_DELAY_MS);
  useLanguageContext();
  useFirstLoginPromo();
  useForcedUpdate();
  useWelcomeAppliance();
  useSmartScenarioSchedule();
  return null;
}
