/*
 * Combines the feedback languages held in the config state with the app's current language. The
 * language isn't taken from the state argument, so a result cached by state alone could be
 * outdated.
 */
import type { AppState } from '@/app/core/AppState';
import { currentLanguage } from './currentLanguage';
import {
  getFeedbackFormId,
  getIsCurrentLanguageSupported,
  getIsCurrentLanguageSupportedForActiveFeedback,
} from '@/services/configuration/model/feedbackLanguages';
import { configSlice } from '@/services/configuration/state/configSlice';

const { getFeedbackSupportedLanguages, getActiveFeedbackSupportedLanguages } = configSlice.selectors;

/** Whether, and with which form, the person can be asked for an opinion in the app's language. */
export const isCurrentLanguageSupported = (state: AppState) =>
  getIsCurrentLanguageSupported(getFeedbackSupportedLanguages(state), currentLanguage());

/**
 * Checks the separate list for active feedback, so its answer may differ from the one above.
 */
export const isCurrentLanguageSupportedForActiveFeedback = (state: AppState) =>
  getIsCurrentLanguageSupportedForActiveFeedback(getActiveFeedbackSupportedLanguages(state), currentLanguage());

/**
 * Looks in the general list, not in that for active feedback.
 */
export const feedbackFormId = (state: AppState) =>
  getFeedbackFormId(getFeedbackSupportedLanguages(state), currentLanguage());
