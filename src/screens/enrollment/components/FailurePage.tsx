import { useAppDispatch } from '@/app/core/hooks';
import { goHome } from '@/app/frame/navigation/goHome';
import type { EnrollmentError } from '../model/EnrollmentError';
import { failures } from '../model/failures';
import { enrollmentActions } from '../state/enrollmentSlice';
import { EnrollmentPage } from './EnrollmentPage';
import { failureTexts } from './failureTexts';
import { button } from './pageTexts';

interface FailurePageProps {
  error: EnrollmentError;
  /** Replaces the default, which returns to the step that has to be repeated for this error. */
  onRetry?: () => void;
}

/** Tells what has failed and what to do about it. */
export function FailurePage({ error, onRetry }: FailurePageProps) {
  const dispatch = useAppDispatch();
  const { illustrationName, retryAt } = failures[error.errorCode];
  const home = button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', goHome);
  const retry = button('GLOBALS.GENERAL.TRY_AGAIN', onRetry ?? (() => dispatch(enrollmentActions.retryEnrollment())));
  return (
    <EnrollmentPage
      {...failureTexts(error)}
      illustrationName={illustrationName}
      status="danger"
      {...(retryAt ? { primary: retry, ghost: home } : { primary: home })}
    />
  );
}
