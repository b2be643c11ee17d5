/*
 * Takes a snapshot of the enrollment state when the error page first renders, works out the error
 * code and the circumstances that choose the advice, and passes the result both to tracking and to
 * the page.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { ConnectionType } from '../../model/enrollmentEnums';
import type { EnrollmentErrorCode } from '../../model/EnrollmentError';
import { getMayBeInstalling } from '../../firmware/local/state/getMayBeInstalling';
import { failures } from '../../model/failures';
import { enrollmentSlice } from '../../state/enrollmentSlice';
import { reportFailure } from './reportFailure';

/** The error code for types that always mean the same error. */
const errorCodes: Partial<Record<GuideHelpType, EnrollmentErrorCode>> = {
  [GuideHelpType.HELP_TUTORIAL_APP_ALREADY_ENROLLED]: 'OTHER_ACCOUNT',
  [GuideHelpType.HELP_TUTORIAL_ENROLL_INSERT_SERIAL]: 'UNKNOWN_SERIAL_NUMBER',
};

function failureOf(errorType: GuideHelpType, state: AppState) {
  const { error, appliance, connectionType, ...flow } = enrollmentSlice.select(state);
  // A code fixed by the type wins over the stored error, and TIMEOUT stands in when neither
  // exists. The code is then used to look up `failures`, so it must be one of that table's keys.
  const errorCode = errorCodes[errorType] ?? error?.errorCode ?? 'TIMEOUT';
  return {
    errorCode,
    appliance,
    isWifi: failures[errorCode].retryAt === 'credentials',
    isAlternative: connectionType === ConnectionType.WIFI,
    mayBeInstalling: getMayBeInstalling(state),
    needsPairing: !flow.firstEnrollment && (flow.isNewEnrollmentFlow || flow.enrollUnderNorms),
  };
}

/** The error for which the page was opened; tracked once. It doesn't change when the enrollment goes on or is reset. */
export function useFailure(errorType: GuideHelpType) {
  const store = useStore<AppState>();
  // The initializer runs on the first render only and nothing sets the state later. Reading
  // through the store also avoids a subscription, so later enrollment changes don't render the
  // page again through this hook.
  const [failure] = useState(() => failureOf(errorType, store.getState()));
  useEffect(() => reportFailure(errorType, failure.appliance, failure.isWifi), [errorType, failure]);
  return failure;
}
