import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { feedbackFormId } from '@/services/configuration/feedbackSelectors';

/** Opens the form for an opinion in the app's language. Where it can't, it says so and answers false. */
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
