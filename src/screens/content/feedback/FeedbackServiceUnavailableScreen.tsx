/*
 * Shows an error modal instead of the feedback form; `openFeedbackForm` navigates here when there
 * is no form id or when showing the form throws. The button and the closing of the modal both go
 * back.
 */
import { Modals } from '@/account/components/Modals';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

export function FeedbackServiceUnavailable() {
  const label = translate('GLOBALS.GENERAL.GOT_IT_2');
  return (
    <Modals.Feedback
      modalType="error"
      illustrationName="GET_FEEDBACK"
      title={translate('GIVE_FEEDBACK.SERVICE_UNAVAILABLE.TITLE')}
      description={translate('GIVE_FEEDBACK.SERVICE_UNAVAILABLE.DESCRIPTION')}
      primaryButton={{ variant: 'primaryNeutral', label, accessibilityHint: label, onPress: NavigationService.goBack }}
      onClose={NavigationService.goBack}
    />
  );
}
