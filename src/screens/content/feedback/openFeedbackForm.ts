import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { feedbackFormId } from '@/session/configuration/feedbackSelectors';

/** Opens the feedback form in the app's language. If that fails, shows a message and returns false. */
export function openFeedbackForm(): boolean {
  const formId = feedbackFormId(getStore().getState());
  try {
    if (formId && UsabillaService.running) {
      UsabillaService.running.showForm(formId);
      return true;
    }
  } catch (error) {
    logger.warn('The feedback form could not be opened', error);
  }
  NavigationService.navigate('FeedbackServiceUnavailable');
  return false;
}
