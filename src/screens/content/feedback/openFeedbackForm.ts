import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { feedbackFormId } from '@/session/configuration/feedbackSelectors';

/** The id of the feedback form in the app's language, if it can be shown. */
export const feedbackForm = () => (UsabillaService.running ? feedbackFormId(getStore().getState()) : undefined);

/** Opens the feedback form. If that fails, shows a message and returns false. */
export function openFeedbackForm(): boolean {
  const formId = feedbackForm();
  try {
    if (formId) {
      UsabillaService.running?.showForm(formId);
      return true;
    }
  } catch (error) {
    logger.warn('The feedback form could not be opened', error);
  }
  NavigationService.navigate('FeedbackServiceUnavailable');
  return false;
}
